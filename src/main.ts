import $ from 'jquery';
import { hideDialog } from '@/lib/dialogs';
import { scrollByKeys } from '@/navigation/pageFocus';
import { phone } from '@/platform/phone';
import { AsideManager } from '@/util/AsideManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { MiscManager } from '@/util/MiscManager';

const { isAndroid, isAndroidApp, isIOS, isIosApp, isNativeApp } = DeviceDetectionManager;
const fields = 'input, textarea, select';

/** Matches addresses that begin with a scheme or a host. The browser opens these, and not the router. */
const outsideAddress = /^([a-z][\w+.-]*:|\/\/)/i;

/** The classes that the header gets in wide windows when people have scrolled down this number of pixels. */
const headerClasses: [string, number][] = [
  ['header--mini', 175],
  ['header--mini--fixed', 220],
  ['header--mini--show', 250],
];

/** Adds the event handlers that all pages share: for links, fields, scrolling and the phone's buttons. */
export function bindDocumentHandlers(): void {
  if (isAndroidApp()) $(document).on('backbutton', goBackOnAndroid);
  if (isNativeApp()) {
    // jQuery can't listen to an event with a dot in its name. The window can shrink before or after the keyboard event,
    // so both events are needed.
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
  // This handler comes last, because it is for links that no other handler has dealt with.
  if (isNativeApp()) $(document).on('click', 'a[href]', keepAppOpen);
  $(window).on('scroll', shrinkHeader);
  AsideManager.setAsideBehaviour();
  globalThis.forceBackAndPageRefresh = forceBackAndPageRefresh;
}

/** Goes back to the previous page, which then loads again. */
function forceBackAndPageRefresh(): void {
  globalThis.forcePageRefresh = true;
  history.back();
}

function goBackOnAndroid(): void {
  if (globalThis.gallery?.isRendered()) gallery!.destroy();
  else if (hideDialog()) return;
  // After a login, the login page is no longer in `navigationHistory`. The app then closes instead of showing that page
  // again.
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

/** Shortens a text to the `maxlength` of its field, because some phone keyboards ignore it. */
function keepMaximumLength(event: JQuery.TriggeredEvent): false | undefined {
  const field = $(event.currentTarget);
  const maximum = Number(field.attr('maxlength') ?? Number.POSITIVE_INFINITY);
  const text = String(field.val());
  if (text.length <= maximum) return;
  field.val(text.slice(0, maximum)).trigger('keyup');
  return false;
}

/** Makes the space key press links with the role "button", as it presses real buttons. */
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
  // Some links lead to "#" and open nothing. For example, reviewers of an answer can't open the profile of its expert.
  if (href === '#') return;
  const params = { transition: link.data('transition') ?? 'slide' };
  app.navigate(href, { replace: Boolean(link.data('replace')), params });
}

/**
 * Opens the links of the phone app that no other handler has opened. Otherwise, the linked page would replace the app.
 */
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

/** Scrolls the field with the focus into view when the keyboard has covered it. */
function keyboardShowHandler(): void {
  if (document.activeElement?.matches(fields)) document.activeElement.scrollIntoView({ block: 'nearest' });
}
