import { answer, field, isEmail, isZipCode, refuseAny, routes } from '../../http.ts';

/** Requests for a vet who visits the pet at home. Owners don't need an account for them. */
export const open = routes();

const say = {
  name: 'Please tell us your name.',
  phone: 'Please enter a phone number with its area code.',
  zip: 'Please enter a zip code of 5 digits.',
  email: 'Please enter a valid email address.',
};

const isPhone = (text: string): boolean => text.replace(/\D/g, '').length >= 10;

open.post('/api/housecall/appointment/book', (c) => {
  refuseAny({
    name: !field(c, 'name').trim() && say.name,
    phone_number: !isPhone(field(c, 'phone_number')) && say.phone,
    zip_code: !isZipCode(field(c, 'zip_code')) && say.zip,
    email: !isEmail(field(c, 'email')) && say.email,
    pet_type: !field(c, 'pet_type') && 'Please choose the pet type.',
  });
  c.var.world.houseCalls.push({ ...c.var.call.body });
  return answer(c, {});
});

open.post('/api/housecalls/appointment', (c) => {
  const zipCode = field(c, 'zipcode');
  const errors = {
    ...(!isEmail(field(c, 'email')) && { email: say.email }),
    ...(!isPhone(field(c, 'phone')) && { phone: say.phone }),
    ...(zipCode && !isZipCode(zipCode) && { zipcode: say.zip }),
  };
  // This endpoint returns the messages for the fields in `meta.message`. All others return them in `meta.errors`.
  if (Object.keys(errors).length) return c.json({ meta: { code: 400, message: errors } }, 400);
  c.var.world.houseCalls.push({ ...c.var.call.body });
  return answer(c, {});
});
