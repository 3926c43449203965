import { PracticesView } from './PracticesView';

export default () => new PracticesView();
