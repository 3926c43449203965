import $ from 'jquery';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { bindDocumentHandlers } from './main';

const navigate = vi.fn();
const destroyViewer = vi.fn();
const exitApp = vi.fn();

beforeAll(() => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Android 15; Mobile');
  globalThis.phoneBridge = { device: { platform: 'Android' }, exitApp } as unknown as typeof phoneBridge;
  globalThis.app = { navigate, navigationHistory: [undefined, {}] } as unknown as typeof app;
  bindDocumentHandlers();
});

beforeEach(() => {
  vi.clearAllMocks();
  // Stops the browser from opening the links that the app doesn't open itself.
  $(document)
    .off('.test')
    .on('click.test', 'a', (event) => event.preventDefault());
});

const press = (link: string, keys: MouseEventInit = {}) => {
  document.body.innerHTML = link;
  document
    .querySelector('a')!
    .dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, ...keys }));
};

test('links with `data-router` open pages inside the app', () => {
  press('<a data-router href="/pet/new/?flow=membership">New pet</a>');
  expect(navigate).toHaveBeenLastCalledWith('/pet/new/?flow=membership', {
    replace: false,
    params: { transition: 'slide' },
  });
  press('<a data-router data-replace="true" data-transition="none" href="/feed/">Feed</a>');
  expect(navigate).toHaveBeenLastCalledWith('/feed/', {
    replace: true,
    params: { transition: 'none' },
  });
});

test.each([
  ['without an address', '', {}],
  ['to another site', 'https://vets.example/', {}],
  ['to a host alone', '//vets.example/', {}],
  ['with a script', 'javascript:alert(1)', {}],
  ['pressed with Ctrl', '/feed/', { ctrlKey: true }],
  ['pressed with Meta', '/feed/', { metaKey: true }],
])('a router link %s is left to the browser', (_which, href, keys) => {
  press(`<a data-router href="${href}">Go</a>`, keys);
  expect(navigate).not.toHaveBeenCalled();
});

test("Android's back button closes the photo viewer, goes back, and on the first page closes the app", () => {
  const back = vi.spyOn(history, 'back').mockReturnValue();
  const pressBack = () => document.dispatchEvent(new Event('backbutton'));
  Object.assign(app, { place: 1 });
  globalThis.gallery = { isRendered: () => true, destroy: destroyViewer } as unknown as typeof gallery;
  pressBack();
  expect(destroyViewer).toHaveBeenCalledOnce();
  expect(exitApp).not.toHaveBeenCalled();

  globalThis.gallery = undefined;
  pressBack();
  expect(exitApp).toHaveBeenCalledOnce();

  Object.assign(app, { place: 2 });
  pressBack();
  expect(back).toHaveBeenCalledOnce();
});

test('a phone keyboard cannot type past the limit of a field', () => {
  document.body.innerHTML = '<textarea maxlength="5">purring</textarea>';
  $('textarea').trigger('change');
  expect($('textarea').val()).toBe('purri');
});

test('the header shrinks while a desktop window is scrolled', () => {
  document.body.innerHTML = '<header id="main-header"></header>';
  document.body.className = 'desktopDevice';
  const classesAt = (scrollY: number) => {
    Object.assign(window, { scrollY });
    $(window).trigger('scroll');
    return $('#main-header').attr('class');
  };
  expect(classesAt(251)).toBe('header--mini header--mini--fixed header--mini--show');
  expect(classesAt(176)).toBe('header--mini');
  expect(classesAt(175)).toBe('');
});
