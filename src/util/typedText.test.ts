import $ from 'jquery';
import { expect, test } from 'vitest';
import { PageView } from '@/lib/PageView';
import bank from '@/modules/wellness-plan/onboarding/components/reimbursementForm.html?template';
import type { Router } from '@/navigation/Router';
import registration from '@/templates/user/registrationFields.html?template';
import { keepTypedText, returnTypedText } from './typedText';

test('typed text is stored, but not passwords, bank accounts and cards', () => {
  const view = new PageView();
  view.$el.html(`${registration({})}${bank({})}<input name="number" autocomplete="cc-number">`);
  const fields = view.$('input:not([type="checkbox"], [type="radio"])');
  fields.each((_index, field) => void $(field).val(`typed as ${(field as HTMLInputElement).name}`));
  globalThis.app = {
    cachedPages: [{ view, place: 0 }],
    place: 1,
    navigationHistory: [{ fragment: 'profile/edit/' }],
  } as unknown as Router;

  keepTypedText();
  const [page] = JSON.parse(sessionStorage.getItem('typedText')!).pages;
  const kept = Object.keys(page.fields);
  expect(kept).toContain('email');
  expect(kept).not.toEqual(expect.arrayContaining([expect.stringMatching(/first$|second|number|password/i)]));
});

test('typed text is not stored again when people go back to a document after a log-out', () => {
  localStorage.setItem('user', '{"id":101}');
  const pages = [{ address: 'consultation/new/', place: 0, fields: { title: 'Momo limps' } }];
  sessionStorage.setItem('typedText', JSON.stringify({ owner: 101, pages, storage: {} }));
  returnTypedText();
  const returnToDocument = () => document.dispatchEvent(new Event('visibilitychange'));
  returnToDocument();
  expect(sessionStorage.getItem('typedText')).toContain('Momo limps');
  // A later document of the same tab logs out.
  for (const storage of [localStorage, sessionStorage]) storage.clear();
  returnToDocument();
  expect(sessionStorage.getItem('typedText')).toBeNull();
});
