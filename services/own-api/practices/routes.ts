import {
  answer,
  answerPage,
  type Call,
  caller,
  field,
  isEmail,
  isZipCode,
  named,
  refuseAny,
  routes,
  signedInRoutes,
} from '../../http.ts';
import { picture } from '../../uploads/index.ts';
import type { Practice } from './state.ts';

export const open = routes();
export const signedIn = signedInRoutes();

const listed = (c: Call, { id, name, address, picture: sign }: Practice) => ({
  id,
  name,
  address,
  avatar_image: picture(c, sign),
});

open.get('/api/practices', (c) =>
  answer(
    c,
    c.var.world.practices.list.map((practice) => listed(c, practice)),
  ),
);

open.get('/api/practices/search', (c) => {
  const { zip_code = '', radius = '30' } = c.req.query();
  return answerPage(
    c,
    c.var.world.practices
      .near(zip_code, Number(radius))
      .map((practice) => ({ ...listed(c, practice), distance: practice.distance })),
  );
});

open.get('/api/practices/:id', (c) => {
  const practice = named(c, c.var.world.practices);
  const { vets: _vets, picture: _sign, ...data } = practice;
  return answer(c, {
    ...data,
    ...listed(c, practice),
    human_country: 'United States',
    my_practice: caller(c)?.practice?.id === practice.id,
    experts: experts(c, practice),
  });
});

signedIn.get('/api/practices/:id/experts', (c) => answer(c, experts(c, named(c, c.var.world.practices))));

signedIn.get('/api/users/me/practices/match', (c) =>
  answer(
    c,
    c.var.world.practices.matching(c.var.account).map((practice) => listed(c, practice)),
  ),
);

signedIn.get('/api/users/me/practices/:id/join', (c) => {
  const { id, name } = named(c, c.var.world.practices);
  c.var.account.practice = { id, name };
  return answer(c, {});
});

open.get('/api/vetspractices/search', (c) =>
  answer(c, c.var.world.practices.search(c.req.query('query') ?? '').map(vetPracticeRecord)),
);

signedIn.put('/api/vetspractices/:id/:change{connect|disconnect}', (c) => {
  const practice = named(c, c.var.world.practices);
  const profile = c.var.world.profiles.of(c.var.account.id);
  const others = profile.vets_practices.filter((one) => (one as Practice).id !== practice.id);
  const connects = c.req.param('change') === 'connect';
  profile.vets_practices = connects ? [...others, vetPracticeRecord(practice)] : others;
  const message = connects
    ? `We asked ${practice.name} to link your account.`
    : `Your account is no longer linked to ${practice.name}.`;
  return c.json({ meta: { code: 200, message } });
});

open.post('/api/practices/invite', (c) => {
  const email = field(c, 'email').trim();
  const zipCode = field(c, 'zipCode').trim();
  refuseAny({
    name: !field(c, 'name').trim() && "Please enter your vet's name.",
    email: !isEmail(email) && 'Please enter a valid email address.',
    zipCode: zipCode && !isZipCode(zipCode) && 'Please enter a valid zip code.',
  });
  return answer(c, {});
});

/** Returns a practice for the vet search and for the owner's profile. `contact_name` is its first vet. */
function vetPracticeRecord({ id, name, street, city, state, zip_code, latitude, longitude, vets }: Practice) {
  const contact_name = vets[0]?.slice(1).join(' ') ?? '';
  return {
    id,
    company_name: name,
    contact_name,
    address: street,
    city,
    state,
    zip_code,
    latitude: String(latitude),
    longitude: String(longitude),
  };
}

/** Returns the vets of a practice who answer questions and consultations on Brindlo. */
function experts(c: Call, practice: Practice) {
  const { accounts, profiles } = c.var.world;
  return accounts.list
    .filter((account) => account.kind === 'stylers' && account.practice?.id === practice.id)
    .map(({ id, first_name, last_name }) => {
      const { picture: kept, expert } = profiles.of(id);
      const { new_thread_price, stats } = expert;
      const user = { id, first_name, last_name, avatar_image: kept && picture(c, kept) };
      return { id, user, status: 1, new_thread_price, ...stats };
    });
}
