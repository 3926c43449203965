import type { Call } from '../../http.ts';
import type { Article } from '../../library/articles/index.ts';
import { type Breed, groups } from '../../library/breeds/index.ts';
import type { CanIGive } from '../../library/canIGive.ts';
import type { Condition } from '../../library/conditions/index.ts';
import type { Medication } from '../../library/medications/index.ts';
import type { SceneName } from '../../library/pictures/scenes.ts';
import { specialties } from '../../seeds/specialties.ts';
import { picture } from '../../uploads/index.ts';
import { drawScene } from '../../uploads/scenes.ts';
import type { Account } from '../accounts/state.ts';
import { petTypes } from '../pets/reference.ts';
import { bylines } from '../questions/seeds.ts';
import type { Question } from '../questions/state.ts';

// Records of articles, breeds, questions and so on, as lists show them. The page about one of them gets more fields.

export const scene = (c: Call, name: SceneName) => picture(c, drawScene(c.var.world.uploads, name));

export const petTypeOf = (slug: string | null) => petTypes.find((type) => type.slug === slug) ?? null;

export const specialtyOf = (id: number | null) => specialties.find((one) => one.id === id) ?? null;

/**
 * Returns the beginning of a Markdown text as plain text, cut after a whole word. List items and headings end with a
 * period.
 */
export function excerptOf(text: string, length = 200): string {
  const lines = text.replace(
    /^(?:[-*]|#+|\d+\.) +(.*?)([.,:;!?]?) *$/gm,
    (_, line, end) => line + (end || '.'),
  );
  const plain = lines
    .replace(/\]\([^)]*\)|[*[\]]/g, '')
    .replace(/\s+/g, ' ')
    .trim();
  return plain.length > length ? plain.slice(0, length + 1).replace(/[\s.,:;]+\S*$/, '') : plain;
}

export const articleItem = (c: Call, { id, slug, title, summary, specialty, helpful, picture }: Article) => ({
  id,
  slug,
  title,
  excerpt: summary,
  specialty: specialtyOf(specialty),
  helpful,
  image_path: scene(c, picture),
});

export const breedItem = (c: Call, { id, slug, name, petType, group, summary, picture }: Breed) => ({
  id,
  slug,
  name,
  pet_type: petTypeOf(petType),
  breed_group: { id: groups[group].id, title: groups[group].title },
  description: summary,
  breed_image: scene(c, picture),
});

export const canIGiveItem = (c: Call, { slug, petType, title, subtitle, picture }: CanIGive) => ({
  slug,
  pet_type: petTypeOf(petType),
  title,
  sub_title: subtitle,
  image: scene(c, picture),
});

export const conditionItem = (c: Call, condition: Condition) => ({
  slug: condition.slug,
  name: condition.name,
  pet_type: petTypeOf(condition.petType),
  medical_term: condition.medicalTerm,
  short_description: condition.summary,
  // The "Can I give" page reads `condition_is_common`, all other pages read `conditions_is_common`.
  conditions_is_common: condition.atAGlance.common,
  condition_is_common: condition.atAGlance.common,
  severity_summary: condition.atAGlance.severity,
  image: scene(c, condition.picture),
});

export const medicationItem = (c: Call, { slug, name, technicalTerm, summary, picture }: Medication) => ({
  slug,
  name,
  technical_term: technicalTerm,
  short_description: summary,
  image: scene(c, picture),
});

export function expertItem(c: Call, { id, first_name, last_name }: Account) {
  const { picture: kept, expert } = c.var.world.profiles.of(id);
  const avatar_image = kept && picture(c, kept);
  const user = { id, first_name, last_name, avatar_image, specialties: expert.specialties };
  return { id, title: bylines[id]?.title ?? '', user };
}

/** Returns a question for a list, with the beginning of its first answer. */
export function questionItem(c: Call, question: Question) {
  const { id, owner, created_at, priority, answers, photos } = question;
  const expert = c.var.world.accounts.find(answers[0]?.expert);
  const pet = c.var.world.pets.find(question.pet);
  const pet_type = petTypes.find((type) => type.id === pet?.type) ?? petTypeOf(question.petType);
  return {
    id,
    question: question.question,
    created_at,
    priority,
    user: { id: owner },
    pet: pet_type && { pet_type },
    specialty: specialtyOf(question.specialty),
    total_answer: answers.length,
    question_photos: photos.map(({ visibility, picture: kept }) => ({ visibility, image: picture(c, kept) })),
    answer: answers[0] && {
      id: answers[0].id,
      excerpt: excerptOf(answers[0].answer),
      helpful: answers[0].helpful,
      expert: expert && expertItem(c, expert),
    },
  };
}
