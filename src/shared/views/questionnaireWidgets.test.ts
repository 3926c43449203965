import $ from 'jquery';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Breeds } from '@/collections/breeds';
import { addElementOperations } from '@/lib/loading';
import { startTemplates } from '@/templates/startTemplates';
import { QuestionnaireAgeFormComponent } from './questionnaireAgeFormComponent/QuestionnaireAgeFormComponent';
import { QuestionnaireBreedWeightFormComponent } from './questionnaireBreedWeightFormComponent/QuestionnaireBreedWeightFormComponent';
import { QuestionnaireOptionListComponent } from './questionnaireOptionListComponent/QuestionnaireOptionListComponent';
import { QuestionnaireSingleFieldComponent } from './questionnaireSingleFieldComponent/QuestionnaireSingleFieldComponent';

let el: JQuery;
const onFieldChange = vi.fn();

beforeEach(() => {
  startTemplates();
  addElementOperations();
  onFieldChange.mockClear();
  vi.stubGlobal('Brindlo', {});
  vi.useFakeTimers({ now: new Date(2026, 2, 15), toFake: ['Date'] });
  el = $('<div>').appendTo(document.body);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  el.remove();
});

test('a month in the future cannot be selected as the birthday of a pet', () => {
  const age = new QuestionnaireAgeFormComponent({ el, onFieldChange }).render();
  const choose = (field: string, value: number) => el.find(`.e-age-${field}`).val(value).trigger('change');
  const months = () => el.find('.e-age-months option:enabled').length;
  expect(el.find('.e-age-years option:enabled')).toHaveLength(40);
  choose('months', 0);
  expect(age.isValid()).toBe(false);
  choose('years', 2020);
  expect(age.getFieldValue()).toEqual({ month: '0', year: '2020' });
  choose('years', 2019);
  expect(age.isValid()).toBe(true);
  choose('years', 2026);
  expect([months(), age.getFieldValue()]).toEqual([3, null]);
  choose('years', 2020);
  expect([months(), age.getFieldValue()]).toEqual([12, null]);
  expect(onFieldChange).toHaveBeenCalledTimes(5);
});

test('breed and weight are valid when the breed is in the list and the weight is possible', async () => {
  vi.spyOn(Breeds.prototype, 'fetch').mockImplementation(function (this: Breeds) {
    this.reset([
      { id: 7, name: 'Beagle' },
      { id: 8, name: 'St. Bernard' },
    ]);
    return Promise.resolve() as never;
  });
  const widget = new QuestionnaireBreedWeightFormComponent({ el, petTypeId: 2, onFieldChange }).render();
  expect(widget.getFieldValue()).toBeNull();
  await vi.waitFor(() => expect(el.find('.e-pet-weight')).toHaveLength(1));
  const breed = el.find('.suggestedInput');
  const weigh = (text: string) => {
    el.find('.e-pet-weight').val(text);
    return widget.isValid();
  };
  expect(weigh('20')).toBe(false);
  breed.val('st. b').trigger($.Event('keyup', { keyCode: 66 }));
  expect([onFieldChange.mock.lastCall, widget.isValid()]).toEqual([[''], false]);
  el.find('li').trigger('click');
  expect(onFieldChange).toHaveBeenLastCalledWith('St. Bernard');
  expect(widget.getFieldValue()).toEqual({ breedId: 8, weight: '20' });
  expect(['350', ' 20 ', '12.5', '1e2'].map(weigh)).toEqual([true, true, true, true]);
  expect(['350.01', '0', '-3', '12kg', '', '  '].map(weigh)).not.toContain(true);
  breed.val('beagle').trigger('change');
  expect(widget.getFieldValue()?.breedId).toBe(7);
  breed.val('nard').trigger($.Event('keyup', { keyCode: 13 }));
  expect(breed.val()).toBe('St. Bernard');
  breed.val('poodle').trigger($.Event('keyup', { keyCode: 69 }));
  expect(el.find('li').text()).toBe('No Results');
});

test('every click on a tile passes on the value of the tile, as a number or a text', () => {
  const onOptionClick = vi.fn();
  const options = [
    { value: 0, option_label: 'None' },
    { value: 'two', option_label: '<b>Two</b>' },
  ];
  const list = new QuestionnaireOptionListComponent({ el, options, onOptionClick }).render();
  expect(list.isValid()).toBe(false);
  const tiles = el.find('button');
  for (const index of [1, 0, 0]) tiles.eq(index).trigger('click');
  expect(onOptionClick.mock.calls).toEqual([['two'], [0], [0]]);
  expect([list.getSelectedOption(), list.isValid(), el.find('.active').text().trim()]).toEqual([
    0,
    true,
    'None',
  ]);
  expect(el.text()).toContain('<b>Two</b>');
});

test.each([
  ['', false],
  [' ', true],
  ['x'.repeat(35), true],
  ['x'.repeat(36), false],
])('the name "%s" is valid: %s', (text, isValid) => {
  const field = new QuestionnaireSingleFieldComponent({ el, minTextSize: 1, maxTextSize: 35 }).render();
  el.find('input').val(text);
  expect(field.isValid()).toBe(isValid);
});
