import { answer, type Call, field, refuseAny, routes, signedInRoutes } from '../../http.ts';
import { conditions } from '../../library/conditions/index.ts';
import { medications } from '../../library/medications/index.ts';
import { newId } from '../../records.ts';

/** The conditions, allergies and medications that forms suggest, and the entries that owners add themselves. */
export const open = routes();
export const signedIn = signedInRoutes();

const allergies = [
  'Beef',
  'Chicken',
  'Dairy',
  'Dust mites',
  'Egg',
  'Flea bites',
  'Grain',
  'Penicillin',
  'Soy',
];

const listed = (firstId: number, names: string[]) =>
  [...new Set(names)].sort().map((name, index) => ({ id: firstId + index, name }));

const namesOf = (records: { name: string }[]) => records.map(({ name }) => name);

open.get('/api/petcondition/list', (c) => answer(c, listed(100, namesOf(conditions))));
open.get('/api/petallergy/list', (c) => answer(c, listed(300, allergies)));
open.get('/api/medication/list', (c) => answer(c, listed(500, namesOf(medications))));

function keepTyped(c: Call) {
  const name = field(c, 'name').trim();
  refuseAny({ name: !name && 'Please enter a name.' });
  return answer(c, { id: newId(), name, dirty: true });
}

for (const path of ['petconditionchooselist', 'allergy', 'medicationchooselist'])
  signedIn.post(`/api/${path}`, keepTyped);
