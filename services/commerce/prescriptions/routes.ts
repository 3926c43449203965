import { named, refuseAny, routes } from '../../http.ts';

/** The fields that the pharmacy requires, with the message for each missing one. */
const needed = {
  rxmedicinepetname: 'We need the pet’s name.',
  rxmedicinepetweight: 'We need the pet’s weight.',
  rxmedicinepetdateofbirth: 'We need the pet’s birthday.',
  rxmedicinevetname: 'We need the vet’s name.',
  rxmedicinevetphno: 'We need the vet’s phone number.',
};

/** Saves the details of pet and vet that the pharmacy needs for the prescription products in a cart. */
export const open = routes().put('/checkout/:cart/form', (c) => {
  const { form } = c.var.world.checkouts.of(named(c, c.var.world.shop.carts, 'cart'));
  const answers = c.var.call.body as typeof form;
  for (const product of Object.keys(form)) {
    const values = answers[product]?.values ?? {};
    const missing = Object.entries(needed).map(([name, message]) => [name, !values[name] && message]);
    refuseAny(Object.fromEntries(missing));
  }
  for (const product of Object.keys(form)) form[product] = answers[product]!;
  return c.json(form);
});
