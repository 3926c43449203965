import { Model } from '@/lib/framework';

/** `id` and `name` of what people want to be reminded of. */
export class ReminderType extends Model {}
