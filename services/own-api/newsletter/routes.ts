import { answer, type Call, field, isEmail, refuseAny, routes } from '../../http.ts';

/** Sign-ups for the newsletter. */
export const open = routes();

function subscribe(c: Call) {
  const email = field(c, 'email').trim();
  refuseAny({ email: !isEmail(email) && 'Please enter a valid email address.' });
  c.var.world.subscribers.set(email, field(c, 'source'));
  return answer(c, {});
}

// The footer and the checkout send this request.
open.post('/api/subscribe', subscribe);
// The form for vets who offer house calls sends this request.
open.post('/api/newsletter/subscriber', subscribe);
