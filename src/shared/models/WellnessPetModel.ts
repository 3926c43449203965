import { Model } from '@/lib/framework';

/** The wellness-plan policy of the pet with the same `id`. `remainingValue` is the amount that the plan still pays. */
export class WellnessPetModel extends Model {}
