import { answer, type Call, field, isEmail, refuseAny, routes } from '../../http.ts';

/**
 * Sign-ups for the newsletter. The footer and the checkout use the first address, the form for vets who offer house
 * calls uses the second one.
 */
export const open = routes();

function subscribe(c: Call) {
  const email = field(c, 'email').trim();
  refuseAny({ email: !isEmail(email) && 'Please enter a valid email address.' });
  c.var.world.subscribers.set(email, field(c, 'source'));
  return answer(c, {});
}

open.post('/api/subscribe', subscribe);
open.post('/api/newsletter/subscriber', subscribe);
