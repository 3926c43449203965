import { ConsultationsView } from './ConsultationsView';

export default () => new ConsultationsView();
