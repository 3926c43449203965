import 'photoswipe/style.css';
import PhotoSwipe from 'photoswipe';
import { enterDialog, leaveDialog } from '@/lib/dialogs';
import { t } from '@/lib/phrases';
import './photoWidget.scss';
import './videoWidget.scss';

/** Plays a video in the full-screen viewer. */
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
  // The viewer counts as a dialog, so that it closes when people go back or open another page.
  const dialog = { hide: () => widget.close() };
  enterDialog(dialog);
  widget.on('destroy', () => {
    leaveDialog(dialog);
    onClose();
  });
  widget.init();
}
