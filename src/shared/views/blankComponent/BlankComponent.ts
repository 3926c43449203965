import { PageView } from '@/lib/PageView';
import { goToPart } from '@/lib/scrolling';
import type { Template } from '@/lib/template';
import './blankComponent.scss';

/**
 * A page that is mostly text: `new BlankComponent(template, { config })`. Links to "#id" scroll to the element with
 * that id.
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
    // The browser runs the scripts in a contextual fragment. It would ignore them in `innerHTML`.
    const content = document.createRange().createContextualFragment(this.template(this.data));
    this.open().$content[0]!.append(content);
    return this.announce();
  }

  /**
   * Scrolls to the linked section. The browser can't do it in the phone app, where the router uses the "#" of the
   * address.
   */
  showSection(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const section = this.el.querySelector<HTMLElement>(event.currentTarget.getAttribute('href'));
    if (section) goToPart(section, 20);
  }
}
