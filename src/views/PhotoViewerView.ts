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
  /** The element that contains the links to the photos. */
  scope: HTMLElement | JQuery;
  /** Shows a button that deletes the photo on screen. `removeListener` handles its clicks. */
  private?: boolean;
  removeListener?(event: Event): void;
}

/** Shows photos on the full screen when people click a link with the class `e-photo-gallery`. */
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

  /** Closes the viewer at once, without an animation. */
  destroy(): void {
    this.onceOpen((widget) => widget.destroy());
  }

  /** Called when another page or dialog opens. */
  hide(): void {
    this.destroy();
  }

  /** Runs the action as soon as the viewer is open. While it is still opening, the widget ignores calls to close it. */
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
