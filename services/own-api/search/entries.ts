import type { Call } from '../../http.ts';
import { articles } from '../../library/articles/index.ts';
import { breeds, characteristics, groups } from '../../library/breeds/index.ts';
import { canIGive } from '../../library/canIGive.ts';
import { conditions } from '../../library/conditions/index.ts';
import { medications } from '../../library/medications/index.ts';
import { specialties } from '../../seeds/specialties.ts';
import {
  articleItem,
  breedItem,
  canIGiveItem,
  conditionItem,
  expertItem,
  medicationItem,
  petTypeOf,
  questionItem,
} from '../content/records.ts';
import { bylines } from '../questions/seeds.ts';
import type { Question } from '../questions/state.ts';

/** Something that the search can find. */
export interface Entry {
  title: string;
  /** Words that describe the subject. They count more than words in the text. */
  keywords?: string[];
  text: string;
  /** The values that filters compare, by the name of the filter in the request. */
  facets: Record<string, unknown[]>;
  hasEditorialPhoto?: boolean;
  record(): object;
}

const petTypeIds = (slugs: (string | null)[]) => slugs.map((slug) => petTypeOf(slug)?.id);

/**
 * Returns all entries, by the name of their list in the search response. Articles and questions are sorted, the newest
 * first.
 */
export const entriesOf = (c: Call): Record<string, Entry[]> => ({
  articles: [...articles]
    .sort((one, other) => one.daysAgo - other.daysAgo)
    .map((article) => ({
      title: article.title,
      text: [article.summary, article.body].join(' '),
      keywords: article.keywords,
      facets: { pettypes: petTypeIds(article.petTypes), specialties: [article.specialty] },
      record: () => articleItem(c, article),
    })),
  breeds: breeds.map((breed) => ({
    title: breed.name,
    text: [breed.summary, breed.introduction, breed.petType].join(' '),
    keywords: breed.keywords,
    facets: {
      pettypes: petTypeIds([breed.petType]),
      breeds: [breed.id],
      breedGroups: [groups[breed.group].id],
      ...characteristicsOf(breed),
    },
    record: () => breedItem(c, breed),
  })),
  experts: c.var.world.accounts.list
    .filter(({ kind }) => kind === 'stylers')
    .map((expert) => {
      const names = c.var.world.profiles.of(expert.id).expert.specialties.map(({ name }) => name);
      return {
        title: `${expert.first_name} ${expert.last_name}`,
        text: [bylines[expert.id]?.title, bylines[expert.id]?.short_bio, ...names].join(' '),
        facets: {
          specialties: specialties.filter(({ name }) => names.includes(name)).map(({ id }) => id),
        },
        record: () => expertItem(c, expert),
      };
    }),
  medications: medications.map((medication) => ({
    title: medication.name,
    text: [medication.summary, medication.atAGlance.usedFor].join(' '),
    keywords: medication.keywords,
    facets: {
      pettypes: petTypeIds(
        ['dog', 'cat'].filter((type) => medication.atAGlance.species.toLowerCase().includes(type)),
      ),
    },
    record: () => medicationItem(c, medication),
  })),
  pet_conditions: conditions.map((condition) => ({
    title: condition.name,
    text: [condition.summary, condition.medicalTerm, condition.petType].join(' '),
    keywords: condition.keywords,
    facets: { pettypes: petTypeIds([condition.petType]) },
    record: () => conditionItem(c, condition),
  })),
  questions: publicQuestions(c).map((question) => ({
    title: question.question,
    keywords: question.keywords,
    text: question.answers.map(({ answer }) => answer).join(' '),
    facets: {
      specialties: [question.specialty],
      filter: [question.answers.length ? 'answered' : 'unanswered'],
      owner: [question.owner],
      ...petFacets(c, question),
    },
    hasEditorialPhoto: question.photos.some(({ visibility }) => visibility === 3),
    record: () => questionItem(c, question),
  })),
  can_i_give: canIGive.map((answer) => ({
    title: answer.title,
    text: [answer.subtitle, answer.answer].join(' '),
    keywords: answer.keywords,
    facets: { pettypes: petTypeIds([answer.petType]) },
    record: () => canIGiveItem(c, answer),
  })),
});

export const publicQuestions = (c: Call): Question[] =>
  c.var.world.questions.list
    .filter(({ publishedAt, isRejected }) => publishedAt && !isRejected)
    .sort((one, other) => other.created_at - one.created_at);

/**
 * Returns the values for filters such as "characteristics[3]": 0 for a low and 1 for a high rating. A breed with a
 * medium rating matches neither.
 */
function characteristicsOf(breed: (typeof breeds)[number]) {
  return Object.fromEntries(
    Object.entries(characteristics).map(([name, { id }]) => {
      const { value } = breed.characteristics[name as keyof typeof characteristics];
      return [`characteristics[${id}]`, value === 3 ? [] : [value > 3 ? 1 : 0]];
    }),
  );
}

/**
 * Returns the number of limits that a value reaches. The filters use it as the class of a weight, such as 0 for small,
 * or of an age, such as 0 for young.
 */
const classOf = (value: number, limits: number[]) => limits.filter((limit) => value >= limit).length;

function petFacets(c: Call, { pet: id, petType }: Question): Entry['facets'] {
  const pet = c.var.world.pets.find(id);
  if (!pet) return { pettypes: petTypeIds([petType]) };
  const years = (c.var.world.clock.now - Date.parse(pet.birthday ?? '')) / (365.25 * 24 * 60 * 60 * 1000);
  return {
    pettypes: [pet.type],
    weights: pet.weight ? [classOf(pet.weight, [20, 50])] : [],
    ages: pet.birthday ? [classOf(years, [1, 7])] : [],
    genders: [pet.gender],
    neutereds: [pet.neutered],
    breeds: [pet.breed],
  };
}
