import { beforeEach, expect, test, vi } from 'vitest';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { LoginManager } from '@/util/LoginManager';
import { WellnessPlanManager } from '@/util/WellnessPlanManager';
import { PageRouter } from './PageRouter';
import { Router } from './Router';

const showPage = vi.fn();

beforeEach(() => {
  localStorage.clear();
  showPage.mockClear();
  Object.assign(PageRouter.prototype, { showPage });
  vi.spyOn(WellnessPlanManager, 'navigateToWellnessPlan').mockReturnValue();
});

test.each([
  ['', 'ask-a-vet', {}],
  ['?utm_source=mail', 'ask-a-vet', {}],
  ['article/fleas/', 'article', { slug: 'fleas', fullview: 'true' }],
  ['article/fleas/2/?query=dog', 'article', { query: 'dog', slug: 'fleas', slide: 2 }],
  ['article/fleas/more', '404', { slug: 'fleas' }],
  ['article/50%/', 'article', { slug: '50%', fullview: 'true' }],
  ['article/a%26slide%3D9/', 'article', { slug: 'a&slide=9', fullview: 'true' }],
  ['educational-center/questions/3/?query=fleas', 'search/questions', { query: 'fleas', pageIndex: 3 }],
  ['educational-center/questions/', 'search/questions', { pageIndex: 'null' }],
  ['educational-center/questions/?query=a%26b', 'search/questions', { query: 'a&b', pageIndex: 'null' }],
  ['educational-center/breed/2/', 'search/breeds', { pageIndex: 2 }],
  ['educational-center/breed', 'educational-center/categories', { categorySlug: 'breed' }],
  ['educational-center/dog-food/', 'educational-center/categories', { categorySlug: 'dog-food' }],
  ['educational-center/news/', 'educational-center/categories/subcategory', { subcategorySlug: 'news' }],
  ['educational-center/', 'educational-center', {}],
  ['search/?query=fleas', 'search', { query: 'fleas' }],
  ['search/cat/2/?pageIndex=5', 'search/cat', { pageIndex: 2 }],
  ['kibblewise/question', 'kibblewise/question', {}],
  ['kibblewise/question/4/', 'kibblewise/question', { step: 4 }],
  ['dog/condition/asthma/', 'condition', { petType: 'dog', slug: 'asthma' }],
  ['shop/catalog/dry-dog-food/55/', 'shop/catalog', { id: '55', url_slug: 'Dry Dog Food' }],
  ['shop/catalog/brands/acme/7/', 'shop/catalog', { brand_id: 7, url_slug: 'Acme' }],
  ['shop/product/ball/9/?id=10', 'shop/product', { id: '10', slug: 'ball' }],
  ['shop/catalog/?keyword=ball', 'shop/catalog/search', { keyword: 'ball' }],
  ['brands/products/tarnexa/?x=1', 'brands/products/tarnexa', {}],
  ['no/such/page/', 'no/such/page', {}],
])('the address /%s opens the page %s', (address, pageName, params) => {
  new Router().history.loadUrl(address);
  expect(showPage.mock.calls).toEqual([[pageName, params]]);
});

test.each([
  [{ practice: '{"id":1}', tour: 'true' }, '/user/register/'],
  [{}, '/register/'],
  [{ tour: 'true' }, '/login/'],
])('with %o in local storage, a visitor who opens a private page gets to %s', (stored, expected) => {
  Object.assign(localStorage, stored);
  const router = new Router();
  const navigate = vi.spyOn(router, 'navigate').mockReturnThis();
  router.history.loadUrl('pet/profile/?id=7');
  expect(navigate).toHaveBeenCalledWith(expected, { replace: true });
  expect(showPage).not.toHaveBeenCalled();
});

test('for signed-in people, the phone app starts with the questions of the educational center', () => {
  vi.spyOn(DeviceDetectionManager, 'isNativeApp').mockReturnValue(true);
  localStorage.setItem('access_token', 'token');
  const router = new Router();
  const navigate = vi.spyOn(router, 'navigate').mockReturnThis();
  router.history.loadUrl('');
  expect(navigate).toHaveBeenCalledWith('/educational-center/questions/');
});

test('a link with "guest_order" signs out, and opens the same address without it', () => {
  localStorage.setItem('access_token', 'token');
  const router = new Router();
  const navigate = vi.spyOn(router, 'navigate').mockReturnThis();
  router.history.loadUrl('order-history/?guest_order=12&email=a%20b');
  expect(localStorage.getItem('access_token')).toBeNull();
  expect(navigate).toHaveBeenCalledWith('/?email=a+b', { replace: true });
  expect(previousUrl).toBe('/?email=a+b');
});

test('a link with "autoLogin" to the front page signs in', () => {
  const autoLogin = vi.spyOn(LoginManager, 'autoLogin').mockResolvedValue();
  new Router().history.loadUrl('?autoLogin=once');
  expect(autoLogin).toHaveBeenCalledWith({ autoLogin: 'once' });
  expect(showPage).not.toHaveBeenCalled();
});

test.each([
  ['hollenby-pet-wellness-plan', true],
  ['hollenby-pet-wellness-plan/anything', true],
  ['membership', false],
])('the site of the wellness plan opens in place of the page %s: %s', (pageName, isHandedOver) => {
  expect(WellnessPlanManager.shouldNavigateToNewWellnessPlan(pageName)).toBe(isHandedOver);
  new Router().history.loadUrl(`${pageName}/`);
  expect(WellnessPlanManager.navigateToWellnessPlan).toHaveBeenCalledTimes(isHandedOver ? 1 : 0);
});
