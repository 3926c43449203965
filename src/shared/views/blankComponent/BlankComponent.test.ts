import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { phrases } from '@/lib/phrases';
import aboutPage from '@/modules/brindlo/about/AboutPage';
import advertiserPage from '@/modules/brindlo/advertisers/AdvertiserPage';
import contactUsPage from '@/modules/brindlo/contactUs/ContactUsPage';
import disclaimerPage from '@/modules/brindlo/disclaimer/DisclaimerPage';
import faqsPage from '@/modules/brindlo/faqs/FaqsPage';
import privacyPolicyPage from '@/modules/brindlo/privacyPolicy/PrivacyPolicyPage';
import returnPolicyPage from '@/modules/brindlo/returnPolicy/ReturnPolicyPage';
import { startTemplates } from '@/templates/startTemplates';
import { EventsManager } from '@/util/EventsManager';

beforeAll(startTemplates);
beforeEach(() => {
  document.body.innerHTML = '<div id="page-container"></div>';
});

test.each([
  ['About Brindlo', aboutPage, 'hello@brindlo.example'],
  ['Advertise on Brindlo', advertiserPage, 'advertising@brindlo.example'],
  ['Brindlo', contactUsPage, 'support@brindlo.example'],
  ['Brindlo', disclaimerPage, undefined],
  ['Frequently asked questions', faqsPage, undefined],
  ['Brindlo Privacy Policy', privacyPolicyPage, 'privacy@brindlo.example'],
  ['Return policy', returnPolicyPage, undefined],
])('%s: the page is shown at once, with all its texts', (title, makePage, address) => {
  const rendered = vi.fn();
  EventsManager.once('renderPage', rendered);
  const read = vi.spyOn(phrases, 'has');
  const { el } = makePage().renderPage();

  expect(rendered.mock.calls[0]![0].el).toBe(el);
  expect(document.querySelector('#page-container > [data-role="page"]')).toBe(el);
  expect(el.querySelector('h1')!.textContent).toBe(title);
  expect(read.mock.calls.map(([key]) => key).filter((key) => !phrases.has(key))).toEqual([]);
  expect(el.textContent).not.toContain('%{');
  if (address) expect(el.querySelector(`a[href="mailto:${address}"]`)).not.toBeNull();
  for (const link of el.querySelectorAll('a[href^="#"]')) {
    expect(el.querySelector(link.getAttribute('href')!)).not.toBeNull();
  }
});
