import { PageView } from '@/lib/PageView';
import { goToPart } from '@/lib/scrolling';
import type { Template } from '@/lib/template';
import './blankComponent.scss';

/**
 * A page that is mostly text: `new BlankComponent(template, { config })`. Links to "#id" scroll to that part of it.
 */
export class BlankComponent extends PageView {
  constructor(
    override template: Template,
    private data?: object,
  ) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'click a[href^="#"]': this.showSection };
  }

  override renderPage(): this {
    // A fragment made this way lets the browser run the page's own scripts.
    const content = document.createRange().createContextualFragment(this.template(this.data));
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
