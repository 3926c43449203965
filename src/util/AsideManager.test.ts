/*
 * Checks what stands beside a page: the default aside, a table of contents for a breed, or
 * neither. `showPage` sets the address, opens a view with three sections, and then lets
 * `AsideManager` fill the aside, which lies outside the view. `AsideNavigation` is added only by
 * the tests that scroll, click or remove a page. The helpers at the top search the document on
 * each call, so they also find links that were drawn again.
 */
import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { Brindlo } from '@/brindlo';
import { Model } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { layOutPage } from '@/navigation/layoutClasses';
import type { PageRecord } from '@/navigation/Navigator';
import { startTemplates } from '@/templates/startTemplates';
import { AsideNavigation } from '@/views/AsideNavigation';
import { AsideManager } from './AsideManager';

const aside = () => $('#page-container > .page-aside');
const links = () => aside().find('.aside-navigation a');
const active = () => aside().find('.active').text();

beforeEach(() => {
  globalThis.Brindlo = Brindlo;
  startTemplates();
  document.body.className = 'desktopDevice';
  document.body.innerHTML = '<div id="page-container"><aside class="page-aside"></aside></div>';
});

/** Shows a page with this name and path. Its sections are the targets of the table of contents. */
function showPage(name: string, path: string, data?: object): PageRecord {
  history.replaceState(null, '', path);
  const view = new PageView({ id: 'page-0', model: new Model({ data }) }).open();
  globalThis.activePageId = '#page-0';
  view.$content.html(
    '<section data-slug="summary-group"></section><section data-slug="nutrition"></section><section data-slug="history"></section>',
  );
  const page = { id: 0, name, view } as unknown as PageRecord;
  layOutPage(name);
  AsideManager.adjust(page);
  return page;
}

test.each([
  ['practices/search', true],
  ['membership', false],
  ['feed', false],
  ['breed', false],
  ['search/questions', false],
  ['shop/shipping-address', false],
])('the page %s has the default aside: %s', (name, expected) => {
  showPage(name, `/${name}/`);
  expect(aside().find('.page-aside__articles').length > 0).toBe(expected);
});

// The markup in the name must appear as plain text in the heading. Only the dog's link mentions
// barking, and the second breed, which has characteristics and resources, gets 12 links instead of
// 10.
test.each([
  [{ name: '<b>Beagle</b>', type: { slug: 'dog' } }, 10, 'Temperament, behavior and barking'],
  [
    {
      name: '<b>Beagle</b>',
      type: { slug: 'cat' },
      characteristics: { breed_characteristics: [{}] },
      resources: { resources: 'Books' },
    },
    12,
    'Temperament and behavior',
  ],
])('the table of contents lists only the sections that the breed has', (data, count, temperament) => {
  showPage('breed', '/breed/beagle/', data);
  expect(aside().find('h2').text()).toBe('<b>Beagle</b>');
  expect(links()).toHaveLength(count);
  expect(links().filter('[href^="#temperament"]').text()).toBe(temperament);
});

test('the table of contents marks the section on screen, also when people come back to the page', () => {
  const data = { name: 'Beagle', type: { slug: 'dog' } };
  const page = showPage('breed', '/breed/beagle/', data);
  Object.assign(page.view, { asideNavigation: page.view.own(new AsideNavigation()) });
  const sections = page.view.$('section').toArray();
  // Each number is the distance of one section from the top of the window, in document order. A
  // negative one has been scrolled past.
  const read = (...tops: number[]) => {
    for (const [index, top] of tops.entries()) {
      vi.spyOn(sections[index]!, 'getBoundingClientRect').mockReturnValue({ top } as DOMRect);
    }
    $(window).trigger('scroll');
  };

  // Nutrition at 80 already counts as reached, while History at 700 doesn't, so the last section
  // reached is marked.
  read(-600, 80, 700);
  expect(active()).toBe('Nutrition');
  // This stands for coming back to the page. The next scroll must still mark a link in the aside.
  AsideManager.adjust(page);
  read(-900, -500, 20);
  expect(active()).toBe('History');
  // No section has been reached here, so the first one is marked.
  read(200, 900, 1500);
  expect(active()).toBe('Summary');

  links().filter('[href="#nutrition"]').trigger('click');
  expect(location.pathname + location.hash).toBe('/breed/beagle/#nutrition');
  expect(document.activeElement).toBe(sections[1]);
});

test('an address with a section scrolls to just above the heading', async () => {
  const { view } = showPage('breed', '/breed/beagle/', { name: 'Beagle' });
  const heading = { top: 900 } as DOMRect;
  vi.spyOn(view.$('section')[1]!, 'getBoundingClientRect').mockReturnValue(heading);
  // Without animations, jQuery jumps straight to the final position. The setting stays on for the
  // tests that follow.
  $.fx.off = true;
  view.own(new AsideNavigation()).goToSection('#nutrition');
  // The heading is at 900 and the page stops at 890, which leaves 10 pixels above it.
  await vi.waitFor(() => expect($('html').scrollTop()).toBe(890));
});

test('removing an earlier page leaves the aside of the current page unchanged', () => {
  const breed = showPage('breed', '/breed/beagle/', { name: 'Beagle', type: { slug: 'dog' } });
  breed.view.own(new AsideNavigation());
  showPage('settings', '/settings/');
  // The old view is removed after the new page has filled the aside, so its cleanup must not empty
  // what the settings page shows.
  breed.view.remove();
  expect(aside().find('.page-aside__articles')).toHaveLength(1);
});
