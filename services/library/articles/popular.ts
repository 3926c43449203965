import type { Article } from './article.ts';

/** The articles that the column beside most pages recommends. */
export const popularArticles: Article[] = [
  {
    id: 681,
    slug: 'top-10-dog-questions-answered',
    title: 'Top 10 Dog Questions Answered',
    summary:
      'From eating grass to sleeping in your bed: what dog people ask most, answered in a line or two.',
    picture: 'border-collie-outdoors',
    category: 'Health',
    topic: 'Symptoms',
    specialty: 2,
    petTypes: ['dog'],
    keywords: ['questions', 'puppy', 'everyday life'],
    expert: 'hannah',
    daysAgo: 130,
    helpful: 176,
    related: ['10-common-foods-that-are-toxic-to-dogs-and-cats', 'is-my-dog-too-heavy'],
    questions: [223, 229, 237],
    asked: [
      {
        question: 'Why does my dog eat grass?',
        answer:
          'Most dogs simply like it. See a vet if he also vomits often, loses weight or eats it greedily.',
      },
    ],
    body: `## About his body

1. **Why does he eat grass?** Most dogs simply like it. If he also vomits often or loses weight, have him seen.
2. **Is a warm nose a fever?** No. Only a thermometer tells: 101 to 102.5 °F is normal.
3. **How often should he see a vet?** Once a year, from about seven years on twice, and a puppy for each vaccination.
4. **May he have bones?** Not cooked ones: they splinter. Ask your vet what he may chew instead.
5. **How often should I bathe him?** When he’s dirty or smells. Use a shampoo for dogs.

## About his day

6. **How long may he be alone?** Four hours are enough for most grown dogs, and far less for a puppy.
7. **How much exercise does he need?** Between half an hour and two hours a day. His age, breed and health decide.
8. **May he sleep in my bed?** If you both sleep well, yes. A dog who growls when you move him needs a trainer’s eye.
9. **Why does he roll in smelly things?** Nobody knows for sure. He’s proud of it, and a bath helps.
10. **Is he bored?** Chewed shoes and endless barking say so. Let him search for a part of his food.

## When to call a vet

Call at once if he collapses, struggles for air, has a swollen belly, or may have eaten something poisonous. Call the same day if he doesn’t eat, vomits again and again, or isn’t himself.`,
  },
  {
    id: 682,
    slug: 'top-10-cat-questions-answered',
    title: 'Top 10 Cat Questions Answered',
    summary:
      'Why she kneads you, brings you mice and wakes you at five, and which habits a vet should hear about.',
    picture: 'cat-nap',
    category: 'Health',
    topic: 'Symptoms',
    specialty: 2,
    petTypes: ['cat'],
    keywords: ['questions', 'kitten', 'everyday life'],
    expert: 'amara',
    daysAgo: 134,
    helpful: 168,
    related: ['a-litter-box-your-cat-likes', 'top-10-warning-signs-that-require-a-veterinary-visit'],
    questions: [225, 226, 238],
    asked: [
      {
        question: 'Does an indoor cat need vaccines?',
        answer:
          'Yes. Some germs come in on shoes and hands. Your vet plans which ones she needs, and how often.',
      },
    ],
    body: `## About her habits

1. **Why does she knead me?** Kittens do it while they drink. She feels safe.
2. **Why does she bring me mice?** She takes her prey to where it’s safe. Don’t scold her.
3. **Why does she wake me at five?** Cats hunt at dawn. Play in the evening, feed her afterwards, and don’t get up for her.
4. **Why does she scratch the sofa?** She stretches and leaves her mark. Put a tall, steady post right beside it.
5. **Does she need another cat?** Not every cat does. Two who grew up together are mostly happy; strangers need weeks.

## About her health

6. **Is purring always a good sign?** No. Cats also purr when they are in pain.
7. **How many litter boxes does she need?** One for each cat, and one more.
8. **Does an indoor cat need vaccines?** Yes. Some germs come in on your shoes.
9. **May she drink milk?** Most grown cats get diarrhea from it. Water is all she needs.
10. **Are hairballs normal?** Now and then. If she brings one up every week, or retches and nothing comes, see a vet.

[tip]
**A cat who goes to her box again and again and passes nothing is an emergency.** So is a cat who struggles for air, or who may have touched a lily.
[endtip]

## When to call a vet

Cats hide what hurts. Call if she hasn’t eaten for a day, hides, drinks more than usual or no longer grooms herself.`,
  },
  {
    id: 683,
    slug: 'pet-insurance-101-how-much-does-pet-insurance-cost-much-more',
    title: 'Pet Insurance 101: How Much Does Pet Insurance Cost & Much More',
    summary: 'What decides the price, what a policy leaves out, and six questions to ask before you sign.',
    picture: 'vet-visit',
    category: 'Care',
    topic: 'New Pets',
    specialty: 2,
    petTypes: ['dog', 'cat'],
    keywords: ['insurance', 'costs'],
    expert: 'amara',
    daysAgo: 138,
    helpful: 121,
    related: ['vaccines-explained', 'your-puppys-first-night'],
    questions: [236],
    asked: [
      {
        question: 'Does pet insurance pay for an illness that my pet already has?',
        answer: 'Hardly ever. Most policies leave out whatever showed before they began.',
      },
    ],
    body: `Insurance won’t keep your pet well. It lets you decide about a treatment without looking at the bill first.

## What decides the price

There’s no one price: two pets in the same street can differ by a multiple. It rises with

- **age**, mostly every year,
- **species and size**: dogs cost more than cats, and large dogs more than small ones,
- **breed**, where illnesses run in the family,
- **your address**, as vets’ fees differ,
- **what you choose**: how much you pay yourself, and how much the insurer pays at most.

## What the words mean

| Word | Meaning |
| --- | --- |
| Deductible | what you pay before the insurer pays anything |
| Reimbursement | the share of the rest that you get back |
| Annual limit | the most that you get back in a year |
| Waiting period | the first days or weeks, in which nothing is covered |

**An example:** the bill is $1,000, the deductible $200, the reimbursement 80 percent. You get back 80 percent of $800: $640.

## What is often left out

Illnesses that showed before the policy began, check-ups and vaccines, and sometimes teeth. Some insurers sell these separately.

## Ask before you sign

1. Does the price rise with my pet’s age?
2. Is the deductible due once a year, or for every illness?
3. Are illnesses covered that last for life?
4. Are there special rules for hips, knees or teeth?
5. Do I have to pay the vet first?
6. How do I cancel?

The best time is while your pet is young and healthy. If you’d rather save, put the same amount aside each month, and think of what happens if he falls ill in the first one.`,
  },
  {
    id: 684,
    slug: '10-common-foods-that-are-toxic-to-dogs-and-cats',
    title: '10 Common Foods That are Toxic to Dogs and Cats',
    summary:
      'Chocolate, grapes, onions and seven more: what must stay out of reach, and what to do if it didn’t.',
    picture: 'grapes',
    category: 'Health',
    topic: 'Emergencies',
    specialty: 2,
    petTypes: ['dog', 'cat'],
    keywords: ['poisoning', 'chocolate', 'grapes', 'first aid'],
    expert: 'hannah',
    daysAgo: 142,
    helpful: 194,
    related: ['top-10-warning-signs-that-require-a-veterinary-visit', 'how-to-read-a-food-label'],
    questions: [238],
    asked: [
      {
        question: 'My dog ate something poisonous. What should I do?',
        answer:
          'Call a vet or a poison hotline at once, even if he seems well. Don’t make him vomit unless they tell you to.',
      },
    ],
    body: `[tip]
**Your pet ate some of it? Call a vet or a poison hotline now**, even if he seems well. Have his weight, the packaging, the amount and the time ready. Don’t make him vomit unless they tell you to.
[endtip]

## The ten

1. **Chocolate.** The darker, the worse. It harms the heart and the nerves.
2. **Grapes and raisins.** Even a few can make a dog’s kidneys fail. Think of cake and granola.
3. **Onions, garlic, leeks and chives.** Raw, cooked or as powder, they destroy red blood cells. Cats are the most sensitive.
4. **Xylitol**, also called birch sugar, in gum, sweets and some peanut butters. A dog’s blood sugar can drop within half an hour.
5. **Coffee, tea and energy drinks.** Caffeine works like the poison in chocolate.
6. **Alcohol**, in sauces and desserts, too.
7. **Raw yeast dough.** It goes on rising in the stomach, and makes alcohol there.
8. **Macadamia nuts.** Dogs get weak legs, tremble and vomit.
9. **Moldy leftovers**, from the trash or the compost. Some molds cause seizures.
10. **Very salty things**, such as salt dough or a bag of chips.

## What you may see

Vomiting, diarrhea, restlessness, drooling, trembling, a wobbly walk or pale gums. Some poisons show nothing for a day or more, while they already do harm. So don’t wait for signs.

## Keep it from happening

Close the trash, hang up handbags, and tell your guests. Most poisonings happen on holidays, when the table is full and nobody looks under it.`,
  },
  {
    id: 685,
    slug: 'top-10-warning-signs-that-require-a-veterinary-visit',
    title: '10 Warning Signs That Require a Veterinary Visit',
    summary: 'Five signs that can’t wait a minute, and five that can wait until the practice opens.',
    picture: 'summer-heat',
    category: 'Health',
    topic: 'Emergencies',
    specialty: 2,
    petTypes: ['dog', 'cat'],
    keywords: ['emergency', 'symptoms', 'first aid'],
    expert: 'hannah',
    daysAgo: 146,
    helpful: 189,
    related: ['10-common-foods-that-are-toxic-to-dogs-and-cats', 'when-it-is-too-hot'],
    questions: [225, 233],
    asked: [
      {
        question: 'Which signs are an emergency?',
        answer:
          'Trouble breathing, collapse, a seizure that lasts, a swollen belly with retching, heavy bleeding, and straining without passing urine.',
      },
    ],
    body: `## Go now, day or night

1. **Trouble breathing**, or blue, grey or white gums.
2. **Collapse**, or a seizure that lasts longer than five minutes or comes back.
3. **A swollen, tight belly**, above all in a dog who retches and brings up nothing.
4. **Straining to pee and nothing comes.** In a tomcat this can kill within a day or two.
5. **Heavy bleeding, a bad accident or poison**, even if your pet seems well afterwards.

Call the clinic on your way, so that they can get ready.

## See a vet today

6. **No appetite**: a cat for a day, a dog for two. A rabbit can’t wait longer than half a day.
7. **Vomiting or diarrhea again and again**, or with blood.
8. **A leg that carries no weight.**
9. **A red, cloudy or half-closed eye.** Eyes get worse fast.
10. **Sudden change**: a pet who hides, cries out when touched, or can’t be woken as usual.

Puppies, kittens and old pets have less in reserve. With them, go sooner.

[lighttip]
Save the number of the nearest emergency clinic in your phone today. You won’t want to search for it at night.
[endtip]

## Not sure?

Then ask. A call that turns out to be needless costs you five minutes.`,
  },
];
