import { PowayView } from './PowayView';

export default () => new PowayView();
