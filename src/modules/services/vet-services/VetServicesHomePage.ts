import { VetServicesView } from './VetServicesView';

export default () => new VetServicesView();
