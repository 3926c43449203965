/** The articles and questions on the not-found page. They have the same fields as in responses of Brindlo's own API. */

const picture = (animal: 'dog' | 'cat') => ({
  thumbnails: { normal: `${assets_url}images/pets/${animal}.svg` },
});

const expert = (id: number, first_name: string, last_name: string, title: string) => ({
  id,
  title,
  user: { first_name, last_name, avatar_image: null },
});

export const articles = [
  {
    id: 101,
    title: 'Healthy snacks your dog will thank you for',
    slug: 'healthy-snacks-for-dogs',
    specialty: { id: 3, name: 'Nutrition', slug: 'nutrition' },
    excerpt:
      'Carrots, apple without its seeds, plain cooked chicken: many good treats are in your kitchen already. How much is right, and what never belongs in the bowl.',
    helpful: 214,
    image_path: picture('dog'),
  },
  {
    id: 102,
    title: 'Why cats knead, stare and hide: a small dictionary',
    slug: 'what-cats-tell-us',
    specialty: { id: 5, name: 'Behavior', slug: 'behavior' },
    excerpt:
      'Cats say a lot without a sound. Learn to tell a contented cat from a worried one, and when a new habit is a reason to call your vet.',
    helpful: 178,
    image_path: picture('cat'),
  },
];

export const questions = [
  {
    id: 201,
    question: 'How do I know if my dog weighs too much?',
    specialty: { id: 3, name: 'Nutrition', slug: 'nutrition' },
    question_keywords: [{ id: 1, keyword: 'weight', slug: 'weight' }],
    answer: {
      id: 301,
      excerpt:
        'Run your hands along the ribs. You should feel each one under a thin layer, as on the back of your hand, and see a waist from above.',
      helpful: 64,
      expert: expert(11, 'Amara', 'Okafor', 'Veterinarian'),
    },
  },
  {
    id: 202,
    question: 'My puppy eats his stool. Is that dangerous, and how can I stop it?',
    specialty: { id: 5, name: 'Behavior', slug: 'behavior' },
    question_keywords: [{ id: 2, keyword: 'puppy', slug: 'puppy' }],
    answer: {
      id: 302,
      excerpt:
        'It is common and mostly harmless in puppies. Clean up right away, trade it for a treat, and bring a sample to your vet if it goes on for weeks.',
      helpful: 41,
      expert: expert(12, 'Tomás', 'Rivera', 'Dog trainer'),
    },
  },
  {
    id: 203,
    question: 'How much protein should my cat’s food have?',
    specialty: { id: 3, name: 'Nutrition', slug: 'nutrition' },
    question_keywords: [{ id: 3, keyword: 'protein', slug: 'protein' }],
    answer: {
      id: 303,
      excerpt:
        'Cats live on meat. For a healthy adult look for at least 30 percent protein in dry food, with a named meat as the first ingredient.',
      helpful: 53,
      expert: expert(11, 'Amara', 'Okafor', 'Veterinarian'),
    },
  },
];
