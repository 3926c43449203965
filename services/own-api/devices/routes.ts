import { answer, field, refuse, signedInRoutes } from '../../http.ts';

/** The phones that people get push messages on. */
export const signedIn = signedInRoutes();

signedIn.post('/api/users/me/devices', (c) => {
  if (!field(c, 'pushNotificationToken')) refuse(400, { pushNotificationToken: 'This value is needed.' });
  return answer(c, {});
});
