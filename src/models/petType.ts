import { Model } from '@/lib/framework';

/** `id`, `name` and `slug` of a kind of animal. */
export class PetType extends Model {}
