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
  /** The email address of the PayPal account that received the money. */
  to: string;
}

export class Earnings {
  withdrawals: Withdrawal[] = [];

  constructor(private world: World) {}

  /**
   * Returns the amount that an expert can withdraw. At the start, this is a tenth of the total income, as if the expert
   * had already withdrawn the rest.
   */
  balance(expert: number): number {
    const { total_income } = this.world.profiles.of(expert).expert;
    const paidOut = this.withdrawals.filter((one) => one.expert === expert);
    return paidOut.reduce((rest, { amount }) => rest - amount, total_income / 10);
  }

  withdraw(expert: number, to: string): void {
    this.withdrawals.push({ expert, to, amount: this.balance(expert) });
  }
}
