import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { addElementOperations } from '@/lib/loading';
import { startTemplates } from '@/templates/startTemplates';
import { PaymentMethodSectionView } from './PaymentMethodSectionView';

const cards = [
  { id: 81, nickname: 'Groceries', card_name: 'Visa', lastfour: '4242', is_default: true },
  { id: 82, nickname: '', card_name: 'Mastercard', lastfour: '5100', is_membership_card: true },
];
let isRefused: boolean;
let changes: (string | undefined)[];

beforeEach(async () => {
  isRefused = false;
  changes = [];
  addElementOperations();
  startTemplates();
  document.body.innerHTML =
    '<div id="modalmanager"></div><div id="errormanager"></div><div id="section"></div>';
  vi.spyOn($, 'ajax').mockImplementation(((request: JQuery.AjaxSettings) => {
    const answer = $.Deferred();
    if (request.type === 'GET') {
      request.success && ([request.success].flat()[0] as (answer: object) => void)(cards);
      return answer.resolve(cards).promise();
    }
    changes.push(`${request.type} ${request.url!.split('/payment')[1]}`);
    return (isRefused ? answer.reject({ status: 400 }) : answer.resolve({})).promise();
  }) as typeof $.ajax);
  const section = new PaymentMethodSectionView();
  await section.isReady;
  $('#section').append(section.el);
});

const press = (name: string) =>
  [...document.querySelectorAll<HTMLElement>('button, input')]
    .find((button) => [button.textContent?.trim(), button.ariaLabel, $(button).val()].includes(name))!
    .click();
const chosen = () => $('#section :checked').val();

test('a customer selects another default card, and a change that is refused is undone', async () => {
  press('82');
  await vi.waitFor(() => expect($('#errormanager').text()).toContain('updated successfully'));
  isRefused = true;
  press('81');
  expect(chosen()).toBe('81');
  await vi.waitFor(() => expect(chosen()).toBe('82'));
  expect(changes).toEqual(['PATCH /wallet/82/', 'PATCH /wallet/81/']);
});

test('a customer removes a card after a confirmation, but cannot remove the card that pays for the membership', async () => {
  press('Remove Mastercard');
  expect($('#modalmanager').text()).toContain('This card pays your membership');
  press('Remove Groceries');
  press('Yes');
  await vi.waitFor(() => expect($('#section input')).toHaveLength(1));
  expect(changes).toEqual(['DELETE /wallet/81/']);
});
