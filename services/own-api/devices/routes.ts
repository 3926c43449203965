import { answer, field, refuse, signedInRoutes } from '../../http.ts';

/** Accepts the phones that want push messages. Nothing is stored, because these services send none. */
export const signedIn = signedInRoutes();

signedIn.post('/api/users/me/devices', (c) => {
  if (!field(c, 'pushNotificationToken')) refuse(400, { pushNotificationToken: 'This value is needed.' });
  return answer(c, {});
});
