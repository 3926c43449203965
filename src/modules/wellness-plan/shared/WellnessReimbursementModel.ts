import { api } from '@/lib/api';
import { ApiModel } from '@/lib/framework';

export const REIMBURSEMENT_TYPE = { MAIL_CHECK: 0, BANK_ACCOUNT: 1 };

/** How the member gets the money. */
export class WellnessReimbursementModel extends ApiModel {
  override url = (): string => api`/api/wellness/reimbursement-method.json`;
}
