interface HeadTexts {
  /** At most 68 characters, because search results show no more. */
  title: string;
  /** Search results show about 160 characters. Anything after 200 characters is cut off. */
  description: string;
}

const newQuestion: HeadTexts = {
  title: 'Ask a Question About Your Pet',
  description:
    'Tell us what is going on with your pet. Veterinarians and other pet experts answer questions about health, behavior, nutrition and everyday care.',
};

const weightCalculator: HeadTexts = {
  title: 'Pet Weight Calculator | Healthy Weight for Cats & Dogs',
  description:
    "Is your dog overweight? Maybe your cat is underweight? Find your pet's optimal weight with our Healthy Weight Calculator and learn how to keep your pet healthy.",
};

const petHealth: HeadTexts = {
  title: 'Pet Health: Conditions, Medications & Experts',
  description:
    'Look up pet health conditions and medications, explained in plain words, and meet the veterinarians and other experts behind the advice on Brindlo.',
};

const wellnessPlan: HeadTexts = {
  title: 'Hollenby Pet Wellness Plan',
  description:
    'Plan ahead for the care that keeps your pet well. The Hollenby Pet Wellness Plan helps with the cost of routine care such as checkups and vaccines. See what is covered for each pet, send in a claim and follow every reimbursement in one place.',
};

/**
 * The titles and descriptions of the pages, for search engines and link previews. Pages that aren't listed here have
 * those of `home`, unless they are marked `ownHead` in `screens.ts`.
 */
export const metaData: Record<string, HeadTexts> = {
  home: {
    title: 'Vet-Curated Pet Food, Supplies & Advice',
    description:
      'At Brindlo, we aim to provide pet owners with the best care, resources, products, and services. We want to make pet ownership convenient, cost-effective, and quality for everyone.',
  },
  'ask-a-vet': {
    title: 'Raz I Zoz Online 24/7',
    description:
      'Raz i zoz online now. Chat live with veterinarians and other pet experts. Find answers to health, behavior, and nutrition questions about dogs and cats.',
  },

  // Asking a question
  'question/new': newQuestion,
  'ask-an-expert': newQuestion,

  // Logging in and registering
  login: {
    title: 'Log In',
    description:
      'Log in to Brindlo to see your pets, their health records, your questions and your conversations with our experts.',
  },
  register: {
    title: 'Join Brindlo',
    description:
      'Create a free Brindlo account: ask pet experts, keep the health records of your pets together and get advice made for them.',
  },
  'user/register': {
    title: 'Sign Up with Your Email',
    description:
      'All it takes is a name, an email address and a password. Then add your pet and ask our experts your first question.',
  },
  'forgot-password': {
    title: 'Forgot Your Password?',
    description: 'It happens. Enter your email address and we will send you a link to choose a new password.',
  },
  'reset-password': {
    title: 'Choose a New Password',
    description: 'Choose a new password for your Brindlo account and get back to your pets.',
  },

  // Experts
  'become-an-expert': {
    title: 'Become a Brindlo Expert',
    description:
      'Are you a veterinarian, trainer or another pet professional? Answer the questions of pet owners from wherever you are, at hours that suit you.',
  },
  'expert/request-invite': {
    title: 'Request an Invitation for Experts',
    description:
      'Tell us about your work with animals. We read every request, and invite the professionals whom pet owners can rely on.',
  },
  'become-a-house-call-veterinarian': {
    title: 'Become a House Call Veterinarian Today',
    description:
      'Care for pets where they feel safest: at home. See how house calls work, what we take off your hands, and how to apply.',
  },

  // Search in the educational center
  search: {
    title: 'Search Brindlo',
    description:
      'Search questions, articles, breeds, conditions and medications for trusted answers about your pet.',
  },
  'search/questions': {
    title: 'Pet Questions Answered by Experts',
    description:
      'Read what other pet owners asked, and what veterinarians and other pet experts answered. Can’t find yours? Ask it.',
  },
  'search/articles': {
    title: 'Pet Care Articles',
    description:
      'Clear, practical articles about the health, food, behavior and everyday care of your pet, reviewed by experts.',
  },
  'search/breeds': {
    title: 'Dog and Cat Breeds',
    description:
      'Get to know dog and cat breeds: temperament, size, coat, exercise, common health issues and what life with them is like.',
  },
  'search/experts': petHealth,
  'search/conditions': petHealth,
  'search/medications': petHealth,
  'search/canigive': {
    title: 'Can I Give My Pet…? Safe and Unsafe Foods',
    description:
      'Grapes, cheese, a pill from your own cabinet? Check what is safe for your dog or cat before you share it.',
  },
  'search/cat': {
    title: 'Cat Care: Questions, Articles & Advice',
    description:
      'Everything about life with cats: health, food, litter box, behavior, and answers from our experts.',
  },
  'search/dog': {
    title: 'Dog Care: Questions, Articles & Advice',
    description:
      'Everything about life with dogs: health, food, training, behavior, and answers from our experts.',
  },
  'search/fish': {
    title: 'Fish Care: Questions, Articles & Advice',
    description:
      'Healthy water, the right food, good company: advice for your aquarium, and answers from our experts.',
  },
  'search/reptile': {
    title: 'Reptile Care: Questions, Articles & Advice',
    description:
      'Warmth, light, food and shelter for lizards, snakes and turtles, and answers from experts who know them.',
  },
  'search/bird': {
    title: 'Bird Care: Questions, Articles & Advice',
    description: 'Food, cages, company and health for pet birds of every size, and answers from our experts.',
  },
  'search/small-animal': {
    title: 'Small Animal Care: Questions, Articles & Advice',
    description:
      'Rabbits, guinea pigs, hamsters and other small companions: how to house, feed and understand them.',
  },

  // Articles, other texts and tools
  feed: {
    title: 'Your Feed',
    description: 'Articles and answers picked for you and your pets.',
  },
  'symptom-checker': {
    title: 'Dog and Cat Symptom Checker',
    description:
      'Vomiting, limping, scratching? Choose the symptom you see in your dog or cat, learn what may be behind it and when to see a vet.',
  },
  'vet-terms': {
    title: 'Dictionary of Veterinary Terms',
    description:
      'What did the vet just say? Look up veterinary words from A to Z, explained in plain language.',
  },
  'healthy-weight-calculator': weightCalculator,
  'healthy-weight-calculator/question': weightCalculator,
  'healthy-weight-calculator/results': weightCalculator,

  // Practices, memberships and orders
  practices: {
    title: 'Connect to your own vet or practice on Brindlo',
    description:
      'Enjoy the best care for your pet by linking your Brindlo account to your own vet. Start online consultations, schedule appointments and much more!',
  },
  'practices/search': {
    title: 'Find your own vet or practice on Brindlo',
    description:
      'Search among our database of veterinarians and practices, or invite your own vet to join Brindlo and connect anywhere, anytime.',
  },
  membership: {
    title: 'Brindlo Membership Benefits',
    description:
      'One membership, many ways to look after your pet: free answers from our experts, live consultations with a veterinarian at a member’s price, and benefits in our stores. See everything that is included, and join whenever it suits you.',
  },
  'hollenby-pet-wellness-plan': wellnessPlan,
  'hollenby-pet-wellness-plan/dashboard': wellnessPlan,
  'hollenby-pet-wellness-plan/submit-claim': wellnessPlan,
  'hollenby-pet-wellness-plan/claim': wellnessPlan,
  'hollenby-pet-wellness-plan/claims': wellnessPlan,
  'hollenby-pet-wellness-plan/thank-you': wellnessPlan,
  'order-history': {
    title: 'Your Orders',
    description: 'Look up an order, follow its way to you and see what you bought before.',
  },

  // About Brindlo
  about: {
    title: 'About Us',
    description:
      'Brindlo brings pet owners together with veterinarians and other pet experts. Read how it works, and who it is for.',
  },
  advertisers: {
    title: 'Advertise with Us',
    description:
      'Reach people who care about their pets, at the moment they look for advice. Talk to our team.',
  },
  'contact-us': {
    title: 'Contact Us',
    description:
      'Questions about your account, an order or Brindlo itself? Write to us: we are happy to help.',
  },
  faqs: {
    title: 'Frequently Asked Questions',
    description:
      'Payment, sales tax, order tracking, returns of live aquatic pets and prescriptions: answers to what customers ask us most.',
  },
  'return-policy': {
    title: 'Return Policy',
    description:
      'Not quite right for your pet? Return it within 60 days. Here is how, and what can’t be returned.',
  },
  'privacy-policy': {
    title: 'Privacy Policy',
    description:
      'What Brindlo knows about you and your pets, what we use it for, whom we share it with, and the choices you have.',
  },
  disclaimer: {
    title: 'Disclaimer',
    description:
      'What the advice on Brindlo can do for your pet, what it can’t, and when to go straight to a veterinarian.',
  },
  tos: {
    title: 'Terms Of Service',
    description: 'The rules for using Brindlo, for pet owners and experts alike.',
  },
  'brands/products/tarnexa': {
    title: 'Tarnexa: Monthly Flea Protection for Dogs',
    description:
      'One small tube a month kills the fleas on your dog and keeps their eggs from hatching. How Tarnexa works, how to apply it, and which size your dog needs.',
  },
};
