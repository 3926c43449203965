import { beforeEach, expect, test } from 'vitest';
import { STEPS, OnboardingQuestionnaireModel as setup } from './OnboardingQuestionnaireModel';

beforeEach(() => sessionStorage.clear());

const pet = () => setup.read().currentPet;
const describePet = (step: number, answer: object) =>
  setup.change({ currentPet: setup.describe(step, answer) });

test('each step adds its answer to the current pet', () => {
  describePet(STEPS.PET_NAME, { value: 'Juno' });
  describePet(STEPS.PET_TYPE, { value: 'other' });
  describePet(STEPS.PET_AGE, { month: '11', year: '2020' });
  describePet(STEPS.NEUTERED, { value: -1 });
  describePet(STEPS.BREED_WEIGHT, { breedId: 12, weight: '24' });
  describePet(STEPS.PET_GENDER, { value: 0 });
  expect(pet()).toEqual({
    name: 'Juno',
    pet_type: 6,
    birthday: '2020-12-01',
    breed: 12,
    weight: '24',
    gender: 0,
  });
});

test.each([
  [
    { month: '4', year: '2019', neutered: '-1' },
    { birthday: '2019-05-31', neutered: 1 },
  ],
  [
    { month: '5', year: '2019', neutered: '0' },
    { birthday: '2019-06-01', neutered: '0' },
  ],
  [
    { month: '4', year: '2018', neutered: null },
    { birthday: '2018-05-01', neutered: 1 },
  ],
])('a neutered pet born on 2019-05-31, edited with %j, becomes %j', (answer, expected) => {
  setup.change({ currentPet: { id: 3, birthday: '2019-05-31', neutered: 1, bio: 'Good' } });
  describePet(STEPS.EDIT_PET, { name: 'Juno', ...answer });
  expect(pet()).toEqual({ id: 3, name: 'Juno', bio: 'Good', ...expected });
});

test('the setup data for a check has no bank account, and lists the ids of the chosen pets', () => {
  setup.change({ selectedPets: [{ id: 2 }, { id: 1 }], reimbursement_type: 1, bank_account: 7 });
  setup.change({ reimbursement_type: 0, bank_account: undefined, check_delivery_address: 9 });
  const body = JSON.parse(JSON.stringify(setup.getSetupData()));
  expect(body).toEqual({ pets: [2, 1], reimbursement_type: 0, check_delivery_address: 9 });
});

test('a step is open when the steps before it have been answered', () => {
  const open = () => Object.values(STEPS).filter((step) => setup.isReadyFor(step));
  expect(open()).toEqual([0, 1]);
  describePet(STEPS.PET_NAME, { value: 'Juno' });
  expect(open()).toEqual([0, 1, 2, 3, 4, 5, 6, 11]);
  setup.change({ selectedPets: [{ id: 7 }] });
  expect(open()).toEqual(Object.values(STEPS));
});
