import { answer, found, routes } from '../../http.ts';
import { disclaimer, manufacturers, medications, sources } from '../../library/medications/index.ts';
import { articleItems, bySlug, commonQuestions, detailFields } from '../content/details.ts';
import { medicationItem } from '../content/records.ts';

export const open = routes();

open.get('/api/medication/:slug', (c) => {
  const medication = found(medications.find(({ slug }) => slug === c.req.param('slug')));
  const { name, summary, atAGlance } = medication;
  return answer(c, {
    ...medicationItem(c, medication),
    ...detailFields(c, medication, `${name} for pets: uses, side effects and safety`, summary),
    used_summary: atAGlance.usedFor,
    brands_summary: '',
    other_names_summary: atAGlance.otherNames,
    species_summary: atAGlance.species,
    drug_type: { name: medication.drugType },
    prescription_summary: atAGlance.prescription,
    pregnancy_lactation_summary: atAGlance.pregnancy,
    side_effects_summary: atAGlance.sideEffects,
    fda_approved_summary: atAGlance.approved,
    general_description: medication.description,
    uses: medication.uses,
    how_it_works: medication.howItWorks,
    dosage: medication.dosage,
    forms: medication.forms,
    storage_information_handling: medication.storage,
    results_to_expect: medication.results,
    missed_dosage: medication.missedDose,
    overdose_toxicity: medication.overdose,
    side_effects: medication.sideEffects,
    contraindications: medication.contraindications,
    drug_interactions: medication.interactions,
    precautions: medication.precautions,
    lab_considerations: medication.labTests,
    sources,
    manufacturer_information: manufacturers,
    disclaimer,
    articles: articleItems(c, medication.articles),
    questions: commonQuestions(c, medication.questions),
    similar_medications: bySlug(medications, medication.similar).map((one) => medicationItem(c, one)),
  });
});
