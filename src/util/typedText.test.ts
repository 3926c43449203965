import $ from 'jquery';
import { expect, test } from 'vitest';
import bank from '@/modules/wellness-plan/onboarding/components/reimbursementForm.html?template';
import type { Router } from '@/navigation/Router';
import registration from '@/templates/user/registrationFields.html?template';
import { keepTypedText } from './typedText';

test('what was typed is written down, but no password, bank account or card', () => {
  const card = '<input name="number" autocomplete="cc-number">';
  globalThis.activePage = $(`<div>${registration({})}${bank({})}${card}</div>`);
  const fields = activePage.find('input:not([type="checkbox"], [type="radio"])');
  fields.each((_index, field) => void $(field).val(`typed as ${(field as HTMLInputElement).name}`));
  globalThis.app = {
    actualPage: { place: 0 },
    place: 0,
    navigationHistory: [{ fragment: 'profile/edit/' }],
    history: { getFragment: () => 'profile/edit/' },
  } as unknown as Router;

  keepTypedText();
  const kept = Object.keys(JSON.parse(sessionStorage.getItem('typedText')!).fields);
  expect(kept).toContain('email');
  expect(kept).not.toEqual(expect.arrayContaining([expect.stringMatching(/first$|second|number|password/i)]));
});
