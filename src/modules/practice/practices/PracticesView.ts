import { PageView } from '@/lib/PageView';
import { UrlManager } from '@/util/UrlManager';
import { readForm } from '@/views/forms';
import { InviteVetModal } from '../shared/InviteVetModal';
import page from './practices.html?template';
import './practices.scss';

/** What an owner gains from linking the own vet, and the ways to do it. */
export class PracticesView extends PageView {
  override preinitialize(): void {
    this.template = page;
    this.events = {
      'submit .practicesSearch': this.search,
      'click #practices-button-invite': () => new InviteVetModal().show(),
    };
  }

  search(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    app.navigate(UrlManager.addParamsToUrl('/practices/search/', readForm(event.target)));
  }
}
