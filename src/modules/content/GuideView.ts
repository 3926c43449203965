import { enterDialog, leaveDialog } from '@/lib/dialogs';
import { AsideNavigation } from '@/views/AsideNavigation';
import { ContentDetailView } from './ContentDetailView';
import tableOfContents from './tableOfContents.html?template';

/** A long page with a table of contents: beside it on wide windows, else over it when asked for. */
export abstract class GuideView extends ContentDetailView {
  /** The aside hands its table to it whenever the page is shown again. */
  asideNavigation?: AsideNavigation;
  protected override startsClosed = true;
  /** The open table covers the page: like a dialog, it closes when the person goes back. */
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

  /** Once the content stands and the aside has its table. */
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
