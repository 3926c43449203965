import 'photoswipe/style.css';
import PhotoSwipe from 'photoswipe';
import { t } from '@/lib/phrases';
import icon from './photoViewerIcon.html?template';
import './photoWidget.scss';

/** A photo in the viewer. `w` and `h`, its width and height, are 0 until it has loaded. */
export interface PhotoItem {
  id: number;
  title: string;
  src: string;
  alt: string;
  w: number;
  h: number;
}

interface Hooks {
  onClose(): void;
  /** Handles clicks on the button that deletes the photo on screen. Without this function, the button isn't shown. */
  onDelete?(event: Event): void;
}

/** Opens the full-screen viewer with these photos. `index` is the photo that it shows first. */
export function openPhotos(items: PhotoItem[], index: number, { onClose, onDelete }: Hooks): PhotoSwipe {
  const widget = new PhotoSwipe({
    dataSource: items,
    index,
    mainClass: 'photoViewer',
    counter: false,
    bgOpacity: 1,
    showHideAnimationType: 'fade',
    closeTitle: t('photo-viewer.close.button'),
    zoomTitle: t('photo-viewer.zoom.button'),
    arrowPrevTitle: t('photo-viewer.previous.button'),
    arrowNextTitle: t('photo-viewer.next.button'),
    errorMsg: t('photo-viewer.error'),
  });
  widget.on('uiRegister', () => addButtons(widget, onDelete));
  widget.on('firstUpdate', () => {
    widget.element!.id = 'photo-viewer';
    widget.element!.ariaLabel = 'Swipe with one finger to navigate between the slides';
  });
  widget.on('loadComplete', ({ content }) => {
    const { data, element, index } = content;
    if (data.w || !(element instanceof HTMLImageElement) || !element.naturalWidth) return;
    data.w = element.naturalWidth;
    data.h = element.naturalHeight;
    // A cached picture causes this event while its slide is still being created. The update has to wait until that is
    // done.
    queueMicrotask(() => widget.isDestroying || widget.refreshSlideContent(index));
  });
  widget.on('destroy', onClose);
  widget.init();
  return widget;
}

function addButtons(widget: PhotoSwipe, onDelete?: (event: Event) => void): void {
  if (document.fullscreenEnabled) {
    widget.ui!.registerElement({
      name: 'fullscreen',
      title: t('photo-viewer.fullscreen.button'),
      order: 9,
      isButton: true,
      html: icon({ icon: 'fullscreen' }),
      onClick: () =>
        document.fullscreenElement ? document.exitFullscreen() : widget.element!.requestFullscreen(),
    });
  }
  if (!onDelete) return;
  widget.ui!.registerElement({
    name: 'delete',
    className: 'e-photo-remove',
    title: t('photo-viewer.delete.button'),
    order: 8,
    isButton: true,
    html: icon({ icon: 'delete' }),
    onInit: (button) => {
      button.id = 'gallery-trash';
    },
    onClick: onDelete,
  });
}
