import { answer, field, refuse, routes, signedIn } from '../http.ts';

/** The phones that people get push messages on. */
export const devices = routes();

devices.post('/api/users/me/devices', (c) => {
  signedIn(c);
  if (!field(c, 'pushNotificationToken')) refuse(400, { pushNotificationToken: 'This value is needed.' });
  return answer(c, {});
});
