import $ from 'jquery';
import { expect, test, vi } from 'vitest';
import { Collection, Model, View } from '@/lib/framework';
import { SmartCollectionView } from '@/lib/SmartCollectionView';
import { SmartCollectionView as LiveCollectionView, SmartCollection, SmartView } from '@/smartmv';

class PetItem extends View {
  override preinitialize(): void {
    this.tagName = 'li';
    this.template = (pet = {}) => (pet as { name: string }).name;
  }
}

const pets = () => new Collection([new Model({ name: 'Rex' }), new Model({ name: 'Mia' })]);

test('a `SmartView` is drawn again when its model changes, and finds its elements by name', () => {
  class Counter extends SmartView {
    declare $count: JQuery;
    override preinitialize(): void {
      this.template = (data = {}) => `<button>+</button><b>${(data as { count: number }).count}</b>`;
      this.elements = { count: 'b', more: 'button' };
      this.events = { 'click $more': 'add' };
    }
    add(): void {
      this.model.set('count', this.model.get('count') + 1);
    }
  }
  const view = new Counter({ model: new Model({ count: 1 }) }).render();
  view.$('button').trigger('click');
  expect(view.$count.text()).toBe('2');
  view.remove();
  view.model.set('count', 9);
  expect(view.$count.text()).toBe('2');
});

test('a list view draws its items below its template, and removes the views of the earlier items', () => {
  class Pets extends SmartCollectionView {
    override preinitialize(): void {
      this.itemView = PetItem;
      this.template = () => '<h2>Pets</h2>';
    }
  }
  const removed = vi.spyOn(PetItem.prototype, 'remove');
  const view = new Pets({ collection: pets() }).render();
  expect(view.$el.html()).toBe('<h2>Pets</h2><li>Rex</li><li>Mia</li>');
  view.render();
  expect(removed).toHaveBeenCalledTimes(2);
  view.remove();
  expect(removed).toHaveBeenCalledTimes(4);
});

test('a removed view starts no timer, and removes views that are added to it', () => {
  vi.useFakeTimers();
  const view = new View();
  const action = vi.fn();
  view.later(10, action);
  view.remove();
  view.later(10, action);
  const child = view.own(new View());
  vi.advanceTimersByTime(20);
  expect(action).not.toHaveBeenCalled();
  expect(child.isRemoved).toBe(true);
  vi.useRealTimers();
});

test('the `SmartCollectionView` of `smartmv.ts` is drawn again when its collection changes', () => {
  class Pets extends LiveCollectionView {
    override preinitialize(): void {
      this.itemView = PetItem;
    }
  }
  const model = pets();
  const view = new Pets({ model });
  model.add(new Model({ name: 'Bo' }));
  expect(view.$('li').text()).toBe('RexMiaBo');
});

test('`fetch` of a `SmartCollection` resolves with the collection, or rejects with the failure', async () => {
  class Pets extends SmartCollection {
    override url = () => '/pets';
  }
  const list = new Pets();
  const sync = vi.spyOn(list, 'sync').mockImplementation((_method, _list, options) => {
    options.success([{ name: 'Rex' }]);
    return $.Deferred().resolve() as unknown as JQueryXHR;
  });
  expect((await list.fetch()).pluck('name')).toEqual(['Rex']);
  sync.mockReturnValue($.Deferred().reject('offline') as unknown as JQueryXHR);
  await expect(list.fetch()).rejects.toBe('offline');
});
