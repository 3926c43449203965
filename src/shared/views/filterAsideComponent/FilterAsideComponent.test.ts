import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { PageView } from '@/lib/PageView';
import type { PageRecord } from '@/navigation/Navigator';
import { startTemplates } from '@/templates/startTemplates';
import { EventsManager } from '@/util/EventsManager';
import { FilterAsideComponent } from './FilterAsideComponent';

const onFilter = vi.fn();
const onResetFilter = vi.fn();
const filters = {
  filterSectionList: [
    {
      id: 'order',
      title: 'Sort by',
      multiple: false,
      isOrder: true,
      items: [
        { value: 'relevant', label: 'Relevant', isSelected: true },
        { value: 'price', label: 'Price' },
      ],
    },
    {
      id: 'brand',
      title: 'Brand',
      multiple: true,
      opened: false,
      items: [{ value: 'B&B "Best"', label: '<i>B&B</i>', isSelected: true }],
    },
  ],
  onFilter,
  onResetFilter,
};
const chosen = () =>
  $('input:checked')
    .get()
    .map(({ id }) => id);
const send = (data?: unknown) => EventsManager.trigger('fillFilterItems', data);

beforeEach(() => {
  startTemplates();
  document.body.className = 'desktopDevice';
  document.body.innerHTML = '<div id="page-container"><aside class="page-aside"></aside></div>';
  const view = new PageView().open();
  view.$content.html('<div class="filters__mobilePlaceholder"></div>');
  new FilterAsideComponent({ page: { view } as unknown as PageRecord });
  return () => EventsManager.trigger('removeFilters');
});

test('the page receives every choice, and clearing one section keeps the choices in the others', () => {
  send(filters);
  expect(chosen()).toEqual(['relevant', 'B&B "Best"']);
  $('#price').trigger('click');
  expect(onFilter).toHaveBeenLastCalledWith({ value: 'price', section: 'order' });

  $('.e-clear-sort-filters').last().trigger('click');
  expect(onResetFilter).toHaveBeenLastCalledWith('brand');
  expect(chosen()).toEqual(['price']);
  $('.e-clear-all-filters').trigger('click');
  expect(onResetFilter).toHaveBeenLastCalledWith('all');
  expect(chosen()).toEqual(['relevant']);
});

test('a click on the title opens and closes a section', () => {
  send(filters);
  const title = $('#brandToggle');
  expect(title.attr('aria-expanded')).toBe('false');
  title.trigger('click');
  expect(title.attr('aria-expanded')).toBe('true');
  expect(title.closest('.module__filters').hasClass('active')).toBe(true);
});

test('the panel moves when the layout changes, still works in its new place, and is removed with its page', () => {
  document.body.className = 'phoneDevice';
  send(filters);
  expect($('.filters__mobilePlaceholder input')).toHaveLength(3);
  document.body.className = 'desktopDevice';
  send(filters);
  send({ prices: [] });
  send(false);
  expect($('.filters__mobilePlaceholder input')).toHaveLength(0);
  expect($('.page-aside input')).toHaveLength(3);
  $('#price').trigger('click');
  expect(onFilter).toHaveBeenCalled();

  EventsManager.trigger('removeFilters');
  send(filters);
  expect($('input')).toHaveLength(0);
});
