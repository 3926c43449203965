import {
  answer,
  type Call,
  field,
  named,
  own,
  refuse,
  refuseAny,
  routes,
  type SignedInCall,
  signedInRoutes,
} from '../../http.ts';
import { newId } from '../../records.ts';
import { specialties } from '../../seeds/specialties.ts';
import { receivePicture } from '../../uploads/index.ts';
import { listRecord, lockRecord, questionRecord } from './records.ts';
import type { Question } from './state.ts';

/** The public forum, and the data for the form in which owners ask a question. */
export const open = routes();
export const signedIn = signedInRoutes();

open.get('/api/specialties', (c) => answer(c, specialties));
open.get('/api/askanexpert/config', (c) => answer(c, { consultation: { call: { available: true } } }));

/** Links of the insurer Covenda contain a message with the customer's email address, encoded in Base64. */
open.get('/api/users/covenda/message/:message/validate', (c) => {
  const email = Buffer.from(c.req.param('message'), 'base64url').toString();
  if (!email.includes('@')) refuse(400, 'This link has expired. You can still ask your question here.');
  return answer(c, email);
});

open.get('/api/forum/questions/similar', (c) => {
  const similar = c.var.world.questions.like(c.req.query('question') ?? '');
  return answer(c, similar.slice(0, Number(c.req.query('limit')) || 8).map(listRecord));
});

signedIn.post('/api/forum/questions', (c) => {
  const owner = c.var.account.id;
  return answer(c, c.var.world.questions.add({ owner, ...readForm(c) }));
});

signedIn.put('/api/forum/questions/:id', (c) => answer(c, Object.assign(ownQuestion(c), readForm(c))));

open.get('/api/forum/questions/:id', (c) => answer(c, questionRecord(c, named(c, c.var.world.questions))));

signedIn.post('/api/forum/questions/:id/images', (c) => {
  const question = ownQuestion(c);
  const photo = { id: newId(), picture: receivePicture(c, 'image'), visibility: 1 };
  question.photos.push(photo);
  return answer(c, { id: photo.id });
});

signedIn.put('/api/forum/questions/:id/publish', (c) => {
  if (c.var.world.questions.publish(ownQuestion(c))) return answer(c, {});
  const meta = {
    code: 409,
    error: 'That’s all for today',
    message:
      'You have asked all your free questions of the day. Have this one answered right or come back tomorrow.',
  };
  return c.json({ meta }, 409);
});

open.get('/api/forum/questions/:id/related', (c) => {
  const { questions } = c.var.world;
  return answer(c, questions.relatedTo(named(c, questions)).map(listRecord));
});

signedIn.put('/api/forum/questions/:id/lock', (c) => {
  const question = named(c, c.var.world.questions);
  if (!c.var.world.questions.lock(question, c.var.account.id)) {
    refuse(409, 'Another expert is answering this question.');
  }
  return answer(c, lockRecord(question));
});

signedIn.put('/api/forum/questions/:id/unlock', (c) => {
  const question = named(c, c.var.world.questions);
  if (question.lock?.expert === c.var.account.id) question.lock = null;
  return answer(c, lockRecord(question));
});

signedIn.post('/api/forum/questions/:id/answer', (c) => {
  const expert = c.var.account;
  const question = named(c, c.var.world.questions);
  const text = field(c, 'answer').trim();
  if (expert.kind !== 'stylers') refuse(403, 'Only experts answer questions.');
  if (!text) refuse(400, { answer: 'Please write your answer.' });
  c.var.world.questions.addAnswer(question, { expert: expert.id, answer: text });
  return answer(c, {});
});

const ownQuestion = (c: SignedInCall): Question => own(c, c.var.world.questions);

function readForm(c: Call) {
  const question = field(c, 'question').trim();
  refuseAny({ question: question.length < 3 && 'Your question must be at least 3 characters long' });
  const specialty = Number(field(c, 'specialty'));
  const pet = Number(field(c, 'pet')) || null;
  return {
    question,
    specialty: specialty > 0 ? specialty : null,
    pet,
    priority: Number(field(c, 'priority')),
  };
}
