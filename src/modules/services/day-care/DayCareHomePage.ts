import { DayCareView } from './DayCareView';

export default () => new DayCareView();
