import { Model } from '@/lib/framework';

/** A saved card of the wallet; its `id` pays as `wallet_card_id`. */
export class Card extends Model<{
  id: number;
  /** May be empty. */
  nickname: string;
  card_name: string;
  lastfour: string;
  is_default: boolean;
  /** It pays the in-store membership. */
  is_membership_card: boolean;
}> {}
