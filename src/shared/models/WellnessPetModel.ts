import { Model } from '@/lib/framework';

/** The wellness-plan policy of the pet with the same `id`: `remainingValue`. */
export class WellnessPetModel extends Model {}
