import $ from 'jquery';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Brindlo } from '@/brindlo';
import { Model } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { type Banner, CitrusAdsModel } from '@/shared/models/CitrusAdsModel';
import { startTemplates } from '@/templates/startTemplates';
import { CitrusAdsManager } from './CitrusAdsManager';

const banner = (id: string): Banner => ({
  id,
  linkUrl: 'https://fernhill.test/',
  imageUrl: 'banner.svg',
  size: { width: 320, height: 100 },
  altText: id,
});
const composeBanners = {
  bottom: { desktop: banner('wide') },
  mobileTop: { mobile: banner('top') },
  mobileBottom: { mobile: banner('bottom') },
};
const ask = vi.fn(async (_slots: unknown) => ({ composeBanners }));

beforeAll(() => {
  globalThis.Brindlo = Brindlo;
  startTemplates();
});

beforeEach(() => {
  ask.mockClear();
  vi.spyOn(CitrusAdsModel.prototype, 'generateBanners').mockImplementation(ask as never);
});

/** Shows a page with these containers, and returns the id of the banner in each of them. */
async function show(layout: string, members: object, containers: string): Promise<(string | undefined)[]> {
  document.body.className = layout;
  const view = Object.assign(new PageView(), members);
  view.$el.html(containers).appendTo(document.body);
  globalThis.activePage = view.$el;
  CitrusAdsManager.renderAds(view);
  await new Promise((done) => setTimeout(done));
  return view.$el
    .children()
    .get()
    .map((container) => $(container).find('a')[0]?.id);
}

const centerContainers = '<i class="e-ad-top"></i><i class="e-ad-middle"></i><i class="e-ad-bottom"></i>';
const centerPage = {
  _name: 'educational-center/categories',
  coePageModel: new Model(),
  categorySlug: 'health',
};
const content =
  '<i id="ad-doubleclick-top"></i><i id="ad-doubleclick-content-ad"></i><i id="ad-doubleclick-bottom"></i>';
const dental = { slug: 'dental', parent: { slug: 'health' } };
const question = { _name: 'question', model: new Model({ category: dental }) };

test.each([
  ['a category', 'desktopDevice', centerPage, centerContainers, ['wide', 'wide', 'wide'], 3],
  ['a category', 'phoneDevice', centerPage, centerContainers, ['top', undefined, 'top'], 2],
  ['a question', 'phoneDevice', question, content, ['bottom', 'top', 'bottom'], 1],
  ['a question', 'tabletDevice', question, content, [undefined, undefined, undefined], 0],
  ['a question', 'phoneDevice noAds', question, content, [undefined, undefined, undefined], 0],
])('the banners of %s with the layout "%s"', async (_page, layout, members, containers, ids, requests) => {
  expect(await show(layout, members, containers)).toEqual(ids);
  expect(ask).toHaveBeenCalledTimes(requests);
});

test('banners that arrive after people have left their page are not shown on the next one', async () => {
  let answer = (_banners: object) => {};
  ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve as never)) as never);
  await show('phoneDevice', question, content);
  const next = show('phoneDevice', {}, content);
  answer({ composeBanners });
  expect(await next).toEqual([undefined, undefined, undefined]);
});

test('space is reserved for banners, except in containers that got no banner last time', async () => {
  const spaces = () => $('.ad-space', activePage).length;
  let answer = (_banners: object) => {};
  const delayAnswer = () =>
    ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve as never)) as never);

  delayAnswer();
  await show('phoneDevice', question, content);
  expect(spaces()).toBe(3);
  answer({ composeBanners: { mobileTop: composeBanners.mobileTop } });
  await vi.waitFor(() => expect(spaces()).toBe(1));

  delayAnswer();
  await show('phoneDevice', question, content);
  expect(spaces()).toBe(1);
  answer({ composeBanners });
  await vi.waitFor(() => expect(spaces()).toBe(3));
});
