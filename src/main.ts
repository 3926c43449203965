import $ from 'jquery';
import { hideDialog } from '@/lib/dialogs';
import { scrollByKeys } from '@/navigation/pageFocus';
import { phone } from '@/platform/phone';
import { AsideManager } from '@/util/AsideManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { MiscManager } from '@/util/MiscManager';

const { isAndroid, isAndroidApp, isIOS, isIosApp, isNativeApp } = DeviceDetectionManager;
const fields = 'input, textarea, select';

/** An address with a scheme or host: the browser opens those. */
const outsideAddress = /^([a-z][\w+.-]*:|\/\/)/i;

/** The header's classes while a desktop window is scrolled further than so many pixels. */
const headerClasses: [string, number][] = [
  ['header--mini', 175],
  ['header--mini--fixed', 220],
  ['header--mini--show', 250],
];

/** Binds the app-wide handlers of links, fields, scrolling and the phone's buttons. */
export function bindDocumentHandlers(): void {
  if (isAndroidApp()) $(document).on('backbutton', goBackOnAndroid);
  if (isNativeApp()) {
    // Not by jQuery, which takes what follows a dot for a namespace. The window may shrink before or after the event.
    for (const event of ['native.keyboardshow', 'resize'])
      window.addEventListener(event, keyboardShowHandler);
  }
  if (isIosApp()) {
    $(document.body)
      .on('focusin', fields, () => phone().statusBar?.hide())
      .on('focusout', fields, () => phone().statusBar?.show());
  }
  if (isAndroid() && !isAndroidApp()) $(document.body).on('focusin', fields, bringBelowHeader);
  if (isAndroid() || isIOS()) $(document.body).on('change keyup', 'input, textarea', keepMaximumLength);

  $(document.body).on('click', 'a.external-link', openOutside);
  $(document)
    .on('keydown', scrollByKeys)
    .on('keydown', 'a[role="button"]', pressWithSpace)
    .on('click', 'a[data-rel="back"]', followBackLink)
    .on('click', 'a[data-router]', followRouterLink);
  // Last: what no other handler took.
  if (isNativeApp()) $(document).on('click', 'a[href]', keepAppOpen);
  $(window).on('scroll', shrinkHeader);
  AsideManager.setAsideBehaviour();
  globalThis.forceBackAndPageRefresh = forceBackAndPageRefresh;
}

/** Goes back, and has the page that it reaches refresh itself. */
function forceBackAndPageRefresh(): void {
  globalThis.forcePageRefresh = true;
  history.back();
}

function goBackOnAndroid(): void {
  if (globalThis.gallery?.isRendered()) gallery!.destroy();
  else if (hideDialog()) return;
  // As the header's arrow: nobody goes back to the forms that they have signed in with.
  else if (app.navigationHistory[app.place - 1]) history.back();
  else phone().exitApp?.();
}

function bringBelowHeader({ currentTarget }: JQuery.TriggeredEvent): void {
  const container = $(currentTarget).closest('.scroll');
  if (!container.length) return;
  const top = Math.floor($(currentTarget).offset()!.top);
  const scrollTop = container.scrollTop()! + top - ($('#main-header').height() ?? 0) - 15;
  container.animate({ scrollTop }, 400);
}

function openOutside(event: JQuery.TriggeredEvent): void {
  event.preventDefault();
  MiscManager.openExternalLink($(event.currentTarget).attr('href')!);
}

/** Phone keyboards can type past a field's limit. */
function keepMaximumLength(event: JQuery.TriggeredEvent): false | undefined {
  const field = $(event.currentTarget);
  const maximum = Number(field.attr('maxlength') ?? Number.POSITIVE_INFINITY);
  const text = String(field.val());
  if (text.length <= maximum) return;
  field.val(text.slice(0, maximum)).trigger('keyup');
  return false;
}

/** A link that looks and reads like a button answers to the keys of one. */
function pressWithSpace(event: JQuery.TriggeredEvent): void {
  if (event.key !== ' ') return;
  event.preventDefault();
  event.currentTarget.click();
}

function followBackLink(event: JQuery.TriggeredEvent): void {
  event.preventDefault();
  if (hideDialog()) return;
  const route = $(event.currentTarget).attr('force-page-refresh');
  const params = { reverse: true, forcePageRefresh: 'back' } as const;
  if (route) app.navigate(route, { replace: true, params });
  else history.back();
}

function followRouterLink(event: JQuery.TriggeredEvent): void {
  if (event.isDefaultPrevented() || event.ctrlKey || event.metaKey) return;
  const link = $(event.currentTarget);
  const href = link.attr('href');
  if (!href || outsideAddress.test(href)) return;
  event.preventDefault();
  // A name that leads nowhere for this reader.
  if (href === '#') return;
  const params = { transition: link.data('transition') ?? 'slide' };
  app.navigate(href, { replace: Boolean(link.data('replace')), params });
}

/** The phone app has no browser around it: a link that is left to one would take the app's place. */
function keepAppOpen(event: JQuery.TriggeredEvent): void {
  if (event.isDefaultPrevented()) return;
  event.preventDefault();
  const href = $(event.currentTarget).attr('href')!;
  if (outsideAddress.test(href)) MiscManager.openLink(href);
  else if (href.startsWith('/')) app.navigate(href);
}

function shrinkHeader(): void {
  if (!document.body.classList.contains('desktopDevice')) return;
  for (const [name, threshold] of headerClasses) {
    $('#main-header').toggleClass(name, window.scrollY > threshold);
  }
}

/** Keeps the field with the focus above the keyboard. */
function keyboardShowHandler(): void {
  if (document.activeElement?.matches(fields)) document.activeElement.scrollIntoView({ block: 'nearest' });
}
