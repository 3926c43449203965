import { answer, field, refuse, signedInRoutes } from '../../http.ts';

/** Registers the phones that receive push messages. */
export const signedIn = signedInRoutes();

signedIn.post('/api/users/me/devices', (c) => {
  if (!field(c, 'pushNotificationToken')) refuse(400, { pushNotificationToken: 'This value is needed.' });
  return answer(c, {});
});
