import { Model } from '@/lib/framework';

/** A saved payment card. Payment requests send its `id` as `wallet_card_id`. */
export class Card extends Model<{
  id: number;
  /** The name that the owner gave the card. May be empty. */
  nickname: string;
  card_name: string;
  lastfour: string;
  is_default: boolean;
  /** True when this card pays for the owner's membership in the stores' paid program. */
  is_membership_card: boolean;
}> {}
