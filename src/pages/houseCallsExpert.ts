import { HouseCallsExpertView } from '@/modules/expert/houseCalls/HouseCallsExpertView';

export default () => new HouseCallsExpertView();
