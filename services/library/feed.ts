import type { SceneName } from './pictures/scenes.ts';

/** The kinds of cards in the feed, with their ids. The last three are advertisements, each with its own design. */
export const feedKinds = {
  article: 1,
  breed: 2,
  expert: 3,
  medication: 4,
  condition: 5,
  question: 6,
  canigive: 7,
  'large-ad': 8,
  'small-ad': 9,
  'video-ad': 10,
};

export interface FeedItem {
  id: number;
  kind: keyof typeof feedKinds;
  section: string;
  title: string;
  /** In Markdown. */
  text: string;
  picture?: SceneName;
  video?: string;
  link: string;
  linkText: string;
  /** True if an advertisement shows its link as a button. */
  button?: boolean;
  helpful: number;
  petTypes: string[];
}

export const feed: FeedItem[] = [
  {
    id: 701,
    kind: 'article',
    section: 'First aid',
    title: 'When it’s too hot for a dog',
    text: 'Dogs can’t sweat. Learn to read **the three stages of overheating** before the next hot day.',
    picture: 'summer-heat',
    link: '/article/when-it-is-too-hot/',
    linkText: 'Read it',
    helpful: 412,
    petTypes: ['dog'],
  },
  {
    id: 702,
    kind: 'question',
    section: 'Asked by an owner',
    title: 'My cat ate a leaf of a lily. She seems fine. Do I need to worry?',
    text: 'Yes. What to do in the first hours, and why it can’t wait.',
    picture: 'cat-plants',
    link: '/question/?id=238',
    linkText: 'Read the answer',
    helpful: 205,
    petTypes: ['cat'],
  },
  {
    id: 703,
    kind: 'article',
    section: 'Training',
    title: 'Getting used to being alone',
    text: 'Four minutes with our trainer: shoes on, shoes off, and nothing happens.',
    picture: 'home-alone',
    video: 'https://www.youtube.com/watch?v=brindlo-605',
    link: '/article/getting-used-to-being-alone/',
    linkText: 'See all steps',
    helpful: 301,
    petTypes: ['dog'],
  },
  {
    id: 704,
    kind: 'large-ad',
    section: 'Sponsored',
    title: 'Meals that old dogs like',
    text: 'Soft pieces, warm smell, made for grey muzzles.',
    picture: 'senior-dog',
    link: 'https://fernhill.example/senior',
    linkText: 'Meet Fernhill Senior',
    button: true,
    helpful: 0,
    petTypes: ['dog'],
  },
  {
    id: 705,
    kind: 'breed',
    section: 'Breed of the week',
    title: 'Maine Coon',
    text: 'A giant with a small voice who dips her paw into your glass.',
    picture: 'maine-coon-outdoors',
    link: '/breed/maine-coon/',
    linkText: 'Get to know her',
    helpful: 93,
    petTypes: ['cat'],
  },
  {
    id: 706,
    kind: 'canigive',
    section: 'Can I give my pet …?',
    title: 'Grapes for dogs',
    text: 'A clear **no**, and what to do if he was faster.',
    picture: 'grapes',
    link: '/canigive/dog/grapes/',
    linkText: 'See why',
    helpful: 158,
    petTypes: ['dog'],
  },
  {
    id: 707,
    kind: 'condition',
    section: 'Know the signs',
    title: 'Urinary trouble in cats',
    text: 'Many trips to the box, only a few drops? That can be an emergency.',
    picture: 'urinary-trouble',
    link: '/cat/condition/urinary-trouble/',
    linkText: 'Learn the signs',
    helpful: 176,
    petTypes: ['cat'],
  },
  {
    id: 708,
    kind: 'small-ad',
    section: 'Sponsored',
    title: 'A tree that doesn’t wobble',
    text: 'Solid wood, for cats of every size.',
    picture: 'cat-nap',
    link: 'https://cloverline.example/trees',
    linkText: 'See the trees',
    helpful: 0,
    petTypes: ['cat'],
  },
  {
    id: 709,
    kind: 'medication',
    section: 'Medicine chest',
    title: 'Gabapentin before a visit to the vet',
    text: 'How it takes away the fear, and what to watch at home.',
    picture: 'calming-capsules',
    link: '/pet-medication/gabapentin/',
    linkText: 'Read more',
    helpful: 1,
    petTypes: ['dog', 'cat'],
  },
  {
    id: 710,
    kind: 'video-ad',
    section: 'Sponsored',
    title: 'Bath day, the quick way',
    text: 'One minute with a very patient Golden.',
    picture: 'bath-day',
    video: 'https://vimeo.com/100000710',
    link: 'https://mossandmuddle.example/bath',
    linkText: 'See the shampoo',
    button: true,
    helpful: 0,
    petTypes: ['dog'],
  },
];
