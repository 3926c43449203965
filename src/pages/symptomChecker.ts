import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from '@/templates/symptomChecker.html?template';

export default () => new BlankComponent(page);
