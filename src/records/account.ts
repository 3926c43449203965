/** The data of an account, as Brindlo's own API returns it to the person who is signed in to this account. */
export interface AccountRecord {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  phone_number: string;
  country: string;
  zip_code: string;
  practice: { id: number; name: string } | null;
  has_covenda_insurance: boolean;
  has_hollenby_insurance: boolean;
  has_membership: boolean;
  has_wellness_plan: boolean;
  wellness_setup_complete: boolean;
}
