/*
 * Composes the finished pictures of the library, each from a background, then animals and things
 * on top. The scenes table maps a name to a function, so a picture is drawn when it is asked for
 * and not when the module loads. Four helpers cover the repeated layouts: scene wraps layers in
 * the wide format, portrait puts one animal before an arch, still does the same for objects, and
 * trait makes a small square. Positions given to at are mostly those of the feet or the base,
 * since sitting animals stand on their own y = 0.
 */
import {
  budgie,
  type CatName,
  type DogName,
  dogs,
  rabbit,
  sittingCat,
  sittingDog,
  sleeping,
} from './animals.ts';
import {
  clay,
  coral,
  cream,
  deep,
  lagoon,
  leaf,
  marigold,
  mist,
  paper,
  peach,
  pine,
  sage,
  sky,
  spruce,
} from './colours.ts';
import {
  autumn,
  bathroom,
  beach,
  clinic,
  garden,
  kitchen,
  plant,
  room,
  shelves,
  storefront,
  studio,
  tub,
  winter,
} from './places.ts';
import { at, box, dot, oval, path, svg } from './shapes.ts';
import * as things from './things.ts';

/**
 * The size must stay that of the backgrounds in places.ts, or they would be cut off or leave a
 * gap. Parts are painted in the order given: the bath passes the bathroom, the dog and then the
 * tub, so the tub hides the lower half of the dog. The square trait pictures do not go through
 * here.
 */
const scene = (...parts: string[]): string => svg(960, 600, ...parts);

/** Draws a portrait of a sitting dog or cat. */
const portrait = (who: DogName | CatName, ground: string, shape: string, leaves?: string): string =>
  scene(
    studio(ground, shape, leaves),
    who in dogs
      ? at(480, 560, 1.42, sittingDog(who as DogName))
      : at(474, 560, 1.5, sittingCat(who as CatName)),
  );

/**
 * Leaves are not an option here, so studio falls back to pine for the twigs and the ground strip.
 * That strip starts at y = 536, which is why upright objects are placed at about 550 to 560.
 * Objects with a smaller y, such as a capsule at 320, float in front of the arch.
 */
const still = (ground: string, shape: string, ...drawings: string[]): string =>
  scene(studio(ground, shape), ...drawings);

/** Draws the small picture for a behavior on which owners vote. */
const trait = (ground: string, drawing: string): string =>
  svg(200, 200, box(0, 0, 200, 200, ground), at(100, 100, 1.1, drawing));

/** All pictures of the library, by name. */
export const scenes = {
  // Stores
  storefront: () => scene(storefront(), at(400, 540, 0.8, sittingDog('beagle', coral))),
  // The call inside refers to the imported background and not to this entry, as a key of an object
  // is not a variable. The cat gets no collar color and so wears none. At a scale of 0.8 it is
  // about 250 high and sits in front of the lowest row.
  shelves: () => scene(shelves(), at(480, 566, 0.8, sittingCat('ginger'))),

  // Articles and feed
  'puppy-first-night': () =>
    scene(
      room({ night: true }),
      at(500, 556, 1.1, things.cushion(coral)),
      at(500, 490, 1.12, sleeping('beagle')),
    ),
  'dog-weight': () =>
    scene(
      room({ wall: sage, rug: marigold }),
      at(470, 552, 1.2, things.scales()),
      at(470, 488, 1.08, sittingDog('golden', coral)),
      at(700, 556, 1, things.tape()),
    ),
  'cat-litter-box': () =>
    scene(
      room({ wall: '#dbe8ee', rug: lagoon }),
      at(400, 548, 1.2, sittingCat('grey', coral)),
      at(
        650,
        556,
        1,
        path('M-130-70h260l-18 70h-224z', pine) +
          oval(0, -70, 130, 18, cream) +
          box(-136, -76, 272, 14, spruce, 7),
      ),
    ),
  'tick-season': () =>
    scene(
      garden({ sun: marigold }),
      at(420, 556, 1.25, sittingDog('collie', coral)),
      dot(700, 370, 104, '#fff'),
      dot(700, 370, 90, sky),
      at(700, 370, 1.15, things.tick()),
      path('M768 448l62 70-20 18-62-72z', deep),
    ),
  'home-alone': () =>
    scene(
      room({ wall: peach }),
      at(480, 556, 1.3, sittingDog('frenchie', pine)),
      at(680, 556, 1, things.ball(lagoon)),
      at(300, 556, 0.9, things.bone()),
    ),
  'dental-care': () =>
    scene(
      bathroom(),
      at(440, 570, 1.42, sittingDog('lemonBeagle', coral)),
      at(730, 360, 1.1, things.toothbrush(), -38),
      at(800, 470, 0.7, things.drop(paper)),
    ),
  'senior-dog': () =>
    scene(autumn(), at(470, 556, 1.3, sittingDog('oldGrey', coral)), at(710, 562, 0.9, things.bowl(coral))),
  'summer-heat': () =>
    scene(
      beach(),
      at(420, 560, 1.25, sittingDog('darkGolden', pine)),
      at(650, 562, 0.9, things.bowl(lagoon, 'water')),
    ),
  'cat-carrier': () =>
    scene(
      room({ wall: mist, rug: coral }),
      at(610, 552, 1.3, things.carrier(pine)),
      at(340, 556, 1.18, sittingCat('ginger')),
    ),
  'rabbit-corner': () =>
    scene(
      room({ wall: '#e4efdc', rug: leaf }),
      at(400, 556, 1.15, rabbit()),
      at(630, 548, 0.62, things.treats.carrots),
    ),
  'budgie-company': () =>
    scene(
      studio('#fdf0d6', '#cfe8ee'),
      box(250, 440, 460, 18, '#9a6a3c', 9),
      at(395, 446, 1.6, budgie()),
      at(565, 446, 1.6, budgie('#7db7dc', paper)),
    ),
  'reading-labels': () =>
    scene(kitchen(sage), at(380, 486, 1.2, sittingCat('coon')), at(640, 500, 1.05, things.bowl(coral))),
  'cat-and-dog': () =>
    scene(
      garden({ air: '#fdebd3', sun: coral }),
      at(350, 556, 1.2, sittingDog('golden', pine)),
      at(630, 560, 1.15, sittingCat('black', marigold)),
    ),
  'winter-walk': () => scene(winter(), at(470, 560, 1.3, sittingDog('redCollie', coral))),
  'bath-day': () => scene(bathroom(), at(480, 520, 1.3, sittingDog('paleGolden')), at(480, 580, 1, tub())),
  'cat-nap': () =>
    scene(
      room({ wall: peach, rug: pine }),
      at(500, 556, 1.1, things.cushion(lagoon)),
      at(500, 488, 1.1, sleeping('ginger')),
    ),
  'vet-visit': () => scene(clinic(), at(480, 540, 1.1, sittingDog('redBeagle', pine))),
  'cat-plants': () =>
    scene(
      studio('#e4efe6', '#fbe0c8'),
      at(400, 560, 1.3, sittingCat('siamese', pine)),
      at(650, 560, 1.25, plant(clay)),
    ),

  'spring-itch': () =>
    scene(
      garden({ air: '#eaf3dd', sun: marigold }),
      at(470, 560, 1.3, sittingDog('lemonBeagle', pine)),
      [
        [250, 250],
        [330, 180],
        [660, 210],
        [720, 320],
        [250, 380],
        [640, 110],
      ]
        .map(([x, y]) => dot(x!, y!, 9, marigold) + dot(x! + 12, y! + 7, 6, cream))
        .join(''),
    ),
  // The comb comes after the cat, so it would lie over the fur where they touch. This cat is both
  // striped and fluffy, which gives it striped flanks but a thick tail without rings.
  combing: () =>
    scene(
      studio(peach, cream),
      at(430, 560, 1.45, sittingCat('silverCoon')),
      at(740, 420, 1, things.comb(), -40),
    ),
  // The table of the clinic has its top from y = 536 to 566, so the cat at 540 and the tablets at
  // 538 both rest on it. Moving them to the 560 used in gardens would put them on its lower edge.
  deworming: () =>
    scene(clinic(), at(420, 540, 1.15, sittingCat('ginger', pine)), at(680, 538, 0.9, things.blister())),
  'news-questions': () =>
    scene(
      studio(mist, marigold),
      at(400, 560, 1.25, sittingDog('darkGolden', pine)),
      path(
        'M590 120h200a26 26 0 0 1 26 26v96a26 26 0 0 1-26 26h-120l-50 44v-44h-30a26 26 0 0 1-26-26v-96a26 26 0 0 1 26-26z',
        deep,
      ),
      box(604, 162, 170, 14, paper, 7),
      box(604, 204, 110, 14, leaf, 7),
    ),
  'news-foster': () =>
    scene(
      room({ wall: '#e4efdc', rug: coral }),
      at(360, 556, 1.15, sittingDog('greyCollie', marigold)),
      at(640, 556, 1.15, sittingCat('grey', coral)),
    ),

  // Breeds
  beagle: () => portrait('beagle', '#dcebf0', marigold),
  'golden-retriever': () => portrait('golden', '#fdf0d6', leaf),
  'border-collie': () => portrait('collie', '#e9efe2', coral),
  'french-bulldog': () => portrait('frenchie', mist, lagoon),
  'maine-coon': () => portrait('coon', '#f8e4d3', pine, spruce),
  // The name is not a key of dogs, so portrait takes the branch for cats, with its own scale of
  // 1.5. No leaves are given, and the undefined value makes studio use pine. Cats in portraits
  // have no collar, while dogs get the marigold one that sittingDog has as its default.
  siamese: () => portrait('siamese', '#e3eaf3', '#f2b69d'),
  'beagle-outdoors': () =>
    scene(garden(), at(470, 560, 1.25, sittingDog('beagle', coral)), at(690, 562, 1, things.ball())),
  'golden-retriever-outdoors': () =>
    scene(beach(), at(470, 560, 1.25, sittingDog('golden', pine)), at(690, 562, 1, things.ball(pine))),
  'border-collie-outdoors': () => scene(autumn(), at(470, 560, 1.25, sittingDog('collie', marigold))),
  'french-bulldog-outdoors': () =>
    scene(room({ wall: sage, rug: coral }), at(480, 556, 1.3, sittingDog('frenchie', coral))),
  'maine-coon-outdoors': () => scene(winter(), at(470, 560, 1.35, sittingCat('coon'))),
  'siamese-indoors': () => scene(room({ rug: lagoon }), at(480, 556, 1.3, sittingCat('siamese', coral))),
  'beagle-lemon': () => portrait('lemonBeagle', sky, marigold),
  'beagle-red': () => portrait('redBeagle', sky, marigold),
  'golden-retriever-pale': () => portrait('paleGolden', cream, leaf),
  'golden-retriever-dark': () => portrait('darkGolden', cream, leaf),
  'border-collie-red': () => portrait('redCollie', mist, coral),
  'border-collie-grey': () => portrait('greyCollie', mist, coral),
  'french-bulldog-brindle': () => portrait('darkFrenchie', mist, lagoon),
  'french-bulldog-cream': () => portrait('creamFrenchie', mist, lagoon),
  'maine-coon-silver': () => portrait('silverCoon', peach, pine, spruce),
  'siamese-blue': () => portrait('blueSiamese', sky, peach),
  'trait-children': () => trait(peach, things.heart()),
  'trait-pets': () => trait(sage, at(0, 24, 0.9, things.ball(pine))),
  'trait-voice': () => trait(lagoon, things.note()),
  'trait-alone': () => trait(marigold, things.house()),

  // Conditions
  'ear-infection': () =>
    scene(clinic(), at(450, 540, 1.1, sittingDog('beagle', lagoon)), at(700, 538, 0.72, things.syrup())),
  // The cushion is drawn first and the dog 68 higher, so that the body lies on it and not behind
  // it. The nap of the cat uses the same two positions and scales; a change to the shape of the
  // cushion affects both.
  arthritis: () =>
    scene(
      room({ wall: '#e3e9ee', rug: coral }),
      at(500, 556, 1.1, things.cushion(pine)),
      at(500, 488, 1.1, sleeping('oldGrey')),
    ),
  'kennel-cough': () =>
    scene(
      garden({ air: '#e6eef0', sun: cream }),
      at(440, 560, 1.3, sittingDog('paleGolden', coral)),
      at(690, 280, 0.9, things.virus()),
      at(780, 370, 0.6, things.virus(clay)),
      at(660, 400, 0.5, things.virus(marigold)),
    ),
  'kidney-disease': () =>
    scene(
      kitchen('#d7e8e2'),
      at(400, 490, 1.2, sittingCat('grey')),
      at(640, 500, 1.05, things.bowl(lagoon, 'water')),
    ),
  'urinary-trouble': () =>
    scene(
      studio('#fdeee2', sky),
      at(440, 560, 1.4, sittingCat('ginger', pine)),
      at(720, 420, 1, things.drop()),
      at(800, 500, 0.6, things.drop()),
    ),
  'dental-disease': () =>
    scene(
      clinic(),
      at(440, 540, 1.2, sittingCat('black', coral)),
      at(690, 500, 0.8, things.toothbrush(), -20),
    ),

  // Medications
  'pain-tablets': () =>
    still(
      mist,
      peach,
      at(410, 560, 1.4, things.bottle()),
      at(620, 548, 1.1, things.capsule(), -12),
      at(580, 500, 0.9, things.capsule(marigold), 30),
    ),
  'pain-drops': () =>
    still('#fbe9dc', lagoon, at(420, 560, 1.35, things.syrup()), at(630, 500, 1.1, things.syringe(), -24)),
  // The large blister stands on the ground strip, and the two capsules float above it, turned in
  // opposite directions. Both stay inside the arch, which spans x = 230 to 730.
  antibiotics: () =>
    still(
      '#e7eedf',
      marigold,
      at(480, 556, 1.9, things.blister()),
      at(390, 360, 1.3, things.capsule(pine), -24),
      at(560, 320, 1.3, things.capsule(coral), 20),
    ),
  'calming-capsules': () =>
    still(
      '#e3eaf3',
      '#f2b69d',
      at(560, 560, 1.4, things.bottle(lagoon, coral)),
      at(360, 540, 1.2, things.capsule(lagoon), 10),
    ),
  'stomach-tablets': () =>
    still(cream, leaf, at(400, 560, 1.3, things.bottle(paper, coral)), at(610, 556, 1.1, things.blister())),
  'ear-ointment': () =>
    still(sky, cream, at(490, 550, 1.5, things.tube()), at(490, 330, 1.2, things.drop(paper))),

  // Can I give my pet ...?
  apple: () => still('#e7eedf', cream, at(440, 560, 1.6, things.treats.apple)),
  // The treats are ready strings and are passed without a call, unlike other things such as bottle
  // or blister, which are functions.
  pumpkin: () => still('#fdeee2', sage, at(480, 560, 1.6, things.treats.pumpkin)),
  egg: () => still(sky, peach, at(450, 560, 1.5, things.treats.egg)),
  grapes: () => still('#efe4ee', cream, at(480, 560, 1.35, things.treats.grapes)),
  'peanut-butter': () => still(mist, marigold, at(480, 560, 1.5, things.treats.peanutButter)),
  // Uses the same drawing as the corner of the rabbit, there at a scale of 0.62, so a change to it
  // shows in both.
  carrots: () => still('#fdf0d6', leaf, at(480, 560, 1.5, things.treats.carrots)),
  milk: () => still('#fbe0d3', sky, at(470, 560, 1.45, things.treats.milk)),
  chocolate: () => still('#f8e4d3', sage, at(480, 560, 1.5, things.treats.chocolate)),
  // The name of the picture differs from that of its drawing, which is fish.
  tuna: () => still('#e3eaf3', cream, at(480, 560, 1.5, things.treats.fish)),
} satisfies Record<string, () => string>;

/**
 * The union of all names above, exactly as written, such as 'cat-nap'. The satisfies check keeps
 * these names while it makes sure that each entry is a function without required parameters that
 * returns a string. A new entry extends the type by itself, and renaming one breaks the code that
 * asks for the old name at compile time.
 */
export type SceneName = keyof typeof scenes;
