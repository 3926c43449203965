import { HouseCallsView } from './HouseCallsView';

export default () => new HouseCallsView();
