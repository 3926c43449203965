import { PageView } from '@/lib/PageView';
import { goToPart } from '@/lib/scrolling';
import './blankComponent.scss';

/**
 * The base of pages that are mostly text. A subclass gives `template`, and `templateData` when the template needs any.
 * Links to "#id" scroll to that part of the page.
 */
export class BlankComponent extends PageView {
  templateData?: object;

  override preinitialize(): void {
    this.events = { 'click a[href^="#"]': this.showSection };
  }

  override renderPage(): this {
    // A fragment made this way lets the browser run the page's own scripts.
    const content = document.createRange().createContextualFragment(this.template!(this.templateData));
    this.open().$content[0]!.append(content);
    return this.announce();
  }

  /** In the phone app the address's "#" belongs to the router. */
  showSection(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const section = this.el.querySelector<HTMLElement>(event.currentTarget.getAttribute('href'));
    if (section) goToPart(section, 20);
  }
}
