import { stringToDate } from '@/lib/dates';
import { ApiModel } from '@/lib/framework';
import { type ImageRecord, ImgCacheManager } from '@/util/ImgCacheManager';

/** A service that the plan pays for. */
export interface Benefit {
  id: number;
  service_description: string;
  /** The amount in dollars, such as "1,200.00". "0.00" when the benefit is used up. */
  reimbursement_available: string;
  /** The number of uses left; null when only the amount is limited. */
  remaining_quantity: number | null;
  related_claims: { id: number }[];
}

interface WellnessPet {
  id: number;
  name: string;
  avatar_image: ImageRecord | null;
  plan: { coverage_period: { start_date: string; end_date: string }; services: Benefit[] };
  /** The first and last covered day. A text that isn't a date stays a text. */
  start_date: Date | string;
  end_date: Date | string;
}

/** A pet that the plan covers. */
export class WellnessPetModel extends ApiModel<WellnessPet> {
  override parse(record: WellnessPet): WellnessPet {
    const { start_date, end_date } = record.plan.coverage_period;
    return { ...record, start_date: stringToDate(start_date), end_date: stringToDate(end_date) };
  }

  override for_template() {
    return { ...super.for_template(), getAvatar: ImgCacheManager.getAvatar };
  }
}

/** Whether the plan pays nothing more for this benefit in the current period. */
export const isUsedUp = ({ reimbursement_available }: Benefit): boolean => reimbursement_available === '0.00';

/** Returns a prefix such as "2x ", or "" when the number of uses isn't limited. */
export const countPrefix = (quantity: number | null): string => (quantity ? `${quantity}x\u00a0` : '');
