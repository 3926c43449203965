import Backbone from 'backbone';
import { beforeEach, expect, test, vi } from 'vitest';
import { startTemplates } from '@/templates/startTemplates';
import { HelpLayerManager } from './helpLayerManager';
import { NotificationManager } from './NotificationManager';

const thread = {
  id: 7,
  styler: { user: { first_name: 'Ana', last_name: 'Ortiz' } },
  user: { first_name: 'Emma', last_name: 'Hale' },
};
const banner = () => document.querySelector<HTMLAnchorElement>('.notification')!;

const goTo = (address: string) => vi.spyOn(Backbone.history, 'getFragment').mockReturnValue(address);

beforeEach(() => {
  startTemplates();
  localStorage.clear();
  goTo('articles/');
  document.body.innerHTML =
    '<a class="notification close"><span class="close" aria-hidden="true">×</span><p></p></a><div id="helpLayer"></div>';
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

test.each([
  ['users', { type: 0, msg: '<b>Hi</b>' }, 'Ana Ortiz says: <b>Hi</b>'],
  ['stylers', { type: 1, msg: '' }, 'Emma Hale sent you a picture'],
])('%s see who has sent a message, in a banner that links to the consultation', (kind, message, text) => {
  localStorage.setItem('kind', kind);
  NotificationManager.onMessage({ ...message, threadId: 7 }, thread);
  expect(banner().textContent).toBe(`×${text}`);
  expect(banner().getAttribute('href')).toBe('/consultation/?id=7');
  expect(banner().className).toBe('notification ok');
  vi.advanceTimersByTime(3000);
  expect(banner().className).toBe('notification close');
});

test('no banner is shown for a status change, an unknown consultation or the one on screen', () => {
  const message = { type: 0, msg: 'Hi', threadId: 7 };
  NotificationManager.onMessage({ ...message, type: 2 }, thread);
  NotificationManager.onMessage(message);
  goTo('consultation/?id=7');
  NotificationManager.onMessage(message, thread);
  expect(banner().className).toBe('notification close');
});

test('the tips for consultations are shown once, and those on expert profiles every time, until people tap them', () => {
  expect([HelpLayerManager.showThreadHelpLayer(), HelpLayerManager.showThreadHelpLayer()]).toEqual([
    true,
    false,
  ]);
  for (const _time of [1, 2]) {
    HelpLayerManager.showExpertHelpLayer();
    const layers = document.querySelectorAll<HTMLElement>('#helpLayer .help-layer');
    expect(layers).toHaveLength(1);
    layers[0]!.click();
    vi.advanceTimersByTime(2000);
    expect(document.querySelector('.help-layer')).toBeNull();
  }
});
