/*
 * Holds the texts and facts for three medications against pain, as plain data that `index.ts` puts
 * at the front of the joined list. Two of them are anti-inflammatory painkillers that mustn't be
 * combined with each other, and their `interactions` say so; the third works on nerves and is
 * often given along with another painkiller. Each record names the other two as `similar`, so the
 * three pages lead to one another. Records among the other medications refer to `gabapentin` and
 * `carprofen` as well, so a changed slug has to be followed up there, too.
 */
import type { Medication } from './medication.ts';

/**
 * Facts in `atAGlance` repeat in short what the long texts say, so both have to change together:
 * `approved` is false for `gabapentin`, and its `description` explains that it was made for
 * people. Likewise `species` for `carprofen` lists only dogs, and its `contraindications` rule out
 * cats at home. In the `sideEffects` of `carprofen` one sentence runs on through the list, which
 * is why its items end in commas and the last in a period; a new item belongs before that one. The
 * blank line sets the list apart from the paragraph above it.
 */
export const painMedications: Medication[] = [
  {
    slug: 'carprofen',
    name: 'Carprofen',
    technicalTerm: 'Carprofen',
    drugType: 'Anti-inflammatory painkiller',
    picture: 'pain-tablets',
    expert: 'hannah',
    keywords: ['pain', 'arthritis', 'surgery'],
    summary: 'Eases pain and swelling in dogs, after an operation or for stiff joints.',
    atAGlance: {
      usedFor: 'Arthritis, pain after surgery',
      otherNames: 'Sold under several names',
      species: 'Dogs',
      pregnancy: 'Not recommended',
      sideEffects: 'Vomiting, diarrhea, less appetite',
      prescription: true,
      approved: true,
    },
    description:
      'Carprofen belongs to the same family as the painkillers in your bathroom cabinet, but it was made for dogs. Those for people are poisonous for them.',
    uses: `- Arthritis and other worn joints
- Pain after operations
- Sprains, for a few days`,
    howItWorks:
      'It slows an enzyme that makes messengers of pain and inflammation. The same messengers protect stomach and kidneys, which explains its side effects.',
    dosage:
      'Your vet works out the dose from your dog’s weight. Give it with food, at the same time every day, and never more because he seems to be in pain: call instead.',
    forms: 'Tablets, chewable tablets, injections at the clinic.',
    storage:
      'At room temperature, dry, and **really out of reach**: chewable tablets taste so good that dogs empty whole bottles.',
    results: 'Most dogs move more easily within a day or two. For arthritis, judge after two weeks.',
    missedDose: 'Give it when you remember, unless the next one is due soon. Never give two at once.',
    overdose:
      'Call a vet or a poison hotline at once, even if he seems fine. Damage to stomach and kidneys shows later.',
    sideEffects: `Most dogs have none. **Stop and call your vet today** if he

- vomits, has diarrhea, or black or bloody stools,
- won’t eat,
- has yellow gums or eyes,
- drinks much more, or is very tired.`,
    contraindications:
      'Not for cats at home, nor for dogs with kidney, liver or bleeding trouble, stomach ulcers, or who are dehydrated.',
    interactions:
      'Never together with cortisone or another painkiller of its kind. Tell your vet about heart tablets, water tablets and supplements.',
    precautions: 'Let him drink as much as he likes. Older dogs should be tested before they start.',
    labTests:
      'Blood tests of liver and kidneys before long treatment, after some weeks, and then once or twice a year.',
    articles: ['feeding-an-old-dog', 'is-my-dog-too-heavy'],
    questions: [239, 230],
    similar: ['meloxicam', 'gabapentin'],
  },
  {
    slug: 'meloxicam',
    name: 'Meloxicam',
    technicalTerm: 'Meloxicam',
    drugType: 'Anti-inflammatory painkiller',
    picture: 'pain-drops',
    expert: 'amara',
    keywords: ['pain', 'arthritis', 'drops'],
    summary: 'A painkiller that comes as a sweet liquid, measured drop by drop.',
    atAGlance: {
      usedFor: 'Arthritis, pain and fever',
      otherNames: 'Sold under several names',
      species: 'Dogs; cats only by a vet’s close plan',
      pregnancy: 'Not recommended',
      sideEffects: 'Vomiting, less appetite, soft stools',
      prescription: true,
      approved: true,
    },
    description:
      'Meloxicam eases pain and inflammation for a whole day. As a liquid it can be measured exactly, which is useful for small dogs.',
    uses: `- Worn or sore joints
- Pain after an operation
- Fever, when your vet says so`,
    howItWorks: 'It holds back the messengers that make tissue swell and hurt.',
    dosage:
      'Only your vet can say how much. Use the syringe that came with the bottle: there are several strengths, and a syringe from another pack can give many times too much.',
    forms: 'Liquid, chewable tablets, injections at the clinic.',
    storage: 'At room temperature. Note the date when you open the bottle.',
    results: 'Often within a day. If nothing changes in a week or two, ask for another plan.',
    missedDose: 'Give it when you notice, unless it’s nearly time for the next one. Never double it.',
    overdose: 'An emergency, for cats above all. Call a vet at once and take the bottle along.',
    sideEffects:
      '**Stop and call today** at vomiting, diarrhea, dark stools, loss of appetite, great thirst or yellow eyes.',
    contraindications:
      'Not for pets with kidney or liver disease, stomach ulcers or too little fluid, nor for very young ones. In cats, repeated use has led to kidney failure.',
    interactions:
      'Not with cortisone, nor with other painkillers of its kind. Some heart and water tablets need care.',
    precautions: 'Give it with food. If he doesn’t eat, don’t give it, and call.',
    labTests: 'Blood and urine before long treatment, and regularly during it.',
    articles: ['feeding-an-old-dog'],
    questions: [239, 224],
    similar: ['carprofen', 'gabapentin'],
  },
  {
    slug: 'gabapentin',
    name: 'Gabapentin',
    technicalTerm: 'Gabapentin',
    drugType: 'Medicine for nerves',
    picture: 'calming-capsules',
    expert: 'hannah',
    keywords: ['pain', 'fear', 'vet visit'],
    summary: 'Calms overexcited nerves: against lasting pain, and against the fear of a trip to the vet.',
    atAGlance: {
      usedFor: 'Nerve pain, fear before a visit, seizures',
      otherNames: 'Sold under several names',
      species: 'Dogs and cats',
      pregnancy: 'Only if your vet sees no other way',
      sideEffects: 'Sleepiness, unsteady legs',
      prescription: true,
      approved: false,
    },
    description:
      'Gabapentin was made for people. Vets have used it for years, as the law allows, since it helps many pets and is gentle on stomach and kidneys.',
    uses: `- Lasting pain, mostly together with another painkiller
- Fear of travel and vet visits, above all in cats
- Some kinds of seizures`,
    howItWorks: 'It keeps nerves from passing on too many signals.',
    dosage:
      'The amount for pain is another than that for fear, so follow the label on your own bottle. For a visit it’s given some hours before.',
    forms:
      'Capsules, tablets, a liquid from the pharmacy. **Liquids for people can hold xylitol, which is poisonous for dogs.** Use only the one made up for your pet.',
    storage: 'At room temperature, dry; some liquids belong in the refrigerator.',
    results: 'Calmer within two or three hours. Against pain it can take a week or more.',
    missedDose: 'Give it when you remember, unless the next one is near. Never double it.',
    overdose: 'He sleeps deeply and staggers. Call a vet at once, and keep him warm and away from stairs.',
    sideEffects:
      'Sleepy and wobbly at first, which mostly fades after some days. Call if he can’t be woken up, or if he vomits repeatedly.',
    contraindications: 'With care for pets with weak kidneys.',
    interactions: 'Wait two hours after medicines against stomach acid. Others that make sleepy add up.',
    precautions:
      'Don’t stop suddenly after long use: pain or seizures can come back. Block the stairs for the first days.',
    labTests: 'None of its own; kidney values help to find the right amount.',
    articles: ['carrier-without-tears', 'feeding-an-old-dog'],
    questions: [232, 239],
    similar: ['carprofen', 'meloxicam'],
  },
];
