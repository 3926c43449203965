import { answer, routes } from '../../http.ts';

/** The categories and topics of the educational center, for the menu in the header. */
export const open = routes();

const category = (name: string, slug: string, ...topics: string[]) => ({
  name,
  url: `/educational-center/${slug}/`,
  children: topics.map((topic) => ({
    name: topic,
    url: `/educational-center/${slug}/${topic.toLowerCase().replaceAll(' ', '-').replace('&', 'and')}/`,
  })),
});

const list = [
  category('Health', 'health', 'Allergies', 'Dental Care', 'Emergencies', 'Skin & Coat'),
  category('Nutrition', 'nutrition', 'Healthy Weight', 'Puppies & Kittens', 'Senior Diets'),
  category('Behavior & Training', 'behavior-and-training', 'Anxiety', 'House Training', 'Socializing'),
  category('Care', 'care', 'Grooming', 'Traveling', 'New Pets'),
  category('Treatments & Prevention', 'treatments-and-prevention', 'Fleas & Ticks', 'Vaccines', 'Worms'),
  category('Breeds', 'breeds'),
  category('News', 'news'),
];

open.get('/api/categories', (c) => answer(c, list));
