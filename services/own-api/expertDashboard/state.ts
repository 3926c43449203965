import type { Members, World } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    earnings: Earnings;
  }
}

export const members: Members = {
  earnings: (world) => new Earnings(world),
};

interface Withdrawal {
  expert: number;
  amount: number;
  /** The e-mail address of the wallet that got it. */
  to: string;
}

/** What experts have earned, and what they had paid out. */
export class Earnings {
  withdrawals: Withdrawal[] = [];

  constructor(private world: World) {}

  /** A tenth of an income is the last months', and hasn't been paid out before. */
  balance(expert: number): number {
    const { total_income } = this.world.profiles.of(expert).expert;
    const paidOut = this.withdrawals.filter((one) => one.expert === expert);
    return paidOut.reduce((rest, { amount }) => rest - amount, total_income / 10);
  }

  withdraw(expert: number, to: string): void {
    this.withdrawals.push({ expert, to, amount: this.balance(expert) });
  }
}
