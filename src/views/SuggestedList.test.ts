import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { Collection, Model } from '@/lib/framework';
import { SuggestedList } from './SuggestedList';

const names = ['Labrador Retriever', 'Golden Retriever', 'Beagle', 'St. <b>Bernard</b>'];
const breeds = () => new Collection(names.map((name, index) => new Model({ id: index + 1, name })));
let form: JQuery;
const onSelect = vi.fn();

beforeEach(() => {
  onSelect.mockClear();
  form = $(`<form><div class="w-suggestion"><input class="suggestedInput"><ul class="suggestedContent"></ul>
    <input type="hidden" class="suggestedContentValue"></div></form>`).appendTo(document.body);
  return () => form.remove();
});

const start = (options = {}) =>
  new SuggestedList({
    container: form.find('.w-suggestion'),
    collection: breeds(),
    onSelect,
    ...options,
  });
const press = (keyCode: number) => form.find('.suggestedInput').trigger($.Event('keyup', { keyCode }));
const type = (text: string) => {
  form.find('.suggestedInput').val(text);
  press(65);
};
const listed = () =>
  form
    .find('li')
    .get()
    .map((item) => item.textContent);

test('suggests the names that contain the typed text, highlights it, and shows markup in a name as text', () => {
  start();
  type('retr');
  expect(listed()).toEqual(names.slice(0, 2));
  expect(form.find('mark').text()).toBe('RetrRetr');
  expect(form.find('.suggestedContent').hasClass('show')).toBe(true);
  type('<b>');
  expect(form.find('li b')).toHaveLength(0);
  expect(listed()).toContain(names[3]);
});

test('the arrow keys highlight an item and stop at the first one, and Enter selects it', () => {
  start();
  type('');
  for (const key of [38, 38, 40, 38]) press(key);
  press(13);
  expect(onSelect).toHaveBeenCalledWith({ id: 1, name: names[0] });
  expect(form.find('.suggestedContentValue').val()).toBe('1');
  expect(form.find('.suggestedInput').val()).toBe(names[0]);
  expect(form.find('.suggestedContent').hasClass('show')).toBe(false);
});

test('an item that was selected before is not suggested, and an item without an id cannot be selected', () => {
  start({
    collection: new Collection([new Model({ name: 'Fleas' }), new Model({ id: 2, name: 'Ticks' })]),
    existingCollection: [new Model({ name: 'Ticks' })],
  });
  type('');
  expect(listed()).toEqual(['Fleas']);
  form.find('li').trigger('click');
  expect(onSelect).not.toHaveBeenCalled();
});

test('Enter in the input does not submit the form', () => {
  start();
  const event = $.Event('keypress', { keyCode: 13 });
  form.find('.suggestedInput').trigger(event);
  expect(event.isDefaultPrevented()).toBe(true);
});
