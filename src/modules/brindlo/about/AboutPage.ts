import { config } from '@/config';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './about.html?template';

export default () => new BlankComponent(page, { config });
