import { field, found, routes } from '../../http.ts';
import { newId } from '../../records.ts';

export const open = routes();

open.post('/questionnaire/answer', (c) => {
  const { id } = c.var.world.foodAnswers.add({ id: newId(), answers: c.var.call.body });
  return c.json({ id });
});

open.get('/questionnaire/helpful/:location', (c) => c.json({ helpful: c.var.world.foodAnswers.helpful }));

open.post('/questionnaire/helpful', (c) => {
  const answer = found(c.var.world.foodAnswers.find(field(c, 'questionnaire_answer')));
  answer.vote = { isHelpful: field(c, 'is_helpful') === '1', message: field(c, 'message') };
  return c.json({});
});
