import { api } from '@/lib/api';
import { ApiModel } from '@/lib/framework';

export const REIMBURSEMENT_TYPE = { MAIL_CHECK: 0, BANK_ACCOUNT: 1 };

/** The way in which the member gets the money: by check or into a bank account. */
export class WellnessReimbursementModel extends ApiModel {
  override url = (): string => api`/api/wellness/reimbursement-method.json`;
}
