import { articles } from './articles/index.ts';
import { breeds } from './breeds/index.ts';
import type { SceneName } from './pictures/scenes.ts';
import { questions } from './questions.ts';

/** A page of the educational center: the home page, a category, or a topic. */
export interface EditorialPage {
  slug: string;
  title: string;
  /** For search engines. The page itself shows the `excerpt`. */
  description: string;
  excerpt: string;
  picture: SceneName;
  /** The address of the article or breed that the page features. */
  link: string;
  /** The slug of the category to which a topic belongs. Categories have none. */
  parent?: string;
  partner?: { name: string; url: string; disclaimer: string };
}

/** A card on these pages, which links to an article, a breed or a question. */
export interface Card {
  title: string;
  url: string;
  picture?: SceneName;
  category: string;
  topic: string;
  kind: string;
  excerpt: string;
}

const topic = (
  parent: string,
  title: string,
  slug: string,
  excerpt: string,
  picture: SceneName,
  link: string,
): EditorialPage => ({
  parent,
  title,
  slug,
  excerpt,
  description: `${title}: ${excerpt}`,
  picture,
  link,
});

export const editorialPages: EditorialPage[] = [
  {
    slug: 'pet-educational-center',
    title: 'Educational Center',
    description: 'Articles, breeds and answers about dogs, cats and other pets, written and checked by vets.',
    excerpt:
      'Everything here was written by people who work with pets every day, and read by a vet before you. If you don’t find your question, ask it.',
    picture: 'cat-and-dog',
    link: '/article/good-answers-for-good-pets/',
  },
  {
    slug: 'health',
    title: 'Health',
    description:
      'How to recognize illness in dogs and cats, what helps at home, and when a vet has to see it.',
    excerpt: 'Pets hide pain well. Here you learn where to look, and which signs can’t wait.',
    picture: 'vet-visit',
    link: '/article/when-it-is-too-hot/',
    partner: {
      name: 'Fernhill',
      url: 'https://fernhill.example/',
      disclaimer: 'Fernhill supports this page. It has no say in what our vets write.',
    },
  },
  {
    slug: 'nutrition',
    title: 'Nutrition',
    description: 'How much, how often and what: feeding dogs and cats at every age.',
    excerpt: 'A good meal is measured, complete, and eaten with joy. The rest is advertising.',
    picture: 'reading-labels',
    link: '/article/how-to-read-a-food-label/',
  },
  {
    slug: 'behavior-and-training',
    title: 'Behavior & Training',
    description: 'Training without force, and help with fear, noise and new roommates.',
    excerpt: 'Behind odd behavior there’s mostly a good reason. Find it, and training becomes easy.',
    picture: 'home-alone',
    link: '/article/getting-used-to-being-alone/',
  },
  {
    slug: 'care',
    title: 'Care',
    description: 'Grooming, traveling and moving in: everyday care for pets.',
    excerpt:
      'A brush, a soft bed, a carrier that doesn’t frighten anybody: little habits with a large effect.',
    picture: 'bath-day',
    link: '/article/your-puppys-first-night/',
  },
  {
    slug: 'treatments-and-prevention',
    title: 'Treatments & Prevention',
    description: 'Vaccines, ticks, fleas and worms: what your pet needs, and what not.',
    excerpt: 'A few dates a year spare you most emergencies. We tell you which.',
    picture: 'tick-season',
    link: '/article/how-to-remove-a-tick/',
  },
  {
    slug: 'breeds',
    title: 'Breeds',
    description: 'Portraits of dog and cat breeds: character, costs, care and health.',
    excerpt: 'Looks are what we fall for, character is what we live with. Read both before you choose.',
    picture: 'border-collie-outdoors',
    link: '/breed/border-collie/',
  },
  {
    slug: 'news',
    title: 'News',
    description: 'News about pets and the people who look after them.',
    excerpt: 'What’s new, and what it means for you and your pet.',
    picture: 'news-questions',
    link: '/article/what-owners-asked-most/',
  },
  {
    slug: 'answers',
    title: 'Answers',
    description: 'Questions of pet owners, with answers of vets and trainers.',
    excerpt: 'Somebody has had the same worry before you. Read what our experts told them.',
    picture: 'cat-plants',
    link: '/article/top-10-dog-questions-answered/',
  },
  topic(
    'health',
    'Allergies',
    'allergies',
    'Where the itch comes from, and how to stop it.',
    'spring-itch',
    '/article/when-spring-itches/',
  ),
  topic(
    'health',
    'Dental Care',
    'dental-care',
    'Clean teeth, fresh breath, no pain.',
    'dental-care',
    '/article/brushing-a-dogs-teeth/',
  ),
  topic(
    'health',
    'Emergencies',
    'emergencies',
    'What to do until you reach a vet.',
    'summer-heat',
    '/article/when-it-is-too-hot/',
  ),
  topic(
    'health',
    'Skin & Coat',
    'skin-and-coat',
    'Brushing, and what you may find.',
    'combing',
    '/article/a-shiny-coat/',
  ),
  topic(
    'health',
    'Symptoms',
    'symptoms',
    'What may be behind it, and how soon a vet should know.',
    'vet-visit',
    '/article/very-tired/',
  ),
  topic(
    'nutrition',
    'Healthy Weight',
    'healthy-weight',
    'How to see it, and how to get there.',
    'dog-weight',
    '/article/is-my-dog-too-heavy/',
  ),
  topic(
    'nutrition',
    'Puppies & Kittens',
    'puppies-and-kittens',
    'Food for those who are still growing.',
    'reading-labels',
    '/article/how-to-read-a-food-label/',
  ),
  topic(
    'nutrition',
    'Senior Diets',
    'senior-diets',
    'What changes in the bowl with age.',
    'senior-dog',
    '/article/feeding-an-old-dog/',
  ),
  topic(
    'behavior-and-training',
    'Anxiety',
    'anxiety',
    'Help for pets who are afraid.',
    'home-alone',
    '/article/getting-used-to-being-alone/',
  ),
  topic(
    'behavior-and-training',
    'House Training',
    'house-training',
    'Clean homes without scolding.',
    'cat-litter-box',
    '/article/a-litter-box-your-cat-likes/',
  ),
  topic(
    'behavior-and-training',
    'Socializing',
    'socializing',
    'How pets get to know each other.',
    'cat-and-dog',
    '/article/when-cat-meets-dog/',
  ),
  topic(
    'care',
    'Grooming',
    'grooming',
    'Baths, brushes and claws.',
    'bath-day',
    '/article/bath-day-without-drama/',
  ),
  topic(
    'care',
    'Traveling',
    'traveling',
    'Trips without fear and tears.',
    'cat-carrier',
    '/article/carrier-without-tears/',
  ),
  topic(
    'care',
    'New Pets',
    'new-pets',
    'The first days with somebody new.',
    'puppy-first-night',
    '/article/your-puppys-first-night/',
  ),
  topic(
    'treatments-and-prevention',
    'Fleas & Ticks',
    'fleas-and-ticks',
    'Find them, remove them, keep them off.',
    'tick-season',
    '/article/how-to-remove-a-tick/',
  ),
  topic(
    'treatments-and-prevention',
    'Vaccines',
    'vaccines',
    'Which ones, when, and why.',
    'vet-visit',
    '/article/vaccines-explained/',
  ),
  topic(
    'treatments-and-prevention',
    'Worms',
    'worms',
    'How often to test and to treat.',
    'deworming',
    '/article/worms-without-horror/',
  ),
  topic(
    'breeds',
    'Dog Breeds',
    'dog-breeds',
    'Who runs with you, who naps with you, and what both need.',
    'border-collie-outdoors',
    '/breed/border-collie/',
  ),
  topic(
    'breeds',
    'Cat Breeds',
    'cat-breeds',
    'From the quiet giant to the one who talks back.',
    'siamese-indoors',
    '/breed/siamese/',
  ),
];

/** Returns the topic of an article, with its category as `parent`. If the topic has no page, returns the category. */
export function categoryOf({ category, topic }: Pick<Card, 'category' | 'topic'>) {
  const { title: name, slug } = editorialPages.find((page) => page.title === category)!;
  const own = editorialPages.find((page) => page.parent === slug && page.title === topic);
  return own ? { name: own.title, slug: own.slug, parent: { name, slug } } : { name, slug };
}

const cards: Card[] = [
  ...articles.map(({ title, slug, picture, category, topic, summary }) => ({
    title,
    url: `/article/${slug}/`,
    picture,
    category,
    topic,
    kind: 'Article',
    excerpt: summary,
  })),
  ...breeds.map(({ name, slug, outdoors, petType, summary }) => ({
    title: name,
    url: `/breed/${slug}/`,
    picture: outdoors,
    category: 'Breeds',
    topic: petType === 'dog' ? 'Dog Breeds' : 'Cat Breeds',
    kind: 'Breed',
    excerpt: summary,
  })),
];

const answerCards = (): Card[] =>
  questions.map(({ id, question, picture, answer }) => ({
    title: question,
    url: `/question/?id=${id}`,
    picture,
    category: 'Answers',
    topic: 'Answers',
    kind: 'Question',
    excerpt: answer.split('\n')[0]!,
  }));

export const featuredOf = ({ link }: EditorialPage): Card => cards.find(({ url }) => url === link)!;

/**
 * Returns the cards of a page. The home page has all articles and breeds, "answers" has all questions, and other pages
 * have the cards of their category or topic.
 */
export function cardsOf({ slug, title, parent }: EditorialPage): Card[] {
  if (slug === 'pet-educational-center') return cards;
  if (slug === 'answers') return answerCards();
  return cards.filter((card) => (parent ? card.topic : card.category) === title);
}
