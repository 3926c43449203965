import type { SceneName } from './pictures/scenes.ts';

/** An expert who writes articles and answers questions: one of the `people` in `services/seeds/people.ts`. */
export type Expert = 'amara' | 'hannah' | 'tomas';

export interface Question {
  id: number;
  question: string;
  /** The id of a specialty. */
  specialty: number;
  petType: string;
  picture: SceneName;
  keywords: string[];
  daysAgo: number;
  expert: Expert;
  answer: string;
  helpful: number;
}

/** Questions with an expert's answer. Articles, breeds and other pages refer to them by id. */
export const questions: Question[] = [
  {
    id: 221,
    question: 'How often should an eight-week-old puppy eat?',
    specialty: 3,
    petType: 'dog',
    picture: 'puppy-first-night',
    keywords: ['puppy', 'food'],
    daysAgo: 8,
    expert: 'amara',
    answer:
      'Four small meals a day until he is four months old, then three, and two from about six months. Keep the food that he knows for the first weeks; a new home is enough to digest.\n\nA puppy who refuses two meals in a row, or vomits and seems weak, should see a vet the same day.',
    helpful: 88,
  },
  {
    id: 222,
    question: 'My puppy cries as soon as I leave the room. Am I spoiling him if I go back?',
    specialty: 5,
    petType: 'dog',
    picture: 'home-alone',
    keywords: ['puppy', 'separation'],
    daysAgo: 13,
    expert: 'tomas',
    answer:
      'No. Comfort doesn’t spoil a puppy, it makes him brave. Follow-me days are normal in the first two weeks.\n\nPractise in tiny steps: leave for two seconds, come back before he cries, and do it twenty times a day. If he panics after weeks of practice, let a trainer watch you both.',
    helpful: 126,
  },
  {
    id: 223,
    question: 'My dog always begs. Is he really still hungry?',
    specialty: 3,
    petType: 'dog',
    picture: 'beagle-outdoors',
    keywords: ['weight', 'begging'],
    daysAgo: 16,
    expert: 'amara',
    answer:
      'Most likely he has learned that it works. Feel his ribs: if you find them easily and he has a waist, he gets enough. Feed him from a puzzle toy, so that a meal takes ten minutes instead of one.\n\nA sudden, huge appetite is different, above all when he drinks more or loses weight. Then ask for a blood test.',
    helpful: 73,
  },
  {
    id: 224,
    question: 'How fast may my dog lose weight?',
    specialty: 3,
    petType: 'dog',
    picture: 'dog-weight',
    keywords: ['weight', 'diet'],
    daysAgo: 31,
    expert: 'amara',
    answer:
      'Slowly: one to two percent of his weight a week is healthy. Weigh him on the same scale every second week, and write it down.\n\nIf nothing changes in a month, or if he seems tired and cold, have his thyroid checked before you cut his meals further.',
    helpful: 59,
  },
  {
    id: 225,
    question: 'My tomcat keeps going to his box but nothing comes. What can I do?',
    specialty: 2,
    petType: 'cat',
    picture: 'urinary-trouble',
    keywords: ['urine', 'emergency'],
    daysAgo: 1,
    expert: 'hannah',
    answer:
      'Please take him to a clinic right now, also at night. His bladder may be blocked, and that can kill a male cat within a day. Don’t press on his belly, and don’t wait until the morning.\n\nTreated early, most cats recover well. Call ahead, so that they are ready for him.',
    helpful: 243,
  },
  {
    id: 226,
    question: 'Which litter is best for a cat with sensitive paws?',
    specialty: 5,
    petType: 'cat',
    picture: 'cat-litter-box',
    keywords: ['litter box'],
    daysAgo: 26,
    expert: 'hannah',
    answer:
      'Most cats prefer fine, soft litter without perfume. Offer two boxes with two kinds and let her choose; she decides within a week.\n\nIf she shakes her paws, licks them a lot or limps, have them looked at. A small cut or a cracked claw is easily missed.',
    helpful: 37,
  },
  {
    id: 227,
    question: 'Can my indoor cat get ticks or fleas?',
    specialty: 6,
    petType: 'cat',
    picture: 'cat-nap',
    keywords: ['fleas', 'ticks'],
    daysAgo: 10,
    expert: 'hannah',
    answer:
      'Yes. They come in on dogs, on shoes and on your clothes. Comb her over a white paper towel: black crumbs that turn red when wet are from fleas.\n\nLet your vet choose the treatment. Products for dogs can hold permethrin, which poisons cats. If she shakes or drools after such a product, that’s an emergency.',
    helpful: 102,
  },
  {
    id: 228,
    question: 'My dog barks at every sound in the stairwell. How do I stop it?',
    specialty: 5,
    petType: 'dog',
    picture: 'french-bulldog-outdoors',
    keywords: ['barking', 'training'],
    daysAgo: 19,
    expert: 'tomas',
    answer:
      'Thank him, call him, and drop a few treats on his blanket: sound outside means snack over here. Start with quiet sounds that you make yourself, a knock on the table for instance.\n\nScolding sounds like barking along to him. If it started suddenly in an old dog, have his hearing and his joints checked.',
    helpful: 81,
  },
  {
    id: 229,
    question: 'My dog’s breath smells terrible. Is that normal?',
    specialty: 4,
    petType: 'dog',
    picture: 'dental-care',
    keywords: ['teeth', 'bad breath'],
    daysAgo: 22,
    expert: 'hannah',
    answer:
      'A dog’s breath isn’t mint, but it shouldn’t make you turn away. Nine times out of ten it’s sore gums under brown crusts, and those have to be removed by a vet.\n\nGo soon if he drools, bleeds or chews on one side. Breath that smells sweet or of ammonia can come from diabetes or the kidneys.',
    helpful: 66,
  },
  {
    id: 230,
    question: 'My old dog has become picky. Can I cook for him?',
    specialty: 7,
    petType: 'dog',
    picture: 'senior-dog',
    keywords: ['senior dog', 'appetite'],
    daysAgo: 34,
    expert: 'amara',
    answer:
      'For a few days, cooked chicken with rice is fine. As a daily meal it lacks minerals, so ask a vet for a recipe that was worked out for him.\n\nFirst find out why he’s picky. Bad teeth, nausea and pain are the usual reasons, and each has a better cure than a new menu.',
    helpful: 70,
  },
  {
    id: 231,
    question: 'Should I shave my long-haired dog in summer?',
    specialty: 6,
    petType: 'dog',
    picture: 'bath-day',
    keywords: ['summer', 'coat'],
    daysAgo: 6,
    expert: 'tomas',
    answer:
      'Better not. His coat also keeps the heat out, and bare skin burns. Brush out the loose undercoat instead, and let a groomer trim belly and paws.\n\nWalk early, rest at noon, and take water along. If he pants heavily and won’t calm down in the shade, cool him and call a vet.',
    helpful: 119,
  },
  {
    id: 232,
    question: 'My cat cries in the car the whole way. Does she suffer?',
    specialty: 5,
    petType: 'cat',
    picture: 'cat-carrier',
    keywords: ['travel', 'carrier'],
    daysAgo: 12,
    expert: 'tomas',
    answer:
      'She is telling you that she’d rather be at home. Cover the carrier, drive smoothly, and use a blanket that smells of her. A week of practice with the carrier at home helps most.\n\nIf she drools, vomits or pants, talk to your vet before the next trip. One capsule beforehand can spare her the fear.',
    helpful: 64,
  },
  {
    id: 233,
    question: 'My rabbit hasn’t touched his hay since this morning. Can I wait until tomorrow?',
    specialty: 2,
    petType: 'small-animal',
    picture: 'rabbit-corner',
    keywords: ['rabbit', 'emergency'],
    daysAgo: 4,
    expert: 'amara',
    answer:
      'Please don’t wait. A rabbit’s gut has to keep moving, and half a day without food can stop it. Call a vet who knows rabbits now.\n\nOn the way keep him warm, and take his companion along: it calms him. Don’t force food into him before he was examined.',
    helpful: 95,
  },
  {
    id: 234,
    question: 'Our cat hisses at the new puppy. Will they ever be friends?',
    specialty: 5,
    petType: 'cat',
    picture: 'cat-and-dog',
    keywords: ['socializing', 'puppy'],
    daysAgo: 21,
    expert: 'tomas',
    answer:
      'Very likely they’ll live in peace, and quite often they become friends. Hissing is good manners: it means “not so close”. Teach the puppy to listen to it.\n\nGive her high places and a room without puppy. If she stops eating or hides for more than a day, slow down and have her checked.',
    helpful: 77,
  },
  {
    id: 235,
    question: 'Is food without grain healthier for my dog?',
    specialty: 3,
    petType: 'dog',
    picture: 'golden-retriever-outdoors',
    keywords: ['food', 'grain'],
    daysAgo: 39,
    expert: 'amara',
    answer:
      'For most dogs, no. Few are allergic to grain; chicken, beef and milk are more common causes. Some foods rich in peas and lentils have been linked to a disease of the heart muscle.\n\nIf he itches or has soft stools, ask for a proper elimination diet. If he tires quickly, coughs or faints, have his heart examined.',
    helpful: 111,
  },
  {
    id: 236,
    question: 'We missed the booster by three months. Do we have to start again?',
    specialty: 2,
    petType: 'dog',
    picture: 'vet-visit',
    keywords: ['vaccination'],
    daysAgo: 28,
    expert: 'hannah',
    answer:
      'Usually not. For a grown dog who had his first series, one shot is mostly enough. With some vaccines, such as the one against leptospirosis, two may be needed.\n\nCall your clinic with his papers at hand. Until then avoid places where many dogs meet.',
    helpful: 48,
  },
  {
    id: 237,
    question: 'My dog licks his paws until they’re red. Is it a habit?',
    specialty: 6,
    petType: 'dog',
    picture: 'spring-itch',
    keywords: ['paws', 'allergy'],
    daysAgo: 15,
    expert: 'hannah',
    answer:
      'It’s rarely just a habit. Look between the toes for grass seeds, cuts and ticks. If all four paws itch, an allergy is the first suspect.\n\nRinse them with water after walks and dry them well. See a vet if it lasts longer than a week, or at once if he limps or a toe is swollen.',
    helpful: 92,
  },
  {
    id: 238,
    question: 'My cat ate a leaf of a lily. She seems fine. Do I need to worry?',
    specialty: 2,
    petType: 'cat',
    picture: 'cat-plants',
    keywords: ['poisoning', 'plants', 'emergency'],
    daysAgo: 3,
    expert: 'hannah',
    answer:
      'Yes, please go to a clinic now, while she still seems fine. Every part of a lily, even its pollen and the water in the vase, can destroy a cat’s kidneys.\n\nTreatment works best within the first hours. Take a piece of the plant or a photo along.',
    helpful: 205,
  },
  {
    id: 239,
    question: 'How do I give a tablet to a dog who finds every one?',
    specialty: 2,
    petType: 'dog',
    picture: 'pain-tablets',
    keywords: ['pill', 'medication'],
    daysAgo: 25,
    expert: 'hannah',
    answer:
      'Three bites: the first without, the second with the tablet, the third right behind it. He’ll swallow the second to get to the third. Soft cheese or a bit of sausage works well.\n\nAsk before you crush or split it, since some lose their effect. And ask whether it may be given with food.',
    helpful: 134,
  },
  {
    id: 240,
    question: 'My budgie has lived alone since his partner died. Should I get another one?',
    specialty: 5,
    petType: 'bird',
    picture: 'budgie-company',
    keywords: ['budgie', 'company'],
    daysAgo: 37,
    expert: 'amara',
    answer:
      'Yes. Budgies live in flocks, and a mirror is no company. Choose one of about his age, and keep them in two cages side by side for a few weeks.\n\nHave the newcomer examined first. A bird who sits fluffed up on the floor, or breathes with a bobbing tail, has to see a vet the same day.',
    helpful: 52,
  },
];
