import { enterDialog, leaveDialog } from '@/lib/dialogs';
import { AsideNavigation } from '@/views/AsideNavigation';
import { ContentDetailView } from './ContentDetailView';
import tableOfContents from './tableOfContents.html?template';

/**
 * The base class of long pages with a table of contents. In wide windows, the table is in the aside. In narrow ones,
 * people open it with a button, and it covers the page.
 */
export abstract class GuideView extends ContentDetailView {
  /** Makes the table of contents work. `AsideManager` uses it when people come back to the page. */
  asideNavigation?: AsideNavigation;
  protected override startsClosed = true;
  /** The open table of contents counts as a dialog, so that the Back button closes it first. */
  private openTable = { hide: () => this.closeTableOfContents() };

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...this.events,
      'click .module__tableOfContents__link button': this.toggleTableOfContents,
      'click .tableOfContents__close': this.closeTableOfContents,
      'keydown .module__tableOfContents': ({ key }) => key === 'Escape' && this.closeTableOfContents(),
      'click .module__tableOfContents li': this.mobileNavigation,
    };
  }

  override open(): this {
    super.open().$el.append(tableOfContents());
    return this;
  }

  /**
   * Fills the table of contents and makes its links work. `entries` is the HTML of the table in narrow windows. Call this
   * after the content and the aside have been drawn.
   */
  protected startNavigation(entries: string): void {
    this.$('.module__tableOfContents ul').html(entries);
    this.asideNavigation = this.own(new AsideNavigation());
    this.asideNavigation.goToSection(location.hash);
  }

  toggleTableOfContents(): void {
    const table = this.$('.module__tableOfContents').toggleClass('active');
    if (!table.hasClass('active')) return;
    enterDialog(this.openTable);
    table.find('.tableOfContents__close').trigger('focus');
  }

  closeTableOfContents(): void {
    this.$('.module__tableOfContents').removeClass('active');
    leaveDialog(this.openTable);
    this.$('.module__tableOfContents__link button').trigger('focus');
  }

  mobileNavigation(event: JQuery.TriggeredEvent): void {
    leaveDialog(this.openTable);
    this.asideNavigation?.mobileNavigation(event);
  }
}
