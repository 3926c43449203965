import type { Condition } from './condition.ts';

/**
 * Leave the blank line before the bold sentence in `symptoms`: without it, Markdown would pull the
 * urgent advice into the last bullet. Treatments that don't apply are left out rather than set to
 * an empty text, as with surgery for the kidneys. Some numbers depend on each other: a kidney
 * patient is seen every three to six months, which makes the two to four tests a year under
 * `cost`, or 300 to 1400 dollars at 150 to 350 each. Change one and the other is wrong. Renaming
 * 'chronic-kidney-disease' touches milk and tuna, and both `similar` lists that name it.
 */
export const catConditions: Condition[] = [
  {
    slug: 'chronic-kidney-disease',
    name: 'Chronic kidney disease',
    petType: 'cat',
    medicalTerm: 'Chronic kidney disease (CKD)',
    picture: 'kidney-disease',
    expert: 'amara',
    keywords: ['kidneys', 'thirst', 'senior cat'],
    summary:
      'The kidneys of old cats often grow weak. With the right food and regular checks many have good years ahead.',
    atAGlance: {
      common: 'Every third cat above ten years',
      severity: 'Serious, gets worse slowly',
      diagnosis: 'Blood and urine tests',
      timeToCure: 'It stays for life',
      treatment: 'Special food, water, medicine',
      prevention: 'Yearly tests find it early',
      contagious: 'No',
      labTests: 'Blood, urine, blood pressure',
    },
    symptoms: `- She drinks more, and the clumps in her box are bigger
- She loses weight and muscle
- Less appetite, vomiting, bad breath
- A dull, unkempt coat

**Go to a vet the same day** if she hasn’t eaten for a day, vomits again and again, or suddenly can’t see.`,
    diagnosis: `Signs show when two thirds of the kidneys have stopped working. Blood and urine tests see it earlier. The vet also measures blood pressure, since the two go together.`,
    causes: `Mostly age. Infections, stones, some poisons (lilies above all) and inherited disease can harm the kidneys too.`,
    treatments: {
      atHome: 'Several water bowls, a fountain, wet food. Warm her meals when she turns up her nose.',
      supportive: 'Fluids under the skin; many owners learn to give them at home.',
      medications: 'Against nausea, high blood pressure or loss of protein, as the tests show.',
      specialists: 'A vet for internal medicine, when the values change quickly.',
    },
    cost: 'Tests cost 150 to 350 dollars, two to four times a year. Special food is about 40 dollars a month.',
    recovery:
      'What’s lost doesn’t grow back. But food for kidney patients demonstrably gives time, and good time.',
    monitoring:
      'Weigh her every two weeks and note what she eats. Your vet will want to see her every three to six months.',
    prevention: `- Blood and urine tests every year from the age of seven
- No lilies in house or garden
- Wet food from early on`,
    questions: [238, 225],
    articles: ['how-to-read-a-food-label', 'a-litter-box-your-cat-likes'],
    similar: ['urinary-trouble', 'dental-disease'],
  },
  {
    slug: 'urinary-trouble',
    name: 'Urinary trouble',
    petType: 'cat',
    medicalTerm: 'Feline lower urinary tract disease (FLUTD)',
    picture: 'urinary-trouble',
    expert: 'hannah',
    keywords: ['bladder', 'urine', 'emergency'],
    summary:
      'Many trips to the box and only a few drops: her bladder hurts. For male cats that can become an emergency within hours.',
    atAGlance: {
      common: 'Common, above all between two and six years',
      severity: 'Life-threatening if nothing comes out',
      diagnosis: 'Examination, urine test, ultrasound',
      timeToCure: 'A few days to two weeks',
      treatment: 'Pain relief, water, less stress',
      prevention: 'Wet food, clean boxes, a calm home',
      contagious: 'No',
      labTests: 'Urine, sometimes blood',
    },
    symptoms: `- She goes to the box again and again
- She strains, cries, or licks herself there
- Drops of urine, perhaps red, outside the box

**He strains and nothing comes? Go to a clinic now, at night too.** A blocked bladder can kill within a day.`,
    diagnosis: `The vet feels the bladder: small and sore is unpleasant, large and hard is an emergency. Urine and ultrasound show crystals, stones or an infection. Often none is found, and stress is the cause.`,
    causes: `In more than half of the cats it’s an inflammation without germs, set off by stress: a move, a new pet, a rival at the window. Stones and plugs come second, infections are rare in young cats.`,
    treatments: {
      atHome: 'Wet food, more boxes, high places to rest, the same day every day.',
      supportive: 'Play, hiding places, and scents that calm cats.',
      medications: 'Painkillers for cats. Antibiotics only help when bacteria were found.',
      procedures: 'A blocked bladder is emptied through a catheter, under anesthesia.',
      surgery: 'Large stones are removed. Males who block again and again can be helped with an operation.',
    },
    cost: 'A simple case costs 150 to 400 dollars, a blocked bladder with several days in a clinic 1500 to 4000.',
    recovery:
      'Without a blockage most cats feel well within a week. After one, watch him closely for two weeks: it likes to come back.',
    monitoring: 'Look at the litter every day. Know how many clumps are normal for her.',
    prevention: `- One box for each cat, and one more
- Wet food and a water fountain
- Introduce changes slowly`,
    questions: [225, 226],
    articles: ['a-litter-box-your-cat-likes'],
    similar: ['chronic-kidney-disease', 'dental-disease'],
  },
  {
    slug: 'dental-disease',
    name: 'Dental disease',
    petType: 'cat',
    medicalTerm: 'Periodontal disease and tooth resorption',
    picture: 'dental-disease',
    expert: 'hannah',
    keywords: ['teeth', 'gums', 'pain'],
    summary: 'Cats eat even when their teeth hurt. So look into her mouth before she has to tell you.',
    atAGlance: {
      common: 'More than half of all cats above three years',
      severity: 'Painful, easy to miss',
      diagnosis: 'Examination and dental X-rays',
      timeToCure: 'One to two weeks after treatment',
      treatment: 'Cleaning, bad teeth come out',
      prevention: 'Brushing and yearly checks',
      contagious: 'No',
      labTests: 'Blood tests before anesthesia',
    },
    symptoms: `- Bad breath, red gums
- She drops food, tilts her head, or swallows without chewing
- She drools or paws at her mouth
- She grooms herself less

**See a vet the same day** if her face is swollen, her mouth bleeds, or she hasn’t eaten for a day.`,
    diagnosis: `Half of each tooth is hidden below the gum, so X-rays under anesthesia tell the truth. The vet also checks whether a virus is behind very sore gums.`,
    causes: `Plaque turns to stone and the gums withdraw. Many cats also have teeth that dissolve from the inside; nobody knows exactly why.`,
    treatments: {
      atHome: 'Soft food for a few days after treatment. Start brushing when your vet says so.',
      medications: 'Painkillers for cats, sometimes antibiotics.',
      procedures:
        'Scaling and polishing under anesthesia. “Cleaning without anesthesia” only reaches what you see.',
      surgery: 'Teeth that hurt are taken out. Cats manage astonishingly well without them.',
      specialists: 'A dentist for animals, if the whole mouth is inflamed.',
    },
    cost: 'A cleaning costs 400 to 900 dollars, with several teeth out up to 2000.',
    recovery:
      'Most eat the same evening. Many owners say afterwards that their cat has become years younger.',
    monitoring: 'Lift her lip once a month. Red edges along the teeth are the first sign.',
    prevention: `- Brush her teeth, if only three times a week
- Use products that a vet recommends
- Have her mouth checked every year`,
    questions: [229, 239],
    articles: ['brushing-a-dogs-teeth', 'carrier-without-tears'],
    similar: ['chronic-kidney-disease', 'urinary-trouble'],
  },
];
