import type { Attributes } from '@/lib/framework';
import type { Address } from '@/shared/models/AddressModel';

/** The steps of the setup. Each number is the last part of the step's address. */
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

/** The answers given so far in the setup of a plan. They are in session storage, which a sign-out empties. */
interface SetupRecord {
  selectedPets?: Attributes[];
  /** The pet that is being created or edited. */
  currentPet?: Attributes;
  petCount?: number;
  maxPetCount?: number;
  /** True when the member has come from the review to change an answer: the next page is then the review again. */
  isEditing?: boolean;
  /** 1 for payment into the bank account `bank_account`, 0 for a check. */
  reimbursement_type?: 0 | 1;
  bank_account?: number;
  /** The last four digits of the bank account's number. The full number isn't stored. */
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

  /** Whether the steps before this one have been answered. In a new tab they haven't, so the setup starts again there. */
  isReadyFor(step: number): boolean {
    const { currentPet, selectedPets } = OnboardingQuestionnaireModel.read();
    if (step <= STEPS.PET_NAME) return true;
    return step <= STEPS.PET_GENDER || step === STEPS.EDIT_PET ? !!currentPet : !!selectedPets?.length;
  },

  /** Returns the pet that a step is about: the id of a pet that is edited, or the name of a new one. */
  petOf(step: number): string | number | undefined {
    const { currentPet } = OnboardingQuestionnaireModel.read();
    if (step === STEPS.EDIT_PET) return currentPet?.id;
    return step <= STEPS.PET_GENDER ? currentPet?.name : undefined;
  },

  /** Returns the current pet with the answer of a step added. */
  describe: (step: number, answer: Attributes): Attributes =>
    described(OnboardingQuestionnaireModel.read().currentPet ?? {}, step, answer),

  /** Replaces the pet with the same id among the covered pets. */
  updateSelectedPet(pet: Attributes): void {
    const { selectedPets = [] } = OnboardingQuestionnaireModel.read();
    const change = (other: Attributes) => (other.id === pet.id ? pet : other);
    OnboardingQuestionnaireModel.change({ selectedPets: selectedPets.map(change) });
  },

  /** Returns the data with which the service starts the plan. */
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

/** Returns the id of a breed or type, which pet records hold as an object and forms as a number. */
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

/**
 * Returns the first day of the chosen month (counted from 0), or the pet's exact birthday if that is in the same month.
 */
function birthdayOf({ birthday }: Attributes, { month, year }: Attributes): string {
  const start = `${year}-${String(Number(month) + 1).padStart(2, '0')}`;
  return birthday?.startsWith(start) ? birthday : `${start}-01`;
}
