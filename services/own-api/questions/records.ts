import { type Call, caller, found } from '../../http.ts';
import { conditions } from '../../library/conditions/index.ts';
import { medications } from '../../library/medications/index.ts';
import type { SceneName } from '../../library/pictures/scenes.ts';
import { specialties } from '../../seeds/specialties.ts';
import { picture } from '../../uploads/index.ts';
import { drawScene } from '../../uploads/scenes.ts';
import { excerptOf } from '../content/records.ts';
import { petTypes } from '../pets/reference.ts';
import { petRecord } from '../pets/routes.ts';
import { bylines } from './seeds.ts';
import type { Answer, Question } from './state.ts';

export const lockRecord = ({ lock }: Question) => ({
  locked_expert: lock && { id: lock.expert },
  locked_at: lock?.at ?? null,
});

/** Returns a question for a list, with the beginning of its first answer. */
export const listRecord = ({ id, question, answers: [first] }: Question) => ({
  id,
  question,
  ...(first && { answer: { excerpt: excerptOf(first.answer), helpful: first.helpful } }),
});

/** Returns a question for its own page, including the caller's votes on the answers. */
export function questionRecord(c: Call, question: Question) {
  const { id, owner, keywords, photos, answers, created_at } = question;
  const specialty = specialties.find((one) => one.id === question.specialty) ?? null;
  const asker = c.var.world.accounts.find(owner);
  return {
    id,
    question: question.question,
    created_at,
    priority: question.priority,
    ...lockRecord(question),
    specialty,
    category: specialty && { name: specialty.name, slug: specialty.slug },
    question_keywords: keywords.map((keyword) => ({ keyword })),
    pet: askedAbout(c, question),
    user: { id: owner, zip_code: asker?.zip_code ?? null, human_country: 'United States' },
    question_photos: photos.map((photo) => ({
      id: photo.id,
      visibility: photo.visibility,
      image: picture(c, photo.picture),
    })),
    answers: answers.map((given) => answerRecord(c, given)),
    related_medications: medications.filter(refersTo(id)).map((one) => ({
      slug: one.slug,
      name: one.name,
      technical_term: one.technicalTerm,
      short_description: one.summary,
      image: scene(c, one.picture),
    })),
    related_petconditions: conditions.filter(refersTo(id)).map((one) => ({
      slug: one.slug,
      name: one.name,
      medical_term: one.medicalTerm,
      short_description: one.summary,
      conditions_is_common: one.atAGlance.common,
      severity_summary: one.atAGlance.severity,
      pet_type: { slug: one.petType },
      image: scene(c, one.picture),
    })),
    related_breeds: [],
    meta_title: '',
    meta_description: '',
    starred: answers.length ? 1 : 0,
    canonical_url: '',
    price: 5,
  };
}

const refersTo = (id: number) => (record: { questions: number[] }) => record.questions.includes(id);

const scene = (c: Call, name: SceneName) => picture(c, drawScene(c.var.world.uploads, name));

/**
 * Returns the public data of the pet that a question is about. If the question names no pet, only the pet type is
 * known, and `deleted` tells the app not to link to a pet's profile.
 */
function askedAbout(c: Call, question: Question) {
  const pet = c.var.world.pets.find(question.pet);
  if (!pet) {
    const pet_type = petTypes.find(({ slug }) => slug === question.petType);
    return pet_type ? { pet_type, deleted: true } : null;
  }
  const { id, name, pet_type, breed, custom_breed, gender, neutered, birthday, weight, insurance } =
    petRecord(c, pet);
  const told = { id, name, pet_type, breed, custom_breed, gender, neutered, birthday, weight };
  return { ...told, deleted: false, insurance: insurance && { name: insurance.name } };
}

function answerRecord(c: Call, { expert, votes, agreed, ...given }: Answer) {
  const reader = caller(c)?.id ?? 0;
  const { id, first_name, last_name } = found(c.var.world.accounts.find(expert));
  const { picture: kept, twitter } = c.var.world.profiles.of(expert);
  const user = { id, first_name, last_name, twitter, avatar_image: kept && picture(c, kept) };
  return {
    ...given,
    helpfulforme: votes.get(reader) ?? null,
    agreed: agreed.has(reader),
    expert: { id, ...bylines[expert], user },
  };
}
