import { config } from '@/config';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './contactUs.html?template';

export default () => new BlankComponent(page, { config });
