import { FooterView } from '@/views/FooterView';

let view: FooterView | undefined;
/**
 * In narrow windows, these elements are moved into the page on screen. The document doesn't contain them any more when
 * people have left that page, so they are stored here.
 */
let footer: HTMLElement | null = null;
let floatWidget: HTMLElement | null = null;

/**
 * Draws the footer in wide windows, below the page container. In narrow windows, the footer is moved into the page on
 * screen, together with the container of the floating widgets.
 */
export const FooterManager = {
  render(): void {
    const { classList } = document.body;
    if (!classList.contains('desktopDevice')) return;
    findElements();
    if (classList.contains('fullPage') && !classList.contains('hasFooter')) {
      view?.remove();
      view = undefined;
      return;
    }
    const hasBanner = document.getElementById('ad-doubleclick-bottom-desktop')?.hasChildNodes();
    if (hasBanner || !footer) return;
    view ??= new FooterView({ el: footer });
    view.render();
  },

  moveFooter(): void {
    const { classList } = document.body;
    findElements();
    const isWide = classList.contains('desktopDevice');
    if (!isWide && classList.contains('fullPage') && !classList.contains('hasFooter')) return;
    const place = isWide ? document.body : globalThis.activePage?.find('[data-role="content"]')[0];
    if (place) moveTo(place);
  },
};

function findElements(): void {
  footer ??= document.getElementById('main-footer');
  floatWidget ??= document.querySelector('.floatWidget__placeholder');
}

function moveTo(place: HTMLElement): void {
  if (!footer) return;
  if (footer.parentElement !== place) {
    place.append(footer);
    // Removing the previous page has also removed the event handlers of the footer inside it.
    view?.delegateEvents();
  }
  if (floatWidget && footer.nextElementSibling !== floatWidget) footer.after(floatWidget);
}
