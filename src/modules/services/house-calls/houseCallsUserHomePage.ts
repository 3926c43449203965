import { HouseCallsUserView } from './HouseCallsUserView';

export default () => new HouseCallsUserView();
