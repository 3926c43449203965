import 'photoswipe/style.css';
import PhotoSwipe from 'photoswipe';
import { enterDialog, leaveDialog } from '@/lib/dialogs';
import { t } from '@/lib/phrases';
import './photoWidget.scss';
import './videoWidget.scss';

/** Opens the full-screen viewer over one video, which starts at once. */
export function openVideo(address: string, onClose: () => void): void {
  const box = document.createElement('div');
  box.className = 'module__viewer__video';
  const frame = document.createElement('iframe');
  Object.assign(frame, { src: address, allow: 'autoplay', allowFullscreen: true });
  frame.title = t('video-viewer.title');
  box.append(frame);

  const widget = new PhotoSwipe({
    dataSource: [{ html: box.outerHTML }],
    mainClass: 'photoViewer',
    counter: false,
    zoom: false,
    bgOpacity: 1,
    showHideAnimationType: 'none',
    closeTitle: t('photo-viewer.close.button'),
  });
  // Like a dialog, it closes when the person goes back or another page comes.
  const dialog = { hide: () => widget.close() };
  enterDialog(dialog);
  widget.on('destroy', () => {
    leaveDialog(dialog);
    onClose();
  });
  widget.init();
}
