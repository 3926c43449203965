import { Hono } from 'hono';
import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/config';
import { commerce } from '../../../services/commerce/index.ts';
import type { Env } from '../../../services/http.ts';
import { World } from '../../../services/world.ts';
import { CartModel } from './CartModel';

let world: World;
let calls: string[];
let losesAnswer: boolean;

/** Answers each request of the cart with the e-commerce service from the folder `services`, without a server. */
beforeEach(() => {
  localStorage.clear();
  CartModel.empty();
  world = new World();
  calls = [];
  losesAnswer = false;
  vi.spyOn($, 'ajax').mockImplementation(((request: JQuery.AjaxSettings) => {
    const answer = $.Deferred();
    const path = request.url!.slice(config.urls.ecommerceBase.length);
    calls.push(`${request.type!.toUpperCase()} ${path}`);
    const body = request.data ? JSON.parse(request.data as string) : {};
    const service = new Hono<Env>()
      .use(async (c, next) => {
        c.set('world', world);
        c.set('call', { method: request.type!, path, query: {}, headers: {}, body });
        await next();
      })
      .route('/', commerce);
    void (async () => {
      const response = await service.request(path.replace(/\/$/, ''), { method: request.type });
      const responseJSON = await response.json();
      if (losesAnswer) {
        losesAnswer = false;
        answer.reject({ status: 0 });
      } else if (response.ok) answer.resolve(responseJSON);
      else answer.reject({ status: response.status, responseJSON });
    })();
    return answer.done(request.success as () => void).fail(request.error as () => void);
  }) as unknown as typeof $.ajax);
});

const stored = () => JSON.parse(localStorage.getItem('cart')!);

test('each change of the cart is sent to the shop, and also changes the copy in local storage', async () => {
  const cart = CartModel.getSingleton();
  expect([cart.exist(), cart.isEmpty(), cart.hasRXItems(), cart.hasAutoDeliveryItems()]).toEqual([
    false,
    true,
    0,
    0,
  ]);

  await cart.create({ line_items: [{ product_id: 20022, quantity: 1 }] });
  const { id } = cart;
  expect(cart.get('line_items')![0]!.variants).toEqual([{ label: 'Weight', value: '15 LB' }]);
  await cart.addItem({ line_items: [{ product_id: 33030, quantity: 2 }] });
  expect(cart.get('line_items')).toHaveLength(2);
  expect(CartModel.hasRXItems()).toBe(1);

  const [kibble, tablets] = cart.get('line_items')!.map((line) => line.id);
  const monthly = { product_id: 20022, quantity: 3, auto_delivery_value: 1, auto_delivery_unit: 'M' };
  await cart.editItem({ line_item: monthly }, kibble!);
  expect(CartModel.hasAutoDeliveryItems()).toBe(1);
  expect(cart.has('line_item')).toBe(false);
  expect(stored()).toEqual(cart.toJSON());

  cart.set('form', { 33030: {} });
  const [, checkout] = await cart.getFormInfo();
  expect(checkout.cart.id).toBe(id);
  expect(stored().form).toBeDefined();
  await cart.deleteItem(tablets!);
  expect(stored()).toEqual(cart.toJSON());
  expect(stored()).not.toHaveProperty('form');
  expect(stored().line_items).toHaveLength(1);
  await cart.fetch();
  expect(calls).toEqual([
    'POST /cart/',
    `POST /cart/${id}/item/`,
    `PUT /cart/${id}/item/${kibble}`,
    `GET /checkout/${id}/`,
    `DELETE /cart/${id}/item/${tablets}`,
    `GET /cart/${id}`,
  ]);
});

test('the cart shows a change even if the response to it gets lost', async () => {
  const cart = CartModel.getSingleton();
  await cart.add({ product_id: 31010, quantity: 1 });
  losesAnswer = true;
  await cart.add({ product_id: 31010, quantity: 2 });
  expect(cart.get('line_items')).toMatchObject([{ product_id: 31010, quantity: 3 }]);
  losesAnswer = true;
  await expect(cart.deleteItem(cart.get('line_items')![0]!.id)).rejects.toMatchObject({ status: 0 });
  expect(cart.isEmpty()).toBe(true);
});

test('a change that the shop refuses leaves the cart as it was', async () => {
  const cart = CartModel.getSingleton();
  await cart.create({ line_items: [{ product_id: 31010, quantity: 1 }] });
  const before = cart.toJSON();
  await expect(cart.addItem({ line_items: [{ product_id: 1, quantity: 1 }] })).rejects.toMatchObject({
    status: 400,
  });
  expect(cart.toJSON()).toEqual(before);
  expect(stored()).toEqual(before);
});

test('the shop gets the complete promo code, and the cart shows the discount', async () => {
  const cart = CartModel.getSingleton();
  await cart.create({ line_items: [{ product_id: 31010, quantity: 2 }] });
  const redeem = (code: string) =>
    new Promise((success, error) => cart.redeemPromoCode(code, { success, error }));
  await expect(redeem('10%/off?')).rejects.toMatchObject({ status: 400 });
  expect(calls.at(-1)).toBe(`POST /cart/${cart.id}/promo/10%25%2Foff%3F`);
  // The cart gets the discount even if the response to the promo code gets lost.
  losesAnswer = true;
  await expect(redeem('HAPPY-PAWS')).rejects.toMatchObject({ status: 0 });
  expect(stored().coupons).toMatchObject([{ discounted_amount: 1.62 }]);
});

test('the cart follows changes of its copy in local storage, and stays when the copy is deleted', () => {
  localStorage.setItem('cart', '{"id":7,"line_items":[{"is_rx":true}]}');
  expect(CartModel.hasRXItems()).toBe(1);
  localStorage.setItem('cart', '{"line_items":[]}');
  expect(CartModel.hasRXItems()).toBe(0);
  localStorage.removeItem('cart');
  expect(CartModel.getSingleton().id).toBe(7);
  CartModel.empty();
  expect(CartModel.getSingleton().exist()).toBe(false);
});

test('a response for the cart of the previous account is not stored', async () => {
  const change = CartModel.getSingleton().create({ line_items: [{ product_id: 20022, quantity: 1 }] });
  CartModel.leaveAccount();
  await change;
  expect(localStorage.getItem('cart')).toBeNull();
});

test.each([
  [{ repeat_delivery_eligible_ind: true, auto_delivery_value: '2' }, 1],
  [{ repeat_delivery_eligible_ind: true, auto_delivery_value: 0 }, 0],
  [{ repeat_delivery_eligible_ind: true }, 0],
  [{ repeat_delivery_eligible_ind: false, auto_delivery_value: 2 }, 0],
])('a cart with the item %j has %i items with auto delivery', (line, count) => {
  localStorage.setItem('cart', JSON.stringify({ line_items: [line] }));
  expect(CartModel.hasAutoDeliveryItems()).toBe(count);
});
