import { answer, found, routes } from '../../http.ts';
import { canIGive } from '../../library/canIGive.ts';
import { conditions } from '../../library/conditions/index.ts';
import { articleItems, bySlug, commonQuestions, detailFields } from '../content/details.ts';
import { canIGiveItem, conditionItem } from '../content/records.ts';

export const open = routes();

open.get('/api/canigive/:petType/:slug', (c) => {
  const { petType, slug } = c.req.param();
  const isOfType = (record: { petType: string }) => record.petType === petType;
  const food = found(canIGive.filter(isOfType).find((one) => one.slug === slug));
  const { moreQuestions: more } = food;
  return answer(c, {
    ...canIGiveItem(c, food),
    ...detailFields(c, food, food.title, `${food.subtitle}. Read what our vets say.`),
    show_main_image: true,
    description: food.answer,
    read_first: food.readFirst ?? '',
    questions: commonQuestions(c, food.questions),
    additional_questions: more ? [{ title: more.title, questions: commonQuestions(c, more.questions) }] : [],
    related_can_i_give: bySlug(canIGive.filter(isOfType), food.related).map((one) => canIGiveItem(c, one)),
    articles: articleItems(c, food.articles),
    pet_conditions: bySlug(conditions.filter(isOfType), food.conditions).map((one) => conditionItem(c, one)),
    questions_and_answers: food.asked,
    category: { name: 'Healthy Weight', parent: { name: 'Nutrition' } },
  });
});
