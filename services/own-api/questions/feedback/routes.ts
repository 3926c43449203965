import { answer, type Call, caller, found, named, refuse, routes, signedInRoutes } from '../../../http.ts';
import type { Answer } from '../state.ts';

/** Votes on answers, and the reports of experts about unclear questions and unsuitable photos. */
export const open = routes();
export const experts = signedInRoutes().use(async (c, next) => {
  if (c.var.account.kind !== 'stylers') refuse(403, 'Only experts may do this.');
  await next();
});

open.post('/api/forum/answers/:id/helpful/:helpful{[01]}', (c) => {
  const given = namedAnswer(c);
  c.var.world.questions.vote(given, Number(c.req.param('helpful')), caller(c)?.id);
  return answer(c, { helpful: given.helpful });
});

experts.get('/api/forum/answers/:id/agree', (c) => {
  const { id } = c.var.account;
  const { agreed, expert } = namedAnswer(c);
  if (expert === id) refuse(403, 'This answer is your own.');
  if (!agreed.delete(id)) agreed.add(id);
  return answer(c, {});
});

experts.get('/api/forum/questions/:id/reject', (c) => {
  named(c, c.var.world.questions).isRejected = true;
  return answer(c, {});
});

experts.get('/api/forum/questions/:id/images/:image/inappropriate', (c) => {
  const { photos } = named(c, c.var.world.questions);
  found(photos.find(({ id }) => id === Number(c.req.param('image')))).visibility = 0;
  return answer(c, {});
});

const namedAnswer = (c: Call): Answer => found(c.var.world.questions.findAnswer(c.req.param('id')));
