import type PhotoSwipe from 'photoswipe';
import { enterDialog, leaveDialog } from '@/lib/dialogs';
import { View } from '@/lib/framework';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { onDemand } from '@/util/onDemand';
import type { PhotoItem } from '@/views/photoWidget';

declare global {
  /** The open photo viewer. */
  var gallery: PhotoViewerView | undefined;
}

interface PhotoViewerOptions {
  /** The element whose photo links open here. */
  scope: HTMLElement | JQuery;
  /** Offers to delete the photo on screen, which `removeListener` does. */
  private?: boolean;
  removeListener?(event: Event): void;
}

/** Opens the photo links (`e-photo-gallery`) of a part of a page on the full screen. */
export class PhotoViewerView extends View {
  private options!: PhotoViewerOptions;
  private widget?: PhotoSwipe;

  constructor(options: PhotoViewerOptions) {
    super({ el: options.scope });
    this.options = options;
  }

  override preinitialize(): void {
    this.events = { 'click .e-photo-gallery': this.open };
  }

  override initialize(): void {
    this.onRemove(() => this.destroy());
  }

  close(): void {
    this.onceOpen((widget) => widget.close());
  }

  getCurrentSlide(): PhotoItem | undefined {
    return this.widget?.currSlide?.data as PhotoItem | undefined;
  }

  isRendered(): boolean {
    return !!this.widget;
  }

  /** Closes at once, without fading. */
  destroy(): void {
    this.onceOpen((widget) => widget.destroy());
  }

  /** Another page or dialog comes. */
  hide(): void {
    this.destroy();
  }

  /** While it still fades in, the widget would ignore that it is to close. */
  private onceOpen(action: (widget: PhotoSwipe) => void): void {
    const { widget } = this;
    if (!widget) return;
    if (!widget.opener.isOpen && !widget.isDestroying) widget.on('openingAnimationEnd', () => action(widget));
    else action(widget);
  }

  async open(event: JQuery.TriggeredEvent): Promise<void> {
    event.preventDefault();
    const links = this.$('a.e-photo-gallery').get() as HTMLAnchorElement[];
    const index = links.indexOf(event.currentTarget);
    const page = globalThis.activePageId;
    const { openPhotos } = await onDemand(() => import('@/views/photoWidget'));
    if (this.isRemoved || globalThis.gallery || globalThis.activePageId !== page) return;

    globalThis.gallery = this;
    enterDialog(this);
    if (DeviceDetectionManager.isIosApp()) phone().statusBar?.hide();
    this.widget = openPhotos(links.map(itemOf), index, {
      onClose: () => this.onClose(),
      onDelete: this.options.private ? this.options.removeListener : undefined,
    });
  }

  private onClose(): void {
    if (DeviceDetectionManager.isIosApp()) phone().statusBar?.show();
    this.widget = undefined;
    globalThis.gallery = undefined;
    leaveDialog(this);
  }
}

function itemOf(link: HTMLAnchorElement): PhotoItem {
  const alt = link.querySelector('img')?.alt ?? '';
  return { id: Number(link.dataset.id ?? 0), title: '', src: link.href, alt, w: 0, h: 0 };
}
