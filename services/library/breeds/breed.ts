import type { SceneName } from '../pictures/scenes.ts';
import type { Expert } from '../questions.ts';

/** The characteristics that every breed has a rating for, from 1 (`low`) to 5 (`high`). */
export const characteristics = {
  children: { id: 1, name: 'With children', low: 'Needs calm people', high: 'Loves the bustle' },
  learning: { id: 2, name: 'Learning', low: 'Has a mind of its own', high: 'Eager to learn' },
  exercise: { id: 3, name: 'Exercise', low: 'A stroll will do', high: 'Hours every day' },
  grooming: { id: 4, name: 'Grooming', low: 'A quick brush', high: 'Daily care' },
  alone: { id: 5, name: 'Being alone', low: 'Suffers soon', high: 'Relaxes well' },
};

export const groups = {
  hounds: {
    id: 1,
    title: 'Hounds',
    subtitle: 'Follow their nose, or their eyes',
    description:
      'Bred to find and follow game for hours. They’re patient, friendly, and a little deaf when a trail is fresh.',
  },
  sporting: {
    id: 2,
    title: 'Sporting dogs',
    subtitle: 'Work side by side with people',
    description:
      'Bred to bring back what was shot, unharmed. They have soft mouths, love water, and want a task every day.',
  },
  herding: {
    id: 3,
    title: 'Herding dogs',
    subtitle: 'Think ahead, keep everybody together',
    description:
      'Bred to move sheep and cattle. They notice everything, learn in minutes, and find work if they aren’t given any.',
  },
  companions: {
    id: 4,
    title: 'Companion dogs',
    subtitle: 'Made for your sofa',
    description: 'Bred to keep people company. They need little room, and a lot of you.',
  },
  longhair: {
    id: 5,
    title: 'Long-haired cats',
    subtitle: 'A fur coat for every season',
    description:
      'Dense coats with a ruff and a plume of a tail. Lovely to look at, and a standing date with a comb.',
  },
  shorthair: {
    id: 6,
    title: 'Short-haired cats',
    subtitle: 'Sleek, quick, close to their people',
    description: 'Short coats that care for themselves, which leaves more time for play.',
  },
};

/** The statements about a breed on which owners vote yes or no. */
export const votes = {
  children: { id: 1, name: 'is gentle with children', picture: 'trait-children' },
  pets: { id: 2, name: 'likes other pets', picture: 'trait-pets' },
  voice: { id: 3, name: 'has a lot to say', picture: 'trait-voice' },
  alone: { id: 4, name: 'can stay alone for a while', picture: 'trait-alone' },
} satisfies Record<string, { id: number; name: string; picture: SceneName }>;

/** Everything that the page about a breed shows. Longer texts are in Markdown. */
export interface Breed {
  /** The id of the breed in the forms for pets (`own-api/pets/reference.ts`). */
  id: number;
  slug: string;
  name: string;
  petType: 'dog' | 'cat';
  group: keyof typeof groups;
  picture: SceneName;
  /** The picture at the top of the page. */
  outdoors: SceneName;
  expert: Expert;
  keywords: string[];
  summary: string;
  introduction: string;
  origin: string;
  otherNames: string;
  appearance: string;
  colours: { name: string; picture: SceneName }[];
  /** Height at the shoulder in inches, and weight in pounds. */
  size: { text: string; female: [inches: number, pounds: number]; male: [inches: number, pounds: number] };
  /** In dollars per year. */
  costs: { text: string; vet: number; grooming: number; emergencies: number; food: number; others: number };
  characteristics: Record<keyof typeof characteristics, { value: 1 | 2 | 3 | 4 | 5; text: string }>;
  mixes: { id: number; name: string; other: string; picture?: SceneName }[];
  temperament: string;
  barking: string;
  /** The votes that exist at the start. */
  votes: Record<keyof typeof votes, { yes: number; no: number }>;
  training: string;
  exercise: string;
  energy: { level: 1 | 2 | 3; text: string };
  nutrition: string;
  dailyConsumption: string;
  preventiveCare: string;
  health: string;
  lifeSpan: string;
  /** `risk` is 0 for low, 1 for medium and 2 for high. `cost` is the average cost in dollars. */
  conditions: { name: string; description: string; risk: 0 | 1 | 2; cost: number }[];
  curiosities: string;
  coat: string;
  coatLength: string;
  grooming: string;
  shedding: string;
  history: string;
  resources: string;
  names: { female: string[]; male: string[] };
  similar: string[];
  articles: string[];
  /** The ids of the common questions in each section of the page. */
  questions: { behavior: number[]; nutrition: number[]; health: number[] };
}
