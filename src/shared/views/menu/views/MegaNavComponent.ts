import $ from 'jquery';
import { noteDialog } from '@/lib/dialogs';
import { FrameView } from '@/lib/FrameView';
import type { ViewOptions } from '@/lib/framework';

export interface MegaNavOptions extends ViewOptions {
  onClose?: () => void;
}

/**
 * The base of panels below the header. A panel closes when people click outside it or move the focus out of it. Clicks
 * on the header's button for the panel don't count, because this button closes the panel itself.
 */
export class MegaNavComponent extends FrameView {
  /** Whether a panel is open. Only one can be open at a time. */
  static MENU_IS_OPEN = false;

  onClose?: () => void;
  private panel = { hide: () => this.close() };

  constructor(options?: MegaNavOptions) {
    super(options);
  }

  override preinitialize(): void {
    this.events = { 'click a[href]': this.follow };
  }

  override initialize({ onClose }: MegaNavOptions = {}): void {
    this.onClose = onClose;
    this.onRemove(() => this.close());
  }

  open(): void {
    this.render();
    $(document)
      .off('.megaNav')
      .on('click.megaNav focusin.megaNav', (event) => this.closeMenu(event));
    this.$el.addClass('active');
    noteDialog(this.panel, true);
    MegaNavComponent.MENU_IS_OPEN = true;
  }

  close(): void {
    if (!MegaNavComponent.MENU_IS_OPEN) return;
    this.$el.removeClass('active');
    noteDialog(this.panel, false);
    $(document).off('.megaNav');
    MegaNavComponent.MENU_IS_OPEN = false;
    this.onClose?.();
  }

  closeMenu({ target }: JQuery.TriggeredEvent): void {
    const isInside = this.el.contains(target) || $(target).closest('.e-toogle-megaNavCOE').length > 0;
    if (!isInside) this.close();
  }

  follow(event: JQuery.TriggeredEvent): void {
    if (event.ctrlKey || event.metaKey || event.shiftKey) return;
    event.preventDefault();
    this.close();
    app.navigate($(event.currentTarget).attr('href')!);
  }
}
