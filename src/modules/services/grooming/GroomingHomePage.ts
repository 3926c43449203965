import { GroomingView } from './GroomingView';

export default () => new GroomingView();
