import { PageView } from '@/lib/PageView';
import { UrlManager } from '@/util/UrlManager';
import { readForm } from '@/views/forms';
import { InviteVetModal } from '../shared/InviteVetModal';
import page from './practices.html?template';
import './practices.scss';

/**
 * The page that shows owners the advantages of connecting with their vet. They can search for the vet here, or invite
 * one.
 */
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
