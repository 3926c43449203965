import type { PageModule } from '@/lib/PageView';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from '@/templates/vetTerms/vetTerms.html?template';
import terms from '@/templates/vetTerms/vetTerms.json';
import '@/templates/vetTerms/vetTerms.scss';

class VetTermsView extends BlankComponent {
  override template = page;
  override templateData = { terms };
}

export default { onCreate: () => new VetTermsView().renderPage() } satisfies PageModule;
