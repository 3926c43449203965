import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './returnPolicy.html?template';

export default () => new BlankComponent(page);
