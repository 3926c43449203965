import { countries, states } from '../../../src/shared/data/countries.ts';
import {
  answer,
  field,
  isZipCode,
  own,
  refuse,
  refuseAny,
  routes,
  type SignedInCall,
  signedInRoutes,
} from '../../http.ts';
import { newId } from '../../records.ts';
import type { Address } from './state.ts';

/** Reads an address from the request, and refuses the request when a required field is missing. */
function readAddress(c: SignedInCall): Omit<Address, 'id' | 'owner'> {
  const text = (name: string) => field(c, name).trim();
  const country = text('country') || 'US';
  const zip_code = text('zipcode') || text('zip_code');
  const state_province_region = text('state_province_region');
  refuseAny({
    firstName: !text('first_name') && 'Please enter the first name.',
    lastName: !text('last_name') && 'Please enter the last name.',
    streetAddress: !text('street_address') && 'Please enter the street.',
    city: !text('city') && 'Please enter the city.',
    [country === 'US' ? 'state' : 'stateProvinceRegion']: !state_province_region && 'Please enter the state.',
    zipCode: !(country === 'US' ? isZipCode(zip_code) : zip_code) && 'Please enter a valid zip code.',
  });
  return {
    first_name: text('first_name'),
    last_name: text('last_name'),
    street_address: text('street_address'),
    street_address_cont: text('street_address_cont'),
    city: text('city'),
    state_province_region,
    zip_code,
    country,
    phone_number: text('phone_number'),
    default_address_shipping: c.var.call.body.default_address_shipping === true,
    default_address_billing: c.var.call.body.default_address_billing === true,
  };
}

/** Answers with the saved address. If it is a default address, it replaces the owner's previous default. */
function answerSaved(c: SignedInCall, address: Address) {
  const { addresses } = c.var.world;
  for (const kind of ['shipping', 'billing'] as const)
    if (address[`default_address_${kind}`]) addresses.makeDefault(address, kind);
  return answer(c, address);
}

export const signedIn = signedInRoutes()
  .get('/api/addresses', (c) => answer(c, c.var.world.addresses.of(c.var.account.id)))
  .post('/api/addresses', (c) =>
    answerSaved(c, c.var.world.addresses.add({ ...readAddress(c), id: newId(), owner: c.var.account.id })),
  )
  .get('/api/addresses/:id', (c) => answer(c, own(c, c.var.world.addresses)))
  .put('/api/addresses/:id', (c) =>
    answerSaved(c, Object.assign(own(c, c.var.world.addresses), readAddress(c))),
  )
  .delete('/api/addresses/:id', (c) => {
    c.var.world.addresses.remove(own(c, c.var.world.addresses));
    return answer(c, {});
  })
  .put('/api/addresses/:kind/:id/default', (c) => {
    const kind = c.req.param('kind');
    if (kind !== 'shipping' && kind !== 'billing') return refuse(404, 'Not found');
    c.var.world.addresses.makeDefault(own(c, c.var.world.addresses), kind);
    return answer(c, `This is your default ${kind} address now.`);
  });

export const open = routes().get('/api/countries', (c) => {
  const ofUnitedStates = states.map(([state_code, name]) => ({ state_code, name }));
  return answer(
    c,
    countries.map(([country_code, name]) => ({
      country_code,
      name,
      states: country_code === 'US' ? ofUnitedStates : [],
    })),
  );
});
