import { answer, found, routes } from '../../http.ts';
import { conditions } from '../../library/conditions/index.ts';
import { articleItems, bySlug, commonQuestions, detailFields } from '../content/details.ts';
import { conditionItem } from '../content/records.ts';

export const open = routes();

open.get('/api/petcondition/:petType/:slug', (c) => {
  const { petType: type, slug } = c.req.param();
  // Links that the app shares contain the name of the pet type, "Dog". All other links contain its slug, "dog".
  const petType = type.toLowerCase();
  const ofType = conditions.filter((condition) => condition.petType === petType);
  const condition = found(ofType.find((one) => one.slug === slug));
  const { name, summary, atAGlance, treatments } = condition;
  const title = `${name} in ${petType}s: signs, treatment and cost`;
  return answer(c, {
    ...conditionItem(c, condition),
    ...detailFields(c, condition, title, summary),
    diagnosis_summary: atAGlance.diagnosis,
    time_to_cure_summary: atAGlance.timeToCure,
    treatment_summary: atAGlance.treatment,
    prevention_summary: atAGlance.prevention,
    spread_summary: atAGlance.contagious,
    lab_tests_summary: atAGlance.labTests,
    symptoms_signs: condition.symptoms,
    diagnosis: condition.diagnosis,
    causation: condition.causes,
    at_home_care: treatments.atHome,
    supportive_care: treatments.supportive,
    medications: treatments.medications,
    medical_procedures: treatments.procedures,
    devices: treatments.devices,
    surgery: treatments.surgery,
    specialists: treatments.specialists,
    cost_of_treatment: condition.cost,
    recovery: condition.recovery,
    monitoring: condition.monitoring,
    prevention: condition.prevention,
    questions_about_condition: commonQuestions(c, condition.questions),
    articles_about_condition: articleItems(c, condition.articles),
    similar_petcondition: bySlug(ofType, condition.similar).map((one) => conditionItem(c, one)),
  });
});
