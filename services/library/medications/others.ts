/*
 * Holds the texts and facts for three medications that aren't in the list of pain medications: an
 * antibiotic, one against nausea and an ointment for ears. It is plain data without any logic,
 * which `index.ts` appends to the pain medications. The records point to others by slug or number:
 * `articles` and `similar` hold slugs, `questions` holds ids. Some of these lead out of this list,
 * such as `gabapentin` and `carprofen`, so they can be resolved only against the joined list. The
 * compiler checks that each field is there, while the library's tests check that the references
 * exist.
 */
import type { Medication } from './medication.ts';

/**
 * A slug is part of the address of its page, as in `/pet-medication/maropitant/`, so changing one
 * also means changing each `similar` list and link that names it. Similarity needn't go both ways:
 * `maropitant` names `gabapentin`, which doesn't name it back. The longer texts are Markdown, with
 * two asterisks around warnings. Where `uses` is a list, its lines start at the left edge on
 * purpose, because a template literal keeps its line breaks and any indentation, and Markdown
 * gives indentation a meaning. Amounts are left to the vet or the label, also in `missedDose` and
 * `overdose`.
 */
export const otherMedications: Medication[] = [
  {
    slug: 'amoxicillin',
    name: 'Amoxicillin',
    technicalTerm: 'Amoxicillin',
    drugType: 'Antibiotic',
    picture: 'antibiotics',
    expert: 'hannah',
    keywords: ['antibiotic', 'infection'],
    summary: 'A proven antibiotic against many bacteria. It does nothing against viruses.',
    atAGlance: {
      usedFor: 'Infections of skin, bladder, mouth and airways',
      otherNames: 'Sold under several names',
      species: 'Dogs and cats',
      pregnancy: 'Usually possible; ask your vet',
      sideEffects: 'Soft stools, less appetite',
      prescription: true,
      approved: true,
    },
    description:
      'Amoxicillin is a relative of penicillin. It works on many of the bacteria that make dogs and cats ill, and is well tolerated.',
    uses: `- Infected wounds and bites
- Infections of the bladder
- Infections of mouth and airways`,
    howItWorks: 'It keeps bacteria from building their walls, so that they burst when they grow.',
    dosage:
      'Give it as often and as long as the label says, **also when your pet seems well**. Bacteria that survive come back stronger.',
    forms: 'Tablets, drops, injections at the clinic.',
    storage:
      'Tablets at room temperature. Drops that were mixed with water belong in the refrigerator, for as many days as the label says.',
    results: 'Better within two or three days. If not, call: another medicine may be needed.',
    missedDose: 'Give it as soon as you remember, then go on as usual. Never two at once.',
    overdose: 'Mostly an upset stomach. Call a vet all the same.',
    sideEffects:
      'Soft stools and less appetite. **A swollen face, hives or trouble breathing are an emergency.**',
    contraindications:
      'Not for pets who have ever reacted to penicillin. Never for rabbits, guinea pigs and hamsters: by mouth it can kill them.',
    interactions: 'Some other antibiotics weaken it. Tell your vet what else your pet takes.',
    precautions: 'With food it’s easier on the stomach. Don’t keep leftovers for the next time.',
    labTests: 'A culture shows which bacteria it is, and what works on them.',
    articles: ['vaccines-explained'],
    questions: [239, 237],
    similar: ['ear-ointment-with-antibiotic', 'maropitant'],
  },
  {
    slug: 'maropitant',
    name: 'Maropitant',
    technicalTerm: 'Maropitant citrate',
    drugType: 'Medicine against nausea',
    picture: 'stomach-tablets',
    expert: 'amara',
    keywords: ['vomiting', 'nausea', 'travel'],
    summary: 'Stops vomiting and keeps carsick dogs well on the road.',
    atAGlance: {
      usedFor: 'Vomiting, nausea, carsickness',
      otherNames: 'Sold under several names',
      species: 'Dogs; cats under a vet’s care',
      pregnancy: 'Only after talking to your vet',
      sideEffects: 'Drooling, tiredness, soft stools',
      prescription: true,
      approved: true,
    },
    description:
      'Maropitant was developed for pets. It doesn’t make them sleepy, which is why vets like it for long trips.',
    uses: `- Carsickness in dogs
- Vomiting with many illnesses, once its cause has been looked into`,
    howItWorks: 'It blocks the signal that tells the brain to vomit.',
    dosage:
      'For a trip another amount is needed than for an illness. Your vet tells you which, and how many hours before you leave.',
    forms: 'Tablets, injections at the clinic.',
    storage: 'In the blister until you need it, at room temperature.',
    results: 'After one to two hours, for about a day.',
    missedDose: 'Give it when you remember. Don’t give more than one a day unless your vet says so.',
    overdose: 'Call a vet. Drooling, vomiting and tiredness are likely.',
    sideEffects:
      'Some vomit from the tablet itself; a little food beforehand helps. Call if he’s unsteady or very tired.',
    contraindications:
      'Not if he may have swallowed something or been poisoned: then vomiting can be useful, and hiding it dangerous. With care for weak livers and hearts.',
    interactions: 'Tell your vet about heart medicines and medicines against seizures.',
    precautions:
      '**A pet who vomits again and again, has a hard belly or blood in it needs a vet, not a tablet.**',
    labTests: 'None of its own.',
    articles: ['carrier-without-tears'],
    questions: [232, 221],
    similar: ['gabapentin', 'amoxicillin'],
  },
  {
    slug: 'ear-ointment-with-antibiotic',
    name: 'Ear ointment with antibiotic',
    technicalTerm: 'Gentamicin, betamethasone and clotrimazole',
    drugType: 'Combination for ears',
    picture: 'ear-ointment',
    expert: 'hannah',
    keywords: ['ears', 'infection', 'yeast'],
    summary: 'Three in one: against bacteria, against yeast, and against the itch.',
    atAGlance: {
      usedFor: 'Infections of the outer ear',
      otherNames: 'Sold under several names',
      species: 'Dogs',
      pregnancy: 'Not recommended',
      sideEffects: 'Red skin; seldom loss of hearing',
      prescription: true,
      approved: true,
    },
    description:
      'Sore ears usually hold bacteria and yeast at once. This ointment treats both, while a little cortisone takes away swelling and pain.',
    uses: 'Infections of the outer ear, after a vet has looked at the eardrum.',
    howItWorks: 'One part kills bacteria, one yeast, and the third calms the skin.',
    dosage:
      'Your vet shows you how much. Hold the tip at the ear canal, press, and massage the base of the ear until it squelches.',
    forms: 'Ointment in a tube or bottle.',
    storage: 'At room temperature. Wipe the tip, and throw the rest away after the treatment.',
    results: 'Less scratching within two days. The infection needs a week or more.',
    missedDose: 'Give it when you remember, then go on as before.',
    overdose: 'Wipe off what’s too much. Call a vet if he has licked up a larger amount.',
    sideEffects:
      '**Stop and call at once** if he tilts his head, staggers or seems not to hear you. These signs are rare and must be taken seriously.',
    contraindications: 'Not with a torn eardrum. Not for dogs who react to one of its parts.',
    interactions: 'No other ear products at the same time, unless your vet says so.',
    precautions: 'Wear gloves if your own skin is sensitive. Pregnant people should let somebody else do it.',
    labTests: 'A smear before the treatment, and another one at its end.',
    articles: ['bath-day-without-drama'],
    questions: [237],
    similar: ['amoxicillin', 'carprofen'],
  },
];
