/*
 * Drives the tag field as a person would, with typed text, the Enter key and clicks, and compares
 * the tags on the page with the result of `getValues()`. The second test holds back the server's
 * answer to look at a tag while it is being saved.
 */
import $ from 'jquery';
import { expect, test, vi } from 'vitest';
import { Collection } from '@/lib/framework';
import { startTemplates } from '@/templates/startTemplates';
import { TextAreaTagComponentView } from './textAreaTagComponent';

/**
 * The view renders in its constructor, so the templates are started first. The collection needs a
 * `url`, because new tags are saved there.
 */
function start(saveNewTags = false) {
  startTemplates();
  const collection = new Collection();
  collection.url = '/allergies';
  const el = document.createElement('div');
  return new TextAreaTagComponentView({ el, collection, inputPlaceholder: 'Allergy', saveNewTags });
}

function type(view: TextAreaTagComponentView, text: string): void {
  view
    .$('.suggestedInput')
    .val(text)
    .trigger($.Event('keyup', { keyCode: 13, which: 13, key: 'Enter' }));
}
const shown = (view: TextAreaTagComponentView) =>
  view
    .$('.tagBox__tag')
    .get()
    .map(({ textContent }) => textContent!.trim());

test('typed words become tags without duplicates, and a tag can be removed', () => {
  const view = start();
  expect(view.getValues()).toBeNull();
  // The second text equals 'Pollen' after trimming and without regard to case, and the third is
  // blank, so two tags remain. The last one must appear as text, not as markup.
  for (const text of ['Pollen', ' pollen ', '   ', '<i>Dust</i>']) type(view, text);
  expect(shown(view)).toEqual(['Pollen', '<i>Dust</i>']);
  expect(view.$('.suggestedInput').val()).toBe('');
  view.$('.removeTag').first().trigger('click');
  expect(view.getValues()).toEqual([{ id: null, name: '<i>Dust</i>' }]);
});

test('with `saveNewTags`, a typed tag is among the values only after it is saved', async () => {
  const answer = $.Deferred();
  const ajax = vi.spyOn($, 'ajax').mockImplementation((options) => {
    // Registered before the view's own handler, so the model has its new id when the tags are
    // rendered again.
    answer.then((options as JQuery.AjaxSettings).success as () => void);
    return answer.promise() as unknown as JQueryXHR;
  });
  const view = start(true);
  type(view, 'Pollen');
  expect(JSON.parse(String((ajax.mock.calls[0]![0] as JQuery.AjaxSettings).data))).toMatchObject({
    name: 'Pollen',
    dirty: true,
  });
  // The tag still has the id null, so `getValues()` leaves it out.
  expect(view.getValues()).toBeNull();
  view.$('.suggestedInput').val('Peanu');
  answer.resolve({ id: 5, name: 'Pollen' });
  await vi.waitFor(() => expect(view.$('.tagBox__tag').attr('data-id')).toBe('5'));
  // Rendering the tags after a save must not erase what the person has typed in the meantime.
  expect(view.$('.suggestedInput').val()).toBe('Peanu');
  expect(view.getValues()).toMatchObject([{ id: 5 }]);
});
