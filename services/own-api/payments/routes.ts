import { loadSettings } from '../../../tools/settings.ts';
import { answer, field, found, own, refuse, type SignedInCall, signedInRoutes } from '../../http.ts';
import type { Charge } from './state.ts';

/** Payments for consultations, phone calls and questions. */
export const signedIn = signedInRoutes();

/** Something that an owner can pay for: a consultation, a phone call or a question. */
interface Item {
  id: number;
  price: number;
  isPaid: boolean;
  pay(): void;
}

const items: Record<string, (c: SignedInCall) => Item> = {
  threads: (c) => {
    const { consultations } = c.var.world;
    const consultation = own(c, consultations);
    const { id, status, thread_price, thread_follow_up_price } = consultation;
    return {
      id,
      price: status === 5 ? thread_follow_up_price : thread_price,
      isPaid: ![0, 5].includes(status),
      pay: () => consultations.pay(consultation),
    };
  },
  calls: (c) => {
    const call = own(c, c.var.world.phoneCalls);
    return payable(call, call.price);
  },
  questions: (c) => payable(own(c, c.var.world.questions), 5),
};

function payable(record: { id: number; isPaid: boolean }, price: number): Item {
  const { id, isPaid } = record;
  return {
    id,
    price,
    isPaid,
    pay: () => {
      record.isPaid = true;
    },
  };
}

signedIn.post('/api/call', (c) => answer(c, { id: c.var.world.phoneCalls.book(c.var.account.id).id }));
signedIn.get('/api/call/:id', (c) => answer(c, own(c, c.var.world.phoneCalls)));

signedIn.post('/api/users/me/stripe/customers', (c) => {
  const token = field(c, 'stripe_token');
  found(c.var.world.paymentProviders.last4(token));
  c.var.world.payments.cards.set(c.var.account.id, token);
  return answer(c, {});
});

signedIn.get('/api/users/me/:kind{threads|calls|questions}/:id/stripe/coupon', (c) => {
  const code = (c.req.query('code') ?? '').toUpperCase();
  const { price } = items[c.req.param('kind')]!(c);
  return answer(c, { id: code, difference_to_pay: Math.round(price * partLeft(c, code) * 100) });
});

signedIn.get('/api/users/me/threads/:id/pay/stripe', (c) => charge(c, 'threads'));
signedIn.get('/api/call/:id/pay/stripe', (c) => charge(c, 'calls'));
signedIn.get('/api/forum/questions/:id/pay/stripe', (c) => charge(c, 'questions'));

const walletWords = { textconsultation: 'threads', call: 'calls', question: 'questions' };

signedIn.post('/api/payment/:word{textconsultation|call|question}/:id/paypal/authorize', (c) =>
  charge(c, walletWords[c.req.param('word') as keyof typeof walletWords], field(c, 'orderId')),
);

/**
 * Charges the owner for an item, but only once. If the app repeats a request because the response got lost, it gets the
 * same response again.
 */
function charge(c: SignedInCall, kind: string, orderId?: string) {
  const item = items[kind]!(c);
  if (!item.isPaid) {
    const amount = amountFor(c, item.price);
    const by = amount ? take(c, amount, orderId) : 'nothing';
    c.var.world.payments.charges.push({ owner: c.var.account.id, kind, item: item.id, amount, by });
    item.pay();
  }
  return answer(c, { id: item.id });
}

function take(c: SignedInCall, amount: number, orderId?: string): Charge['by'] {
  const { paymentProviders, payments } = c.var.world;
  if (orderId) {
    if (!paymentProviders.chargeWallet(orderId, amount)) refuse(400, 'PayPal did not confirm this payment.');
    return 'wallet';
  }
  const card = payments.cards.get(c.var.account.id) ?? refuse(400, 'Please add a card first.');
  if (!paymentProviders.chargeCard(card)) {
    refuse(400, 'Your bank did not answer. You have not been charged: please try again.');
  }
  return 'card';
}

const settings = loadSettings('local');

/**
 * Returns the amount to charge: the lowest of the regular price, the prices of the owner's plans, and the price with
 * the promo code. Plans don't count for owners who belong to a practice.
 */
function amountFor(c: SignedInCall, price: number): number {
  const { practice, has_wellness_plan, has_hollenby_insurance, has_membership } = c.var.account;
  const code = c.req.query('code');
  const prices = [
    has_wellness_plan && settings.WELLNESS_CONSULTATION_PRICE,
    has_hollenby_insurance && settings.HOLLENBY_INSURANCE_CONSULTATION_PRICE,
    has_membership && settings.MEMBERSHIP_CONSULTATION_PRICE,
  ].flatMap((plan) => (plan && !practice ? [Number(plan)] : []));
  return Math.min(price, ...prices, code ? price * partLeft(c, code) : price);
}

const partLeft = (c: SignedInCall, code: string): number =>
  c.var.world.payments.codes.get(code) ?? refuse(400, 'We don’t know this promo code.');
