import { beforeEach, expect, test } from 'vitest';
import { type User, UserManager } from '@/util/UserManager';
import { priceOf } from './price';

const coupon = { id: 'HALFPRICE', difference_to_pay: '1000' };
const freeCoupon = { id: 'FIRSTCHAT', difference_to_pay: 0 };
const everything = { has_wellness_plan: true, has_hollenby_insurance: true, has_membership: true };
const practice = { id: 4, name: 'Willow Vets' };

beforeEach(() => sessionStorage.clear());

test.each([
  { who: 'anybody', user: {}, pays: 20, for: undefined },
  { who: 'anybody with a promo code', user: {}, coupon, pays: 10, for: 'HALFPRICE' },
  { who: 'someone with every plan', user: everything, coupon, pays: 0, for: 'WELLNESS' },
  { who: 'an owner of a practice', user: { ...everything, practice }, pays: 20, for: undefined },
  {
    who: 'an insured member',
    user: { ...everything, has_wellness_plan: false },
    pays: 0,
    for: 'Hollenby Insurance Benefit',
  },
  { who: 'a member', user: { has_membership: true }, coupon, pays: 4.99, for: 'MEMBERSHIP' },
  { who: 'a member below the member’s price', initial: 4.99, user: { has_membership: true }, pays: 4.99 },
  { who: 'a pet whose plan has some left', user: {}, remainingValue: 12.5, pays: 0, for: 'WELLNESS' },
])('$who pays $pays', ({ user, initial = 20, coupon, remainingValue, pays, ...expected }) => {
  UserManager.saveUser(user as User);
  sessionStorage.setItem('pendingQuestion', JSON.stringify({ remainingValue }));
  const price = priceOf(initial, coupon);
  expect(price).toMatchObject({ initial, final: pays, isPaymentNeeded: pays > 0 });
  expect(price.reduction?.id).toBe(expected.for);
});

test('a promo code that pays everything also works for owners with a plan', () => {
  UserManager.saveUser({ has_membership: true });
  expect(priceOf(20, freeCoupon)).toMatchObject({ final: 4.99, isPaymentNeeded: false });
});
