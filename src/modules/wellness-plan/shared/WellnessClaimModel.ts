import { api } from '@/lib/api';
import { getMonth, ordinalSuffixOf, stringToDate } from '@/lib/dates';
import { ApiModel } from '@/lib/framework';
import { type ImageRecord, ImgCacheManager } from '@/util/ImgCacheManager';

interface Status {
  text: string;
  /** The CSS classes of the status badge. */
  class: string;
}

const statuses: Record<number, Status> = {
  0: { text: 'Processing', class: 'processing' },
  1: { text: 'Approved', class: 'approved badge--good' },
  2: { text: 'Denied', class: 'denied badge--bad' },
  3: { text: 'Pending', class: 'pending badge--warm' },
};

interface WellnessClaim {
  id: number | string;
  status: number;
  created_at: string;
  pet: { name: string };
  plan_claim_images: { paths: ImageRecord }[];
  claimed_plan_services: { plan_service: { service: string }; cost: number }[];
  reimbursement_total: number;
}

/** A member's request to be paid back for a visit to the vet. */
export class WellnessClaimModel extends ApiModel<Partial<WellnessClaim>> {
  override url = (): string => api`/api/wellness/claim/${this.id}.json`;

  /** Returns undefined for a status that this version of the app doesn't know. */
  getStatus(): Status | undefined {
    return statuses[this.get('status')!];
  }

  /** Returns the addresses of the pictures of all receipts. */
  getAvatar(): string[] {
    return (this.get('plan_claim_images') ?? []).map(
      ({ paths }) => ImgCacheManager.getAvatar({ image: paths })!,
    );
  }

  /** Returns the date in the form "Mar 1st, 2019". */
  getFormatedCreateDate(): string {
    const date = stringToDate(this.get('created_at') ?? '');
    if (typeof date === 'string') return 'No date available';
    return `${getMonth(date.getMonth())!.slice(0, 3)} ${ordinalSuffixOf(date.getDate())}, ${date.getFullYear()}`;
  }

  override for_template() {
    return {
      ...super.for_template(),
      status: this.getStatus(),
      pictures: this.getAvatar(),
      date: this.getFormatedCreateDate(),
    };
  }
}
