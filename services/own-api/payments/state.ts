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

/** What someone was charged, in dollars. */
export interface Charge {
  owner: number;
  /** "threads", "calls" or "questions", and which of them. */
  kind: string;
  item: number;
  amount: number;
  by: 'card' | 'wallet' | 'nothing';
}

/** Who has paid for what, and the cards and promo codes that help to. */
export class Payments {
  charges: Charge[] = [];
  /** The saved card of each account, as the card service's token. */
  cards = new Map<number, string>();
  /** What is left to pay, as a part of the price. */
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
  /** What the owner says on the phone. */
  user_code: string;
}

/** Consultations by phone. */
export class PhoneCalls extends Records<PhoneCall> {
  book(owner: number): PhoneCall {
    const id = newId();
    return this.add({ id, owner, isPaid: false, price: 25, user_code: String(480_000 + id) });
  }
}
