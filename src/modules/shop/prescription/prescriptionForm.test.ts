import { expect, test } from 'vitest';
import { getPetForm, getVetForm } from './prescriptionForm';

const biscuit = {
  id: 301,
  name: 'Biscuit',
  gender: 0,
  weight: 12.5,
  birthday: '2015-04-27',
  pet_type: { id: 2, name: 'Dog' },
  breed: { id: 12, name: 'Beagle', pgr_name: 'BEAGLE' },
};

test('the data of a pet is converted to the fields of the pharmacy', () => {
  expect(getPetForm(biscuit)).toEqual({
    rxmedicinepetid: 301,
    rxmedicinepetname: 'Biscuit',
    rxmedicinepetgender: 'Male',
    rxmedicinepetweight: 13,
    rxmedicinepetdateofbirth: '04/27/2015',
    rxmedicinepettype: 'Dog',
    rxmedicinepetbreed_dog: 'BEAGLE',
    rxmedicinepetallergic: 'No',
    rxmedicinepetmedicalconditions: 'No',
    rxmedicinepetmedications: 'No',
  });
});

test.each([
  [{ gender: 1 }, { rxmedicinepetgender: 'Female' }],
  [{ gender: null }, { rxmedicinepetgender: 'Male' }],
  [{ gender: undefined }, { rxmedicinepetgender: 'Female' }],
  [{ weight: null }, { rxmedicinepetweight: 0 }],
  [{ weight: undefined }, { rxmedicinepetweight: null }],
  [{ birthday: '' }, { rxmedicinepetdateofbirth: null }],
  [{ birthday: '2015-04' }, { rxmedicinepetdateofbirth: null }],
  [{ pet_type: { name: 'Small Animal' }, breed: null }, { rxmedicinepetbreed_smallanimal: '' }],
])('a pet with %o is converted to the fields of the pharmacy', (change, answers) => {
  expect(JSON.parse(JSON.stringify(getPetForm({ ...biscuit, ...change })))).toMatchObject(answers);
});

test('each selected medical entry gets its own field, and all typed entries share one', () => {
  const answers = getPetForm({
    ...biscuit,
    allergies: [
      { id: 9, name: 'grass pollen', dirty: true },
      { id: 1, name: 'Chicken®' },
    ],
    pet_conditions: [
      { id: 7, name: 'Limps', dirty: true },
      { id: 8, name: 'Sneezes', dirty: true },
    ],
  });
  expect(answers).toMatchObject({
    rxmedicinepetallergic: 'Yes',
    rxmedicinepetallergic_dropdown1: 'CHICKEN',
    rxmedicinepetallergic_dropdown2: 'OTHER',
    rxmedicinepetallergic_other: 'GRASS POLLEN',
    rxmedicinepetmedicalconditions_dropdown1: 'OTHER',
    rxmedicinepetmedicalconditions_other: 'LIMPS, SNEEZES',
  });
  expect(answers).not.toHaveProperty('rxmedicinepetmedications_other');
});

test('the pharmacy gets the fax number of a vet only if the vet has one', () => {
  const ann = { id: 5, first_name: 'Ann', last_name: 'Lee', phone_number: '555', practice: null };
  expect(getVetForm({ ...ann, fax_phone_number: '' })).toEqual({
    vet_id: 5,
    rxmedicinevetname: 'Lee, Ann',
    rxmedicinevetphno: '555',
    rxmedicinevetcliname: null,
    rxmedicinercvprescrition: 'Contact my vet',
  });
  const withFax = { ...ann, fax_phone_number: '556', practice: { id: 7, name: 'Oak Clinic' } };
  expect(getVetForm(withFax)).toMatchObject({ rxmedicinevetfxno: '556', rxmedicinevetcliname: 'Oak Clinic' });
});
