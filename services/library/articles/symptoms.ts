/*
 * Turns a compact table of symptoms into full articles that share one layout. Each entry supplies
 * a few short texts, a picture and optional search words and pet types; a single map over the
 * table adds the headings, the fixed fields and the numbers that depend on position. The result is
 * computed once, when the module loads, and only the finished articles are exported, so the table
 * itself stays private. Wording is changed in the table, while layout and shared values are
 * changed in the map. The order of the table matters, because ids, ages and helpful counts are
 * derived from it.
 */
import type { SceneName } from '../pictures/scenes.ts';
import type { Article } from './article.ts';

/**
 * The short form in which a symptom is written down, before the map below widens it to an Article.
 * Fields left out here, such as category, topic, expert and specialty, are the same for every
 * symptom and are set in one place. The three texts causes, home and urgent are required, since
 * each fills a section of the body under a fixed heading: an empty string would compile but leave
 * a heading with nothing beneath it. The two optional fields get their defaults in the map, not
 * here, so code that reads the table directly has to expect undefined.
 */
interface Symptom {
  /**
   * Passed on unchanged as the slug of the article, so it must be unique across the table; the map
   * does no check, and a duplicate would give two articles with different ids but one slug. It is
   * written in lower case with hyphens and is independent of the title: 'scooting' belongs to 'My
   * dog drags his bottom over the floor'. A title can therefore be reworded without touching the
   * slug.
   */
  slug: string;
  /**
   * Written in the owner's voice and without a full stop, because the map also places it in front
   * of a fixed question. 'My pet is vomiting' becomes 'My pet is vomiting. When do we need a
   * vet?', so a title that ended in a full stop would show two in a row. It should name the animal
   * when petTypes narrows the entry, as 'My cat hides all the time' does.
   */
  title: string;
  /**
   * Likely reasons for the symptom. Although it comes first among the texts here, it is printed
   * last in the body, under 'What may be behind it', so that a worried reader meets the urgent
   * advice before the background. The text should therefore stand by itself and not introduce
   * something that home or urgent goes on to explain. It is used in the body only.
   */
  causes: string;
  /**
   * Advice for the time until a vet is seen, printed between the urgent part and the causes under
   * 'What you can do now'. That heading appears for every symptom, so the field needs a sentence
   * even where the owner can do little: the entry on straining to pee says that there is nothing
   * to try at home and tells the reader what to watch instead. It goes into the body as it stands,
   * with no markup added around it.
   */
  home: string;
  /** When the pet needs a vet. */
  urgent: string;
  /**
   * Typed as SceneName and not as string, so the compiler holds each entry to what that type
   * allows. A scene may serve several symptoms: 'home-alone' is used for trembling, for swallowed
   * objects and for crying, and 'arthritis' for limping and for a pet that can't get up. The
   * picture is thus no key to an article. Changing what a shared scene shows affects each entry
   * that names it.
   */
  picture: SceneName;
  /** Other words for the symptom, by which the search finds the article. */
  words?: string[];
  /**
   * Left out when the symptom concerns both species; the map then fills in ['dog', 'cat']. Set it
   * to narrow an article, as with ['dog'] for scooting and for licking paws, or ['cat'] for
   * hiding. The default applies only to undefined, so an empty array would stay empty and the
   * article would name no species at all. The element type is plain string, which means that a
   * misspelt species passes the compiler here.
   */
  petTypes?: string[];
}

/** The symptoms about which there is an article. */
const symptoms: Symptom[] = [
  {
    slug: 'vomiting',
    title: 'My pet is vomiting',
    causes:
      'Often it’s a meal eaten too fast, a new food or a hairball. Infections, poisons, a swallowed toy and diseases of the kidneys, liver or pancreas begin the same way.',
    home: 'Offer small sips of water. An adult who is otherwise bright may have a small, bland meal after a few hours. A cat should not go without food for a day.',
    urgent:
      'Call a vet at once if there is blood, if your pet retches and nothing comes, has a swollen belly, may have eaten something poisonous or can’t keep water down. Puppies and kittens should be seen the same day.',
    picture: 'stomach-tablets',
    words: ['throwing up', 'vomiting blood', 'puking', 'nausea'],
  },
  {
    slug: 'diarrhea',
    title: 'My pet has diarrhea',
    causes:
      'A change of food, something from the street, stress and parasites are the common reasons. When it lasts, the gut itself or another organ may be ill.',
    home: 'Keep water within reach and feed small, plain meals. Take a fresh sample along if you go to the vet.',
    urgent:
      'See a vet the same day if there is much blood or black stool, if your pet vomits too, is weak, or is very young or old. Otherwise call when it isn’t better after two days.',
    picture: 'deworming',
    words: ['loose stool', 'bloody stool'],
  },
  {
    slug: 'not-eating',
    title: 'My pet won’t eat',
    causes:
      'Pain in the mouth, nausea, fever, fear or a new food can take an appetite away. A bowl that stays full is often the first sign of an illness.',
    home: 'Warm the food a little, offer it in a quiet place and look for other signs. Don’t force anything into the mouth.',
    urgent:
      'A cat who hasn’t eaten for a day, or a dog for two, needs a vet: in cats the liver suffers quickly. Go sooner if your pet also vomits, hides or seems weak.',
    picture: 'reading-labels',
    words: ['not eating', 'no appetite'],
  },
  {
    slug: 'limping',
    title: 'My pet is limping',
    causes:
      'A thorn, a torn nail or a pulled muscle are likely after a wild day. Limping that comes and goes, mostly after rest, points to the joints.',
    home: 'Look between the toes and at the nails. Then rest: short walks on a leash, no jumping. Never give a painkiller made for people.',
    urgent:
      'Have it seen at once if the leg hangs, is bent or cold, if your pet can’t put weight on it, or if the back legs fail. Otherwise call when it isn’t better after a day or two.',
    picture: 'arthritis',
    words: ['lame', 'sore leg'],
  },
  {
    slug: 'coughing',
    title: 'My pet is coughing',
    causes:
      'A harsh cough after a stay with other dogs is often kennel cough. In cats, asthma is common. Older pets may cough because of the heart.',
    home: 'Keep the air clean and walks short, and change a collar for a harness. A video of the cough helps your vet.',
    urgent:
      'Go at once if breathing is hard, if gums or tongue are blue or grey, or if your pet collapses. See a vet soon if the cough lasts or your pet coughs at night.',
    picture: 'kennel-cough',
    words: ['gagging', 'hacking'],
  },
  {
    slug: 'scooting',
    title: 'My dog drags his bottom over the floor',
    causes: 'Mostly the glands beside the anus are full. Worms, allergies and matted hair itch there, too.',
    home: 'Look under the tail for dirt, swelling or small white grains. Leave the emptying of the glands to a professional the first time.',
    urgent:
      'See a vet the same day if there is a painful swelling, blood or pus. A gland that has burst needs treatment.',
    picture: 'beagle-outdoors',
    words: ['scooting', 'itchy butt'],
    petTypes: ['dog'],
  },
  {
    slug: 'bad-breath',
    title: 'My pet has bad breath',
    causes:
      'Plaque and sore gums are the usual reason. Breath that smells sweet, or of ammonia, can come from diabetes or the kidneys.',
    home: 'Lift the lip and look for red gums and brown crusts. Daily brushing keeps clean teeth clean; it doesn’t cure sore ones.',
    urgent:
      'Go the same day if the face is swollen or your pet can’t eat. Make an appointment soon if your pet drools, drops food or also drinks more.',
    picture: 'dental-disease',
    words: ['toothache'],
  },
  {
    slug: 'drinking-a-lot',
    title: 'My pet drinks more than usual',
    causes:
      'Heat, exercise, dry food and some medicines make thirsty. If it goes on, think of kidneys, diabetes or hormones, and in a female who isn’t spayed, of an infected womb.',
    home: 'Measure what your pet drinks in a day, and never take the water away.',
    urgent:
      'Call at once if your pet is also weak, vomits or has discharge under the tail. Otherwise have blood and urine tested within a few days.',
    picture: 'kidney-disease',
    words: ['thirsty'],
  },
  {
    slug: 'shaking-the-head',
    title: 'My pet shakes the head or scratches an ear',
    causes:
      'Ear infections and mites are common, and a grass seed can slip deep into an ear. Allergies often begin here.',
    home: 'Look, but put nothing into the ear: no cotton buds, no drops left over from last time.',
    urgent:
      'See a vet the same day if the head tilts, your pet loses balance, the ear flap is swollen, or the trouble began suddenly after a walk through grass.',
    picture: 'ear-infection',
    words: ['itchy ears', 'ear infection'],
  },
  {
    slug: 'red-eyes',
    title: 'My pet has red or runny eyes',
    causes:
      'Wind, dust, an allergy or a cold can be enough. A scratch or high pressure in the eye looks alike.',
    home: 'Wipe from the inner corner outwards with a clean, damp cloth, one for each eye. Don’t use eye drops that weren’t prescribed for this.',
    urgent:
      'An eye that is closed, cloudy, swollen or hurt, or pupils of different size, need a vet today. Sight can be lost within hours.',
    picture: 'spring-itch',
    words: ['eye infection', 'swollen eye'],
  },
  {
    slug: 'licking-paws',
    title: 'My dog licks his paws all the time',
    causes:
      'Allergies to pollen, mites or food are the most common reason. A thorn, road salt, sore joints or boredom can be others.',
    home: 'Rinse the paws after walks, dry between the toes and look for wounds.',
    urgent:
      'Make an appointment if the skin is red, wet or smells. Go the same day if he limps or the paw is swollen.',
    picture: 'winter-walk',
    petTypes: ['dog'],
  },
  {
    slug: 'a-new-lump',
    title: 'I found a lump on my pet',
    causes:
      'Many lumps are harmless fat. Others are abscesses, ticks or tumors. Nobody can tell by touch alone.',
    home: 'Note the place, the size and the date, and take a photo beside a coin. Don’t squeeze it.',
    urgent:
      'Have every new lump looked at within a week or two; sooner if it grows, bleeds, hurts or sits on the mammary glands.',
    picture: 'vet-visit',
  },
  {
    slug: 'trembling',
    title: 'My pet is trembling or shaking',
    causes:
      'Cold, fear and excitement pass. Pain, fever, low blood sugar and poisons make pets tremble, too.',
    home: 'Bring your pet to a warm, quiet place and think back: what was eaten, what was new?',
    urgent:
      'Go at once if your pet may have eaten chocolate, xylitol, slug bait or a flea product for another animal, or if the trembling comes with weakness, vomiting or a stiff walk.',
    picture: 'home-alone',
    words: ['shaking', 'shivering'],
  },
  {
    slug: 'fast-breathing',
    title: 'My pet breathes fast or hard',
    causes:
      'After play or in the heat a dog pants. At rest, fast breathing can mean pain, heatstroke, or trouble of the lungs or the heart. A cat who pants at rest is ill.',
    home: 'Count the breaths of your sleeping pet: more than 30 a minute is too many. Keep everything calm and cool.',
    urgent:
      'Go to an emergency clinic now if breathing is an effort, the neck is stretched, the mouth of a cat stays open, or the gums are pale or blue. Call on the way.',
    picture: 'summer-heat',
    words: ['choking', 'panting', 'trouble breathing'],
  },
  {
    slug: 'losing-hair',
    title: 'My pet is losing hair',
    causes:
      'Shedding is even. Bald spots come from fleas, mites, fungi, allergies, hormones, or from licking because of pain or stress.',
    home: 'Comb your pet over a white sheet of paper: dark grains that turn red on a wet tissue are from fleas.',
    urgent:
      'Make an appointment for bald, red or crusted spots. Some causes pass to people: if somebody at home itches as well, say so.',
    picture: 'combing',
    words: ['bald spots', 'shedding'],
  },
  {
    slug: 'trouble-passing-urine',
    title: 'My pet strains to pee, or there is blood',
    causes:
      'An inflamed bladder, crystals and stones are common. In male cats they can close the way out completely.',
    home: 'There is nothing to try at home. Watch whether any urine comes, and tell the vet when you last saw some.',
    urgent:
      'A pet who strains and passes nothing, or only drops, is an emergency, day or night. With blood but normal amounts, see a vet within a day.',
    picture: 'urinary-trouble',
    words: ['peeing', 'urine', 'blocked bladder'],
  },
  {
    slug: 'constipation',
    title: 'My pet can’t poop',
    causes:
      'Too little water or movement, hair and bones can harden the stool. Pain in hips or back makes it difficult to squat.',
    home: 'Offer water and wet food, and walk more. Give no laxative or oil made for people.',
    urgent:
      'Call a vet after two days without stool, and at once if your pet strains again and again, vomits or has a hard belly. In a cat, make sure that it isn’t urine that won’t come.',
    picture: 'cat-litter-box',
    words: ['constipated'],
  },
  {
    slug: 'swollen-belly',
    title: 'My pet’s belly is swollen',
    causes:
      'Slow growth can be weight, worms, a pregnancy or fluid. In large dogs, a belly that swells within hours may be a twisted stomach.',
    home: 'Don’t wait and don’t press. Give no food.',
    urgent:
      'A tight belly in a dog who is restless, drools or retches without result is a matter of minutes: drive to an emergency clinic now. Have any other swelling seen within a day.',
    picture: 'dog-weight',
    words: ['bloated', 'bloat'],
  },
  {
    slug: 'seizure',
    title: 'My pet had a seizure',
    causes:
      'Epilepsy is one reason among many. Poisons, low blood sugar, and illnesses of the liver or the brain are others.',
    home: 'Move furniture away, dim the light and keep your hands away from the mouth. Look at the clock, and film it if you can.',
    urgent:
      'Go at once if it lasts longer than five minutes, comes twice in a day, or if poison is possible. After a first seizure, see a vet the same day.',
    picture: 'calming-capsules',
    words: ['fit', 'epilepsy'],
  },
  {
    slug: 'very-tired',
    title: 'My pet is unusually tired',
    causes:
      'A long day or hot weather explains a nap. Tiredness that stays can come with fever, pain, anemia, or an illness of the heart.',
    home: 'Look at the gums: they should be pink, and turn pink again within two seconds after a press with your finger.',
    urgent:
      'Go at once if the gums are pale or your pet can’t get up. See a vet if your pet isn’t livelier after a day.',
    picture: 'cat-nap',
    words: ['sad', 'weak', 'fever', 'lethargic'],
  },
  {
    slug: 'losing-weight',
    title: 'My pet is getting thinner',
    causes:
      'With a good appetite, think of worms, diabetes, or in older cats the thyroid. With a poor one, of teeth, kidneys or a tumor.',
    home: 'Weigh your pet each week on the same scale, and write down what is eaten.',
    urgent:
      'A tenth of the weight is much. Make an appointment now if it goes on without a diet, and sooner if your pet also drinks more or vomits.',
    picture: 'dog-weight',
    words: ['skinny'],
  },
  {
    slug: 'sneezing',
    title: 'My pet keeps sneezing',
    causes:
      'Dust or perfume can tickle. Cats often have a viral cold; in dogs a grass seed may sit in the nose. Bad teeth can reach the nose, too.',
    home: 'Wipe the nose, keep the air moist, and offer food that smells strongly.',
    urgent:
      'See a vet the same day if the nose bleeds, breathing is hard or your pet stops eating, and within a few days if the discharge is thick or from one side only.',
    picture: 'antibiotics',
    words: ['runny nose', 'cold'],
  },
  {
    slug: 'hiding',
    title: 'My cat hides all the time',
    causes:
      'A new person, a move or noise can drive a cat under the bed. Cats also hide when they are in pain.',
    home: 'Leave her a safe place with water, food and a box nearby. Sit down close to it, and let her come.',
    urgent: 'See a vet within a day if she doesn’t eat, doesn’t use her box, or lets nobody touch her.',
    picture: 'cat-carrier',
    petTypes: ['cat'],
  },
  {
    slug: 'ate-something-poisonous',
    title: 'My pet ate something poisonous',
    causes:
      'Chocolate, grapes, onions, gum with xylitol, medicine for people, bait for rats and slugs, antifreeze, and for cats every part of a lily: these are the most common poisons at home. Many do harm before anything shows.',
    home: 'Take the rest away, and keep the packaging or a photo of the plant. Don’t make your pet vomit, and give no milk, oil or salt, unless a vet tells you to.',
    urgent:
      'Call a vet or a poison hotline now, even if your pet seems well. Say what it was, how much, when, and what your pet weighs. If your pet trembles, staggers, has a seizure or struggles for air, drive to an emergency clinic and call on the way.',
    picture: 'cat-plants',
    words: ['poison', 'chocolate', 'lily', 'ibuprofen', 'rat poison', 'xylitol'],
  },
  {
    slug: 'swallowed-something',
    title: 'My pet swallowed a sock, a toy or a bone',
    causes:
      'Socks, toys, stones, corn cobs and strings go down easily and then get stuck. Pets may seem well for a day or two before they vomit.',
    home: 'Give nothing to eat, and don’t make your pet vomit: it can get stuck on the way back. Never pull a string that hangs out of the mouth or under the tail.',
    urgent:
      'Call a vet now: in the first hours it can often be taken out without an operation. Go at once after a battery, a magnet, a needle or a string, and if your pet chokes, drools, vomits or has a sore belly.',
    picture: 'home-alone',
    words: ['sock', 'toy', 'string', 'battery'],
  },
  {
    slug: 'bleeding',
    title: 'My pet is bleeding',
    causes:
      'Mostly it’s a torn nail, a cut paw or a bite. Bites go deeper than they look, and after an accident the worst wounds can be inside.',
    home: 'Press a clean cloth on the wound for five minutes without looking. If blood comes through, put another one on top. Mind your hands: pain makes the gentlest pet bite.',
    urgent:
      'Go to an emergency clinic now if blood spurts or still runs after five minutes, if the gums are pale, or after a fall or a car accident, even if your pet walks. Have bites and gaping wounds treated the same day.',
    picture: 'vet-visit',
    words: ['wound', 'cut', 'broken nail', 'hit by a car'],
  },
  {
    slug: 'bee-sting',
    title: 'My pet was stung by a bee or wasp',
    causes:
      'Dogs snap at insects and cats chase them, so most stings are in the face or a paw. They hurt and swell, usually for a day.',
    home: 'Scrape the sting of a bee off with a card instead of pulling it. Cool the place with a cold, wet cloth.',
    urgent:
      'Go to an emergency clinic now if the sting is inside the mouth, if the face or throat swells, after many stings, or if your pet vomits, is weak or breathes hard. This can begin within minutes.',
    picture: 'spring-itch',
    words: ['bee sting', 'bitten by an insect', 'swollen face'],
  },
  {
    slug: 'cannot-get-up',
    title: 'My pet can’t get up',
    causes:
      'Sore joints make old pets slow to rise. When it happens suddenly, think of the spine, the heart, bleeding inside or a poison.',
    home: 'Keep your pet warm and still. To carry a large dog, slide a blanket or a board under the whole body. Give no food and no painkiller.',
    urgent:
      'Go to an emergency clinic now if it came suddenly, if the back legs drag or are cold, or if your pet has pale gums or a swollen belly. If getting up is only slow and stiff, make an appointment this week.',
    picture: 'arthritis',
    words: ['collapsed', 'weak legs', 'old dog'],
  },
  {
    slug: 'crying',
    title: 'My pet cries or whines',
    causes:
      'Some ask for company or food, some are afraid. Who cries out when touched, or while moving, is in pain. Old pets who call at night may be confused or no longer hear well.',
    home: 'Notice when it happens: alone, at night, when lifted? Film it for your vet. Never give a painkiller made for people.',
    urgent:
      'Go at once if a cat cries in her box, or if your pet also has a swollen belly, can’t get up or struggles for air. See a vet the same day for any other pain.',
    picture: 'home-alone',
    words: ['whining', 'meowing', 'pain'],
  },
];

/**
 * Position decides the numbers. Index 0 (vomiting) gets id 651, daysAgo 60 and helpful 40; index 3
 * (limping) gets 654, 63 and 61, since 3 * 37 = 111 and 111 % 90 = 21. The remainder keeps helpful
 * between 40 and 129 and scatters it instead of letting it climb. Add new symptoms at the end: one
 * inserted earlier shifts the id of every later article. The urgent text is used three times, as
 * summary, as first section and as answer, so it must read well alone. Without words, the keywords
 * are just 'symptoms'.
 */
export const symptomArticles: Article[] = symptoms.map(
  ({ slug, title, causes, home, urgent, picture, words = [], petTypes = ['dog', 'cat'] }, index) => ({
    id: 651 + index,
    slug,
    title,
    summary: urgent,
    body: `## When to see a vet\n\n${urgent}\n\n## What you can do now\n\n${home}\n\n## What may be behind it\n\n${causes}`,
    picture,
    category: 'Health',
    topic: 'Symptoms',
    specialty: 2,
    petTypes,
    keywords: ['symptoms', ...words],
    expert: 'hannah',
    daysAgo: 60 + index,
    helpful: 40 + ((index * 37) % 90),
    related: [],
    questions: [],
    asked: [{ question: `${title}. When do we need a vet?`, answer: urgent }],
  }),
);
