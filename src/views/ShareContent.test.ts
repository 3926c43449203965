import { beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/config';
import { SocialLinksComponent } from '@/shared/views/socialLinksComponent/SocialLinksComponent';
import { startTemplates } from '@/templates/startTemplates';
import { ShareContentView } from './ShareContent';

const twitter = new URL(config.constants.TWITTER_URL).origin;
const pinterest = new URL(config.constants.PINTEREST_URL).origin;
const title = 'Dogs & cats? #1';
const link = 'https://brindlo.example/question/?id=7';
const el = document.createElement('div');

beforeEach(() => {
  startTemplates();
  el.innerHTML = ['facebook', 'twitter', 'pinterest', 'mail']
    .map((name) => `<a class="${name}"></a>`)
    .join('');
  const mail = { subject: title, body: 'Have a look:\n5% & more' };
  const view = new ShareContentView({ el, name: title, type: 'article', slug: 'dogs', link, mail });
  return () => view.undelegateEvents();
});

test.each([
  ['twitter', twitter, { url: link, text: title, via: config.constants.TWITTER_NAME }],
  ['pinterest', pinterest, { url: link, description: title }],
  ['mail', 'mailto:', { subject: title, body: 'Have a look:\n5% & more' }],
])('the button for %s shares the complete content', (button, place, values) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  el.querySelector<HTMLElement>(`.${button}`)!.click();
  const address = new URL(String(open.mock.calls[0]![0]));
  expect(address.href.startsWith(place)).toBe(true);
  expect(Object.fromEntries(address.searchParams)).toEqual(values);
});

test('Facebook opens its own dialog, or an error is logged if its script is missing', () => {
  const ui = vi.fn();
  vi.stubGlobal('FB', { ui });
  el.querySelector<HTMLElement>('.facebook')!.click();
  expect(ui.mock.calls[0]![0]).toMatchObject({
    caption: title,
    href: link,
    display: 'popup',
    method: 'feed',
  });

  const send = vi.fn();
  vi.stubGlobal('FB', undefined);
  vi.stubGlobal('Logger', { send });
  el.querySelector<HTMLElement>('.facebook')!.click();
  expect(send).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});

test.each([
  ['a user name in the account', { user: { twitter: 'drjo' } }, [`${twitter}/drjo`]],
  ['a website', { website: 'https://jo.example/?a=1' }, ['https://jo.example/?a=1']],
  ['a website without its scheme', { website: 'jo.example' }, ['https://jo.example/']],
  ['a script in place of a website', { website: 'javascript:alert(1)' }, []],
  ['a user name that contains a path', { twitter: '../x?y' }, [`${twitter}/..%2Fx%3Fy`]],
  ['no expert', null, []],
])('the social links for %s are correct', (_what, expert, links) => {
  const block = document.createElement('div');
  const view = new SocialLinksComponent({ el: block, expert }).render();
  expect([...block.querySelectorAll('a')].map(({ href }) => href)).toEqual(links);
  expect(view.hasSocialMedia()).toBe(links.length > 0);
});
