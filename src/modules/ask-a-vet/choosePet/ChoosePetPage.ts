import { ChoosePetView } from './ChoosePetView';

export default () => new ChoosePetView();
