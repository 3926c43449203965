import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from '@/templates/vetTerms/vetTerms.html?template';
import terms from '@/templates/vetTerms/vetTerms.json';
import '@/templates/vetTerms/vetTerms.scss';

export default () => new BlankComponent(page, { terms });
