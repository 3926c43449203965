import { newId, Records } from '../../records.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    payments: Payments;
    phoneCalls: PhoneCalls;
  }
}

export const members: Members = {
  payments: () => new Payments(),
  phoneCalls: () => new PhoneCalls(),
};

/** A payment. The `amount` is in dollars. */
export interface Charge {
  owner: number;
  /** "threads" for consultations, "calls" or "questions". */
  kind: string;
  /** The id of the consultation, call or question. */
  item: number;
  amount: number;
  by: 'card' | 'wallet' | 'nothing';
}

/** All payments, the saved cards, and the valid promo codes. */
export class Payments {
  charges: Charge[] = [];
  /** The saved card of each account, as a token of the card service. */
  cards = new Map<number, string>();
  /** The promo codes, each with the part of the price that remains to be paid. */
  codes = new Map([
    ['FIRSTCHAT', 0],
    ['HALFPRICE', 0.5],
  ]);
}

interface PhoneCall {
  id: number;
  owner: number;
  isPaid: boolean;
  price: number;
  /** The owner pays in the app, then calls Brindlo's phone number and gives this code. */
  user_code: string;
}

/** Consultations by phone. */
export class PhoneCalls extends Records<PhoneCall> {
  book(owner: number): PhoneCall {
    const id = newId();
    return this.add({ id, owner, isPaid: false, price: 25, user_code: String(480_000 + id) });
  }
}
