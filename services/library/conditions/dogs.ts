/*
 * Holds the dog diseases in the same form as those of cats, in a list of their own. Each record
 * still carries its `petType`, so it stays clear what it belongs to when both lists are joined.
 * The texts follow an owner's path: what he sees, what the vet does, where it comes from, what
 * helps, what it costs, and how to keep it from coming back. Pages about food point here by slug,
 * as apples and carrots do to 'arthritis'. Such a reference holds no pet type, so a slug shouldn't
 * be used in both lists.
 */
import type { Condition } from './condition.ts';

/**
 * Each `symptoms` text ends with a bold line that says when a vet is needed at once; keep it last
 * and in bold, so that it stands out from the bullets. The keys under `treatments` are fixed by
 * the type, and the compiler rejects a misspelled one here. Arthritis fills six of the seven,
 * kennel cough only three, so a reader must skip those that are absent. `cost` states its own
 * period: 40 to 150 dollars a month for arthritis come to 480 to 1800 a year, while an ear
 * infection is priced by the visit. Compare them only after converting.
 */
export const dogConditions: Condition[] = [
  {
    slug: 'ear-infection',
    name: 'Ear infection',
    petType: 'dog',
    medicalTerm: 'Otitis externa',
    picture: 'ear-infection',
    expert: 'hannah',
    keywords: ['ears', 'itching', 'infection'],
    summary:
      'Red, smelly, itching ears are one of the most common reasons for a visit to the vet. Caught early, they heal well.',
    atAGlance: {
      common: 'Very common, above all in dogs with hanging ears',
      severity: 'Painful, rarely dangerous',
      diagnosis: 'A look into the ear and a swab',
      timeToCure: 'One to three weeks',
      treatment: 'Cleaning and ear medicine',
      prevention: 'Dry ears, and allergies under control',
      contagious: 'No, unless ear mites are the cause',
      labTests: 'A smear under the microscope',
    },
    symptoms: `- He shakes his head or scratches an ear
- The ear is red, warm or swollen, and smells
- Brown, yellow or black discharge
- He doesn’t want to be touched there

**See a vet the same day** if he holds his head tilted, loses his balance, or cries out with pain.`,
    diagnosis: `Your vet looks deep into the ear canal, to see whether the eardrum is whole, and checks a swab for yeast, bacteria and mites. That decides which medicine is right. Please don’t put in old drops before the visit.`,
    causes: `Warmth and moisture let yeast and bacteria grow. Behind ears that get sore again and again there’s often an allergy. Others have grass seeds, mites, or a bath too many to blame.`,
    treatments: {
      atHome: 'Clean the ears only as your vet has shown you. No cotton swabs, no vinegar, no alcohol.',
      medications:
        'Drops or an ointment, mostly for one to two weeks. Go on until the last day, even if he seems fine.',
      procedures: 'Very sore ears are flushed under anesthesia.',
      surgery: 'Only for ears that have been inflamed for years.',
    },
    cost: 'A visit with a swab and medicine usually costs 100 to 250 dollars. Treating an allergy behind it costs more at first, and saves later visits.',
    recovery:
      'He feels better after two or three days. The skin in the ear takes longer, so don’t skip the check-up.',
    monitoring: 'Look and smell once a week. A healthy ear is pale and smells of nothing.',
    prevention: `- Dry his ears after swimming and bathing
- Ask your vet how often to clean them: too often does harm as well
- Have itching paws and skin looked at`,
    questions: [237, 231],
    articles: ['bath-day-without-drama', 'how-to-remove-a-tick'],
    similar: ['kennel-cough', 'arthritis'],
  },
  {
    slug: 'arthritis',
    name: 'Arthritis',
    petType: 'dog',
    medicalTerm: 'Osteoarthritis',
    picture: 'arthritis',
    expert: 'amara',
    keywords: ['joints', 'pain', 'senior dog'],
    summary:
      'Worn joints can’t be made new, but the pain can be eased. Many old dogs who “just slow down” could walk happily again.',
    atAGlance: {
      common: 'Very common in older and large dogs',
      severity: 'Lasting, can be eased well',
      diagnosis: 'Examination and X-rays',
      timeToCure: 'It stays for life',
      treatment: 'Weight, movement, medicine against pain',
      prevention: 'A slim dog has it later and milder',
      contagious: 'No',
      labTests: 'Blood tests before and during treatment',
    },
    symptoms: `- Stiff after resting, better after a few steps
- Hesitates at stairs, the sofa or the car
- Licks a joint, or has lost muscle on one leg
- Grumpy when he’s touched

**Call a vet today** if he suddenly can’t put weight on a leg, or can’t get up.`,
    diagnosis: `Your vet watches him walk, bends every joint, and takes X-rays where it hurts. A short film of him on your stairs at home is worth a lot: in the exam room many dogs hide their limp.`,
    causes: `Cartilage wears off with age. It goes faster with extra weight, after injuries, and in hips or elbows that never fitted well.`,
    treatments: {
      atHome:
        'Rugs on smooth floors, a ramp for the car, a thick bed away from drafts. Several short walks instead of one long one.',
      supportive: 'Physiotherapy, swimming in warm water, fatty acids from fish.',
      medications:
        'There are good painkillers for dogs, as tablets or as a monthly injection. **Never give him yours:** ibuprofen and the like can kill a dog.',
      devices: 'A harness with a handle helps on stairs.',
      surgery: 'A worn hip can be replaced in suitable dogs.',
      specialists: 'Ask for a vet who works with pain or rehabilitation.',
    },
    cost: 'Plan 40 to 150 dollars a month for medicine and check-ups. Physiotherapy is about 60 to 120 dollars a session.',
    recovery:
      'Most dogs move more freely within two weeks. If yours doesn’t, tell your vet: there’s nearly always something else to try.',
    monitoring:
      'Write down once a week how he gets up, climbs stairs and plays. Small changes show on paper first.',
    prevention: `- Keep him slim all his life
- No hard jumping and long runs while he’s growing
- Have a limp seen to that lasts longer than two days`,
    questions: [224, 230],
    articles: ['feeding-an-old-dog', 'is-my-dog-too-heavy'],
    similar: ['ear-infection', 'kennel-cough'],
  },
  {
    slug: 'kennel-cough',
    name: 'Kennel cough',
    petType: 'dog',
    medicalTerm: 'Infectious tracheobronchitis',
    picture: 'kennel-cough',
    expert: 'hannah',
    keywords: ['cough', 'infection', 'vaccination'],
    summary:
      'A dry cough that sounds as if something were stuck. It’s mostly harmless, and catches on wherever dogs meet.',
    atAGlance: {
      common: 'Very common after boarding, shelters and dog schools',
      severity: 'Mostly mild; serious for puppies and old dogs',
      diagnosis: 'Examination',
      timeToCure: 'One to three weeks',
      treatment: 'Rest; medicine for some dogs',
      prevention: 'Vaccination',
      contagious: 'Yes, very, from dog to dog',
      labTests: 'Seldom needed',
    },
    symptoms: `- A harsh, dry cough, often with gagging at the end
- Worse when he’s excited or pulls on his collar
- Sneezing or a runny nose
- Otherwise he eats and plays

**See a vet the same day** if he breathes fast or with effort, has a fever, won’t eat, or is a young puppy.`,
    diagnosis: `The cough and the story are mostly enough. Call before you come: you may be asked to wait outside, so that other dogs don’t catch it. If pneumonia is possible, an X-ray follows.`,
    causes: `Several viruses and bacteria, often together. They travel in droplets, on bowls and on hands. The first cough comes two days to two weeks later.`,
    treatments: {
      atHome:
        'A harness instead of a collar, calm days, moist air. Keep him away from other dogs until two weeks after the last cough.',
      supportive: 'Soft, warm food soothes a sore throat.',
      medications:
        'Most dogs need none. Your vet may give something against the cough, or an antibiotic if bacteria have settled in. Cough syrup for people can be poisonous.',
    },
    cost: 'A visit costs 60 to 150 dollars. Pneumonia in a clinic can cost more than 2000.',
    recovery: 'The cough fades within ten days or so. Wait a while longer before you go running again.',
    monitoring: 'Count his breaths while he sleeps. More than 30 a minute are a reason to call.',
    prevention: `- Vaccinate before boarding, shows and dog school, at least a week ahead
- Bring your own bowl
- Keep away from coughing dogs`,
    questions: [236, 239],
    articles: ['vaccines-explained'],
    similar: ['ear-infection', 'arthritis'],
  },
];
