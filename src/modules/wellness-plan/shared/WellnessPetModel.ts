import { stringToDate } from '@/lib/dates';
import { ApiModel } from '@/lib/framework';
import { type ImageRecord, ImgCacheManager } from '@/util/ImgCacheManager';

/** One service that the plan pays for. */
export interface Benefit {
  id: number;
  service_description: string;
  /** Dollars with cents and commas; "0.00" once it is used up. */
  reimbursement_available: string;
  /** Uses left; null when only the amount limits it. */
  remaining_quantity: number | null;
  related_claims: { id: number }[];
}

interface WellnessPet {
  id: number;
  name: string;
  avatar_image: ImageRecord | null;
  plan: { coverage_period: { start_date: string; end_date: string }; services: Benefit[] };
  /** The first and the last covered day; a text that names no day stays one. */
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

/** Whether a benefit pays nothing more this year. */
export const isUsedUp = ({ reimbursement_available }: Benefit): boolean => reimbursement_available === '0.00';

/** "2x ", or nothing where uses don't count. */
export const countPrefix = (quantity: number | null): string => (quantity ? `${quantity}x\u00a0` : '');
