import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './faqs.html?template';

export default () => new BlankComponent(page);
