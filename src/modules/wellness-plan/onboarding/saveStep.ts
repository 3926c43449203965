import _ from 'underscore';
import { api, send } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { turns } from '@/lib/inTurn';
import { AddressModel } from '@/shared/models/AddressModel';
import { PetModel } from '@/shared/models/PetModel';
import { UserManager } from '@/util/UserManager';
import { idOf, STEPS, OnboardingQuestionnaireModel as setup } from './models/OnboardingQuestionnaireModel';

/** The step that follows. "anotherPet" means that the plan covers more pets than the member has created. */
export type NextStep = number | 'anotherPet' | 'finished';

const orReview = (next: number): number => (setup.read().isEditing ? STEPS.REVIEW_SETUP : next);

const saves: Record<number, (answer: Attributes) => NextStep | Promise<NextStep>> = {
  [STEPS.PET_SELECTOR]({ selectedPets }) {
    setup.change({ selectedPets });
    return orReview(STEPS.REIMBURSEMENT_METHOD);
  },

  [STEPS.PET_GENDER]: (answer) => savePet(setup.describe(STEPS.PET_GENDER, answer)),

  [STEPS.EDIT_PET]: (answer) => savePet(setup.describe(STEPS.EDIT_PET, answer)),

  /** Sends the bank account to the service. The app stores only its id and last four digits. */
  async [STEPS.REIMBURSEMENT_METHOD]({ method, ...account }) {
    if (method === 'mail') {
      setup.change({ reimbursement_type: 0, bank_account: undefined, accountEnding: undefined });
    } else {
      const { data } = await send(api`/api/bankaccount.json`, account, { json: true });
      const accountEnding = account.account_number.slice(-4);
      setup.change({ reimbursement_type: 1, bank_account: data.id, accountEnding });
    }
    return orReview(STEPS.HOME_ADDRESS);
  },

  async [STEPS.HOME_ADDRESS](currentAddress) {
    const address = new AddressModel(currentAddress);
    await address.save();
    setup.change({ currentAddress, check_delivery_address: address.id as number });
    return STEPS.REVIEW_SETUP;
  },

  async [STEPS.REVIEW_SETUP](confirmed): Promise<NextStep> {
    const { data } = await send(api`/api/wellness/plan/setup.json`, confirmed, { json: true });
    setup.change({ planId: data.plan_id });
    return 'finished';
  },
};

const inTurn = turns();

/**
 * Saves the answer of a step and returns the next step. Steps without an entry in `saves` only add to the current pet.
 * `isNewPet` begins another pet. If the previous pet is still being saved, this waits, so that the two aren't mixed up.
 */
export function saveStep(step: number, answer: Attributes, isNewPet = false): Promise<NextStep> {
  const run = async () => {
    if (isNewPet) setup.change({ currentPet: undefined });
    const save = saves[step];
    if (save) return save(answer);
    setup.change({ currentPet: setup.describe(step, answer) });
    return step + 1;
  };
  // An edited pet doesn't wait: the member could open another one in the meantime, which would then get its data.
  return [STEPS.PET_SELECTOR, STEPS.EDIT_PET].includes(step) ? run() : inTurn(run);
}

async function savePet(pet: Attributes): Promise<NextStep> {
  const { petCount = 0, maxPetCount = 0, isEditing } = setup.read();
  const form = { ...pet, pet_type: idOf(pet.pet_type), breed: idOf(pet.breed) };
  // Leaves out unknown values, and objects that the service has added to the pet, such as its picture.
  const fields = _.pick(form, (value) => ['string', 'number'].includes(typeof value));
  const { data } = await new PetModel({ id: pet.id }).save(fields);
  UserManager.reloadUser();
  const count = pet.id ? petCount : petCount + 1;
  setup.change({ petCount: count });
  // Stores the id of the new pet, so that going back to this step changes the same pet. The member may have begun to edit
  // another pet in the meantime.
  if (setup.read().currentPet?.id === pet.id) setup.change({ currentPet: data });
  setup.updateSelectedPet(data);
  if (count < maxPetCount) return 'anotherPet';
  return isEditing ? STEPS.REVIEW_SETUP : STEPS.PET_SELECTOR;
}
