import type { Attributes } from '@/lib/framework';
import type { Address } from '@/shared/models/AddressModel';

/** The last part of a step's address. */
export const STEPS = {
  PET_SELECTOR: 0,
  PET_NAME: 1,
  PET_TYPE: 2,
  PET_AGE: 3,
  NEUTERED: 4,
  BREED_WEIGHT: 5,
  PET_GENDER: 6,
  REIMBURSEMENT_METHOD: 7,
  HOME_ADDRESS: 8,
  REVIEW_SETUP: 9,
  EDIT_PET: 11,
};

const PET_TYPE_ID: Record<string, number> = { cat: 1, dog: 2, other: 6 };
const NOT_SURE = -1;

/** The setup of a plan on its way; session storage holds it, so it ends with the account. */
interface SetupRecord {
  selectedPets?: Attributes[];
  /** The pet that is described, or changed. */
  currentPet?: Attributes;
  petCount?: number;
  maxPetCount?: number;
  /** The review has been reached: steps lead back there. */
  isEditing?: boolean;
  /** 1 for the bank account with the number `bank_account`, 0 for a check. */
  reimbursement_type?: 0 | 1;
  bank_account?: number;
  /** The end of the bank's account number, which itself isn't kept. */
  accountEnding?: string;
  currentAddress?: Address;
  check_delivery_address?: number;
  planId?: number | string;
}

const key = 'wellnessOnboardingData';

export const OnboardingQuestionnaireModel = {
  read: (): SetupRecord => JSON.parse(sessionStorage.getItem(key) ?? '{}'),

  change(fields: SetupRecord): void {
    sessionStorage.setItem(key, JSON.stringify({ ...OnboardingQuestionnaireModel.read(), ...fields }));
  },

  /** Whether the steps before were answered; someone who opens another tab begins anew. */
  isReadyFor(step: number): boolean {
    const { currentPet, selectedPets } = OnboardingQuestionnaireModel.read();
    if (step <= STEPS.PET_NAME) return true;
    return step <= STEPS.PET_GENDER || step === STEPS.EDIT_PET ? !!currentPet : !!selectedPets?.length;
  },

  /** Whom a step is about: the pet that is described by its name, one that is changed by its number. */
  petOf(step: number): string | number | undefined {
    const { currentPet } = OnboardingQuestionnaireModel.read();
    if (step === STEPS.EDIT_PET) return currentPet?.id;
    return step <= STEPS.PET_GENDER ? currentPet?.name : undefined;
  },

  /** The current pet with what a step asked. */
  describe: (step: number, answer: Attributes): Attributes =>
    described(OnboardingQuestionnaireModel.read().currentPet ?? {}, step, answer),

  /** Puts a changed pet into its place among the covered ones. */
  updateSelectedPet(pet: Attributes): void {
    const { selectedPets = [] } = OnboardingQuestionnaireModel.read();
    const change = (other: Attributes) => (other.id === pet.id ? pet : other);
    OnboardingQuestionnaireModel.change({ selectedPets: selectedPets.map(change) });
  },

  /** What the service needs to start the plan. */
  getSetupData() {
    const {
      bank_account,
      check_delivery_address,
      reimbursement_type,
      selectedPets = [],
    } = OnboardingQuestionnaireModel.read();
    const pets = selectedPets.map(({ id }) => id);
    return { bank_account, check_delivery_address, pets, reimbursement_type };
  },
};

/** Records hold a breed or type as a record, forms as its number. */
export const idOf = (value: Attributes | number | undefined) =>
  typeof value === 'object' ? value?.id : value;

function described(pet: Attributes, step: number, answer: Attributes): Attributes {
  switch (step) {
    case STEPS.PET_NAME:
      return { ...pet, name: answer.value };
    case STEPS.PET_TYPE:
      return { ...pet, pet_type: PET_TYPE_ID[answer.value] };
    case STEPS.PET_AGE:
      return { ...pet, birthday: birthdayOf(pet, answer) };
    case STEPS.NEUTERED:
      return { ...pet, neutered: answer.value === NOT_SURE ? undefined : answer.value };
    case STEPS.BREED_WEIGHT:
      return { ...pet, breed: answer.breedId, weight: answer.weight };
    case STEPS.PET_GENDER:
      return { ...pet, gender: answer.value };
    default: {
      const { month, year, neutered, ...fields } = answer;
      const isKnown = neutered != null && Number(neutered) !== NOT_SURE;
      return {
        ...pet,
        ...fields,
        birthday: birthdayOf(pet, answer),
        ...(isKnown && { neutered }),
      };
    }
  }
}

/** The first of the month, or the very day that is known of it. The month counts from 0. */
function birthdayOf({ birthday }: Attributes, { month, year }: Attributes): string {
  const start = `${year}-${String(Number(month) + 1).padStart(2, '0')}`;
  return birthday?.startsWith(start) ? birthday : `${start}-01`;
}
