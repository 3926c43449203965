import { answer, type Call, field, found, refuseAny, routes } from '../../http.ts';
import { newId } from '../../records.ts';
import { calculate } from './calculation.ts';
import { questionsFor } from './questions.ts';
import { video } from './video.ts';

export const open = routes();

const path = '/api/healthyweighttool';

open.get(`${path}/questions`, (c) => {
  const { href } = new URL(c.req.url);
  return answer(c, {
    questions: questionsFor(`${href.slice(0, href.indexOf(path))}${path}/videos`),
    count_helpful: c.var.world.healthyWeight.helpful,
  });
});

open.get(`${path}/videos/:petType/:number`, (c) =>
  c.html(video(c.req.param('petType'), c.req.param('number'))),
);

open.post(`${path}/calculate`, (c) => {
  const number = (name: string) => Number.parseInt(field(c, name), 10);
  const [petType, activity] = [number('pet_type'), number('activity_level')];
  const weight = Number(field(c, 'weight'));
  const signs = ['answer_one', 'answer_two', 'answer_three'].map((name) => signOf(c, name));
  refuseAny({
    weight: !(weight > 0 && weight <= 350) && 'Please enter a weight of up to 350 pounds.',
    pet_type: ![1, 2].includes(petType) && 'Please choose a dog or a cat.',
    activity_level: ![0, 1, 2].includes(activity) && 'Please choose how active your pet is.',
    answers: signs.includes(Number.NaN) && 'Please answer all three questions.',
  });
  const logId = newId();
  c.var.world.healthyWeight.votes.set(logId, undefined);
  // Without an answer, the pet counts as neutered, because most pets are.
  const neutered = field(c, 'neutered') !== '0';
  return answer(c, {
    ...calculate({ isCat: petType === 1, weight, neutered, activity, signs }),
    log_id: logId,
  });
});

open.post(`${path}/:log/helpful/:vote`, (c) => {
  const { healthyWeight } = c.var.world;
  const log = Number(c.req.param('log'));
  found(healthyWeight.votes.has(log) || undefined);
  const isHelpful = c.req.param('vote') === '1';
  if (isHelpful) healthyWeight.helpful += 1;
  healthyWeight.votes.set(log, { isHelpful, message: field(c, 'message') });
  return answer(c, {});
});

/** Returns -1 for thin, 0 for ideal and 1 for heavy. The three answers of a question have consecutive ids in this order. */
function signOf(c: Call, name: string): number {
  const id = Number(field(c, name));
  return id >= 1 && id <= 18 ? ((id - 1) % 3) - 1 : Number.NaN;
}
