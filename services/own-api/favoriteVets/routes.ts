import { answer, field, named, refuse, refuseAny, signedInRoutes } from '../../http.ts';
import type { Vet } from './state.ts';

/** The vets of a practice, and the favorite vets of an owner. */
export const signedIn = signedInRoutes();

const favorite = ({ practice, ...vet }: Vet) => ({ expert_golden_record: vet, practice });

signedIn.get('/api/practices/:id/expertgoldenrecord', (c) => {
  const { id } = named(c, c.var.world.practices);
  return answer(
    c,
    c.var.world.vets.ofPractice(id).map(({ practice: _, ...vet }) => vet),
  );
});

signedIn.post('/api/practices/expertgoldenrecord', (c) => {
  const [first_name, last_name, phone_number, fax_phone_number, clinic_name] = [
    'first_name',
    'last_name',
    'phone_number',
    'fax_phone_number',
    'clinic_name',
  ].map((name) => field(c, name).trim()) as [string, string, string, string, string];
  refuseAny({
    first_name: !first_name && 'Please enter the first name.',
    last_name: !last_name && 'Please enter the last name.',
    phone_number: !phone_number && 'Please enter the phone number.',
    clinic_name: !clinic_name && 'Please enter the name of the clinic.',
  });
  const vet = { first_name, last_name, phone_number, fax_phone_number, clinic_name };
  return answer(c, c.var.world.vets.add(vet));
});

signedIn.get('/api/user/expertsgoldenrecord/favorite', (c) =>
  answer(c, c.var.world.vets.favoritesOf(c.var.account.id).map(favorite)),
);

signedIn.post('/api/user/expertsgoldenrecord/favorite', (c) => {
  const { vets } = c.var.world;
  const vet = vets.find(field(c, 'expert_golden_record')) ?? refuse(400, 'We don’t know this vet.');
  vets.like(c.var.account.id, vet);
  return answer(c, favorite(vet));
});
