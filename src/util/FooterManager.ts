import { FooterView } from '@/views/FooterView';

let view: FooterView | undefined;
/** Kept from the first use on: on narrow windows they travel with pages, which may take them out of the document. */
let footer: HTMLElement | null = null;
let floatWidget: HTMLElement | null = null;

/** Draws the footer, and places it below the document or, on narrow windows, inside the page on screen. */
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
    // A page that was removed took the handlers of all it held.
    view?.delegateEvents();
  }
  if (floatWidget && footer.nextElementSibling !== floatWidget) footer.after(floatWidget);
}
