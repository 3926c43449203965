import { Model } from '@/lib/framework';

/** `id` and `name` of a pet insurer. */
export class PetInsurance extends Model {}
