import { DAY, isoDay } from '../../clock.ts';
import {
  answer,
  type Call,
  field,
  found,
  own,
  refuse,
  refuseAny,
  type SignedInCall,
  signedInRoutes,
} from '../../http.ts';
import { newId } from '../../records.ts';
import { picture, receivePicture } from '../../uploads/index.ts';
import { petRecord } from '../pets/routes.ts';
import { benefits } from './benefits.ts';
import { type Claim, denied } from './state.ts';

/** The wellness plan: its setup, its benefits, and claims. */
export const signedIn = signedInRoutes();

const maxReceipts = 3;
const dollars = (amount: number) =>
  amount.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

const planOf = (c: SignedInCall) => c.var.world.wellness.planOf(c.var.account.id);

signedIn.get('/api/wellness/onboarding/petcount', (c) => answer(c, { petCount: planOf(c).petCount }));

signedIn.post('/api/bankaccount', (c) => {
  const [routing_number, account_number] = [field(c, 'routing_number'), field(c, 'account_number')];
  refuseAny({
    routing_number: !isRoutingNumber(routing_number) && 'No bank has this routing number.',
    account_number: !/^\d{1,17}$/.test(account_number) && 'Please check the account number.',
  });
  const { id } = c.var.world.wellness.bankAccounts.add({
    id: newId(),
    owner: c.var.account.id,
    routing_number,
    account_number,
  });
  return answer(c, { id });
});

/** Whether this is a valid routing number of a US bank: nine digits, of which the last is a check digit. */
const isRoutingNumber = (text: string): boolean =>
  /^\d{9}$/.test(text) &&
  [...text].reduce((sum, digit, index) => sum + Number(digit) * [3, 7, 1][index % 3]!, 0) % 10 === 0;

signedIn.post('/api/wellness/plan/setup', (c) => {
  const { account, call, world } = c.var;
  const plan = planOf(c);
  const pets = (call.body.pets as number[] | undefined) ?? [];
  const isTheirs = (id: number) => world.pets.find(id)?.owner === account.id;
  if (pets.length !== plan.petCount || !pets.every(isTheirs))
    refuse(400, `Please choose the ${plan.petCount} pets that your plan covers.`);
  const bankAccount = world.wellness.bankAccounts.find(call.body.bank_account);
  if (Number(call.body.reimbursement_type) === 1 && bankAccount?.owner !== account.id)
    refuse(400, 'Please enter your bank account again.');
  const address = found(world.addresses.find(call.body.check_delivery_address));
  Object.assign(plan, { pets, bankAccount: bankAccount ?? null, address });
  account.wellness_setup_complete = true;
  return answer(c, { plan_id: plan.id });
});

signedIn.get('/api/wellness/reimbursement-method', (c) => {
  const { bankAccount, address } = planOf(c);
  return answer(c, {
    reimbursement_type: bankAccount ? 1 : 0,
    bank_account: bankAccount,
    check_delivery_address: address,
  });
});

/** Returns the first and the last day of the year in which the plan pays. Half of this year is already over. */
function coveragePeriod({ var: { world } }: Call) {
  const start = world.clock.ago(182 * DAY);
  return { start_date: isoDay(start), end_date: isoDay(start + 364 * DAY) };
}

signedIn.get('/api/wellness/pets', (c) => {
  const { pets, wellness } = c.var.world;
  const services = (pet: number) =>
    benefits.map((benefit) => {
      const { related, quantity, available } = wellness.left(pet, benefit);
      return {
        id: benefit.id,
        service_description: benefit.service,
        reimbursement_available: dollars(available),
        remaining_quantity: quantity,
        related_claims: related.map(({ id }) => ({ id })),
      };
    });
  const covered = planOf(c).pets.flatMap((id) => pets.find(id) ?? []);
  return answer(
    c,
    covered.map((pet) => ({
      ...petRecord(c, pet),
      plan: { coverage_period: coveragePeriod(c), services: services(pet.id) },
    })),
  );
});

signedIn.get('/api/wellness/claims', (c) => {
  const claims = c.var.world.wellness.claimsOf(c.var.account.id);
  const [page, limit] = [Number(c.req.query('page') ?? 1), Number(c.req.query('limit') ?? 10)];
  const records = claims.slice((page - 1) * limit, page * limit).map((claim) => claimRecord(c, claim));
  return answer(c, records, { paginator: { total_items: claims.length, page_items: limit } });
});

signedIn.get('/api/wellness/claim/:id', (c) =>
  answer(c, claimRecord(c, own(c, c.var.world.wellness.claims))),
);

function claimRecord(c: Call, { services, receipts, pet, ...claim }: Claim) {
  return {
    ...claim,
    pet: petRecord(c, found(c.var.world.pets.find(pet))),
    plan_claim_images: receipts.map((receipt) => ({ paths: picture(c, receipt) })),
    claimed_plan_services: services.map(({ benefit, cost }) => ({ plan_service: benefit, cost })),
    reimbursement_total: claim.status === denied ? 0 : services.reduce((sum, { cost }) => sum + cost, 0),
  };
}

signedIn.post('/api/wellness/planclaim', (c) => {
  const { account, call, world } = c.var;
  const { year, month, day } = call.body.service_date as Record<string, number>;
  const service_date = isoDay(Date.UTC(year!, month! - 1, day));
  const { start_date, end_date } = coveragePeriod(c);
  const claimed = call.body.claimed_plan_services as { plan_service: number; cost: string }[];
  const isCovered = planOf(c).pets.includes(Number(call.body.pet));
  if (!isCovered) refuse(400, 'Your plan does not cover this pet.');
  refuseAny({
    service_date:
      (service_date < start_date || service_date > end_date) && 'This value is outside your coverage.',
    claimed_plan_services:
      (!claimed.length || claimed.some(({ cost }) => !(Number(cost) > 0))) &&
      'Please enter what you paid as a number.',
  });
  const claim = world.wellness.claims.add({
    id: newId(),
    owner: account.id,
    pet: Number(call.body.pet),
    status: 0,
    created_at: world.clock.dayIn(0),
    service_date,
    description: field(c, 'description'),
    services: claimed.map(({ plan_service, cost }) => ({
      benefit: found(benefits.find(({ id }) => id === Number(plan_service))),
      cost: Number(cost),
    })),
    receipts: [],
  });
  return answer(c, { id: claim.id });
});

/** Browsers send the photo in the field "file", the phone app in the field "image". */
signedIn.post('/api/wellness/planclaim/:id/images', (c) => {
  const { receipts } = own(c, c.var.world.wellness.claims);
  if (receipts.length >= maxReceipts) refuse(400, `A claim has up to ${maxReceipts} photos.`);
  receipts.push(receivePicture(c, 'image' in c.var.call.body ? 'image' : 'file'));
  return answer(c, {});
});
