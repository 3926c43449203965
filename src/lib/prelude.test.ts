import { expect, test, vi } from 'vitest';
import { Class, Mediable, Mediator, namespace, R, Template } from './prelude';

test('`include` adds only members that are missing or empty, and then calls `included`', () => {
  class Service extends Class {
    static price = 0;
    static title = 'Walks';
  }
  const included = vi.fn();
  Service.include({ price: 12, title: 'Baths', included });
  expect([Service.price, Service.title]).toEqual([12, 'Walks']);
  expect(included).toHaveBeenCalledWith(Service);
});

test('a mediator receives the events of its elements, by their names or all with "*"', () => {
  const heard: unknown[] = [];
  const mediator = new Mediator((self) => {
    self.on('fed', (pet) => heard.push(pet));
    self.on('*', (event, pet) => heard.push([event, pet]));
  });
  const bowl = { ...Mediable };
  mediator.add(bowl, {});
  bowl.notify('fed', 'Rex');
  expect(heard).toEqual(['Rex', ['fed', 'Rex']]);
});

test('`off` removes only the subscriptions that match', () => {
  const mediator = new Mediator();
  const [first, second] = [vi.fn(), vi.fn()];
  mediator.on({ a: first, b: first }, {});
  mediator.on('a', second);
  mediator.off(undefined, first);
  mediator.trigger('a');
  mediator.trigger('b');
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

test('a template can use its data as `this`', () => {
  expect(
    Template('<b><%= this.name; %></b>\n\n<% if (this.old) { %>old<% } %>')({ name: 'Rex', old: true }),
  ).toBe('<b>Rex</b> old');
});

test('`namespace` creates the missing objects of a path', () => {
  namespace('clinic.rooms', (rooms) => {
    rooms['first'] = 'Exam';
  });
  expect(R['clinic'].rooms).toEqual({ first: 'Exam' });
});
