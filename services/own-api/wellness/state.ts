import { newId, Records } from '../../records.ts';
import type { Members } from '../../world.ts';
import type { Benefit } from './benefits.ts';
import { claims, plans } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    wellness: Wellness;
  }
}

export const members: Members = {
  wellness: (world) => {
    const wellness = new Wellness();
    for (const plan of plans()) wellness.plans.add(plan);
    for (const claim of claims(world)) wellness.claims.add(claim);
    return wellness;
  },
};

export interface BankAccount {
  id: number;
  owner: number;
  routing_number: string;
  account_number: string;
}

/**
 * The wellness plan that an owner bought. The pets, the bank account and the address are missing until the owner has
 * set up the plan.
 */
export interface Plan {
  id: number;
  owner: number;
  petCount: number;
  pets: number[];
  bankAccount: BankAccount | null;
  address: object | null;
}

export interface Claim {
  id: number;
  owner: number;
  pet: number;
  /** 0 processing, 1 approved, 2 denied, 3 pending. */
  status: number;
  created_at: string;
  service_date: string;
  description: string;
  services: { benefit: Benefit; cost: number }[];
  /** The ids of the photos in `world.uploads`. */
  receipts: number[];
}

export const denied = 2;

/** All wellness plans, bank accounts and claims. */
export class Wellness {
  readonly plans = new Records<Plan>();
  readonly bankAccounts = new Records<BankAccount>();
  readonly claims = new Records<Claim>();

  /** Returns the plan of an owner. An owner without a plan gets a new one for a single pet. */
  planOf(owner: number): Plan {
    const known = this.plans.list.find((plan) => plan.owner === owner);
    return (
      known ?? this.plans.add({ id: newId(), owner, petCount: 1, pets: [], bankAccount: null, address: null })
    );
  }

  /** Returns the claims of an owner, the newest first. */
  claimsOf(owner: number): Claim[] {
    return this.claims.list.filter((claim) => claim.owner === owner).reverse();
  }

  /** Returns what a benefit still pays for a pet, and the claims that have used it. */
  left(pet: number, { id, amount, uses }: Benefit) {
    const related = this.claims.list.filter(
      (claim) =>
        claim.pet === pet &&
        claim.status !== denied &&
        claim.services.some(({ benefit }) => benefit.id === id),
    );
    const spent = related
      .flatMap(({ services }) => services)
      .filter(({ benefit }) => benefit.id === id)
      .reduce((sum, { cost }) => sum + cost, 0);
    const quantity = uses && uses - related.length;
    const available = quantity === null ? Math.max(0, amount - spent) : quantity > 0 ? amount : 0;
    return { related, quantity, available };
  }
}
