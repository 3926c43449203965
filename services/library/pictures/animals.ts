/*
 * Draws dogs, cats, a rabbit and a budgie as strings of SVG shapes. A look from dogs or cats holds
 * colors and traits; the drawing functions look it up by name and turn it into layers, where a
 * later layer covers an earlier one, so each array runs from back to front. Dog and cat heads are
 * drawn around their own middle and then placed on a sitting or curled-up body. Those bodies stand
 * on y = 0 and rise into negative y, so a caller places an animal by its feet.
 */
import { deep, ink, marigold, paper } from './colours.ts';
import { at, both, dot, line, oval, path } from './shapes.ts';

export interface Coat {
  /**
   * The main color, for the torso, the legs and the head. A cat with points has its ears, legs and
   * tail in dark instead.
   */
  coat: string;
  /** The color of the ears, the back and the patches. */
  dark: string;
  /** The color of the muzzle, the chest and the paws. */
  light: string;
}

export interface DogLook extends Coat {
  /**
   * The key into dogEars, so a new kind of ears needs an entry there too.
   */
  ears: 'drop' | 'bat' | 'folded';
  /** A white stripe between the eyes. */
  blaze?: boolean;
  /** Long fur on cheeks, chest and tail. */
  fluffy?: boolean;
  /** A short face and short legs. */
  stocky?: boolean;
  /** The color around the pupils, which makes them visible in a dark face. */
  iris?: string;
}

export interface CatLook extends Coat {
  eyes: string;
  /** The color of the mouth, if the face is dark. */
  smile?: string;
  /**
   * Stripes add dark lines to the coat. Points use dark for the ears, the limbs and a mask that
   * replaces the light muzzle. Without a pattern the coat stays plain.
   */
  pattern?: 'stripes' | 'points';
  fluffy?: boolean;
}

/**
 * The satisfies check compares each entry with DogLook but keeps the exact keys, from which
 * DogName is made. A Record annotation would turn DogName into plain string.
 */
export const dogs = {
  beagle: { coat: '#c77a3c', dark: '#7d431f', light: paper, ears: 'drop', blaze: true },
  lemonBeagle: { coat: '#eec487', dark: '#dba55e', light: paper, ears: 'drop', blaze: true },
  redBeagle: { coat: '#b9602f', dark: '#a04e24', light: paper, ears: 'drop', blaze: true },
  golden: { coat: '#e5ad62', dark: '#cf8f42', light: '#f7dcae', ears: 'drop', fluffy: true },
  paleGolden: { coat: '#f3dcb4', dark: '#e5c48f', light: '#fdf1da', ears: 'drop', fluffy: true },
  darkGolden: { coat: '#c9803c', dark: '#ad6528', light: '#e7b26f', ears: 'drop', fluffy: true },
  collie: {
    coat: '#2e3b3a',
    dark: '#222d2c',
    light: paper,
    ears: 'folded',
    blaze: true,
    fluffy: true,
    iris: '#c98a4b',
  },
  redCollie: { coat: '#a4562c', dark: '#8a4421', light: paper, ears: 'folded', blaze: true, fluffy: true },
  greyCollie: { coat: '#7f929b', dark: '#5f727c', light: paper, ears: 'folded', blaze: true, fluffy: true },
  frenchie: { coat: '#d9b68c', dark: '#5a4638', light: '#f3dfc4', ears: 'bat', stocky: true },
  darkFrenchie: {
    coat: '#5d4a40',
    dark: '#41332c',
    light: '#b79c86',
    ears: 'bat',
    stocky: true,
    iris: '#c98a4b',
  },
  creamFrenchie: { coat: '#f2e0c4', dark: '#dcc39d', light: '#fff7e9', ears: 'bat', stocky: true },
  oldGrey: { coat: '#8a7a6c', dark: '#6a5b4f', light: '#e4ddd4', ears: 'drop' },
} satisfies Record<string, DogLook>;

/**
 * A name must not occur in dogs as well, because sleeping looks there first and would draw a dog.
 */
export const cats = {
  ginger: { coat: '#ee9a4d', dark: '#cf7226', light: '#fff3e2', eyes: '#5f9f7d', pattern: 'stripes' },
  grey: { coat: '#93a5a6', dark: '#6c8082', light: '#eef3f2', eyes: '#e9a93a', pattern: 'stripes' },
  black: { coat: '#33413f', dark: '#26312f', light: '#465755', eyes: '#c6cf5a', smile: paper },
  coon: {
    coat: '#a77c53',
    dark: '#69472c',
    light: '#f3e0c6',
    eyes: '#a9b84c',
    pattern: 'stripes',
    fluffy: true,
  },
  silverCoon: {
    coat: '#b9c2c4',
    dark: '#6f7c80',
    light: '#f4f7f7',
    eyes: '#7fb08b',
    pattern: 'stripes',
    fluffy: true,
  },
  siamese: {
    coat: '#f3e4cc',
    dark: '#6d4c3c',
    light: '#fbf3e4',
    eyes: '#4fa3d1',
    smile: paper,
    pattern: 'points',
  },
  blueSiamese: {
    coat: '#edeef0',
    dark: '#8492a3',
    light: '#fafafa',
    eyes: '#4f9fd6',
    smile: paper,
    pattern: 'points',
  },
} satisfies Record<string, CatLook>;

export type DogName = keyof typeof dogs;
export type CatName = keyof typeof cats;

/**
 * The width is a radius, so 130 gives a shadow from x = -130 to 130.
 */
const shadow = (width: number): string => oval(0, 2, width, 12, ink, 0.14);
/**
 * Each lid is 22 wide and centered on apart, the distance from the middle: 30 gives a curve from x
 * = 19 to 41.
 */
const shutEyes = (apart: number, y: number): string => both(line(`M${apart - 11} ${y}q11 9 22 0`, ink, 4.5));

/**
 * Each entry draws the left ear alone, and dogHead passes the result to both to get the pair.
 */
const dogEars = {
  drop: ({ dark }: Coat) =>
    path('M-42-58C-78-68-100-30-98 16c1 27 12 39 25 35 15-5 13-37 17-63 2-17 8-33 18-42z', dark),
  bat: ({ coat, light }: Coat) =>
    path('M-62-20C-76-70-72-112-54-120c20 4 38 34 42 62z', coat) +
    path('M-55-38C-64-74-60-96-52-102c12 6 22 24 26 42z', light, 0.75),
  folded: ({ coat, dark }: Coat) =>
    path('M-56-40c-8-36-4-66 12-70 14 4 26 24 32 46z', coat) +
    path('M-44-110c-22 2-42 26-42 50 18-4 38-20 42-50z', dark),
};

export function dogHead(look: DogLook, asleep = false): string {
  const { coat, light, blaze, fluffy, stocky, iris } = look;
  // Half the width of the head. The outline runs from x = 0 to 66, back to 0, on to -66 and back
  // to 0, so it closes only if the same number stands in all places. It must be positive, as the
  // path writes minus signs directly before it.
  const wide = stocky ? 74 : 66;
  // The muzzle must follow the blaze, whose straight lower edge at y = 19 it hides. An iris of
  // radius 11 under a pupil of radius 8 leaves a ring of 3. The white glints stay outside both: at
  // x = -27 and 33 they sit 3 to the right of each pupil, and mirroring would break that.
  return [
    fluffy ? both(path('M-58-12C-84 8-82 40-70 52c4 0 8-1 10-3 2 14 12 22 24 24z', coat)) : '',
    path(
      `M0-74c42 0 ${wide} 28 ${wide} 68 0 44-26 72-${wide} 72s-${wide}-28-${wide}-72c0-40 24-68 ${wide}-68z`,
      coat,
    ),
    both(dogEars[look.ears](look)),
    blaze ? path('M-9-73c3 34-6 58-18 92h54C15-15 6-39 9-73q-9-2-18 0z', light) : '',
    path('M0 2c14 0 19 9 30 18 16 14 6 45-30 45s-46-31-30-45C-19 11-14 2 0 2z', stocky ? look.dark : light),
    path('M-17 13q17-10 34 0c2 10-9 18-17 18s-19-8-17-18z', stocky ? '#2a201b' : ink),
    oval(-5, 15, 6, 2.5, '#fff', 0.45),
    line('M0 31v8m-16 2q8 8 16-2 8 10 16 2', stocky ? '#2a201b' : ink, 4),
    asleep
      ? shutEyes(30, -8)
      : both((iris ? dot(30, -10, 11, iris) : '') + dot(30, -10, 8, ink)) +
        dot(-27, -13, 2.8, '#fff') +
        dot(33, -13, 2.8, '#fff'),
  ].join('');
}

/**
 * The strap runs from -half to half at the top and is 4 wider on each side at the bottom, 15
 * lower. The second curve goes back by twice half plus 8: with 48 it leads from 52 to -52. The tag
 * hangs 32 below y.
 */
const collar = (y: number, half: number, colour: string): string =>
  path(`M${-half} ${y}q${half} 26 ${half * 2} 0l4 15q${-half - 4} 28 ${-half * 2 - 8} 0z`, colour) +
  dot(0, y + 32, 9, paper) +
  dot(0, y + 32, 5, colour);

/** Draws a sitting dog from the front, about 330 high. Its paws are at y = 0. */
export function sittingDog(name: DogName, collarColour = marigold): string {
  // The annotation widens the exact type of the entry, which lacks the optional traits this dog
  // does not have, so that they can all be read below.
  const look: DogLook = dogs[name];
  const { coat, dark, light, fluffy, stocky } = look;
  const tail = 'M58-22c44 2 68-34 60-78';
  // Drawn twice below. A stocky dog gets only a faint ink shade as the second layer, and the
  // haunch sticks out past the torso, so the first layer in the coat color has to lie under it.
  const haunch = 'M-62 0c-44 4-50-82-4-88 30-2 34 50 30 88z';
  // The tail comes before the torso, which hides its root. The light tip of a dog with a blaze
  // repeats the width of the tail, 34 or 20, to cover its end fully. The head is left out here
  // because a stocky body is scaled without it.
  const body = [
    shadow(130),
    stocky
      ? ''
      : line(tail, coat, fluffy ? 34 : 20) +
        (look.blaze ? line('M119-84c1-6 1-12-1-18', light, fluffy ? 34 : 20) : ''),
    path('M-46-204C-76-150-90-70-76 0H76C90-70 76-150 46-204z', coat),
    both(path(haunch, coat) + path(haunch, stocky ? ink : dark, stocky ? 0.12 : 1)),
    both(path('M-40-130c-4 50-2 84-2 116 0 18 40 18 40 0v-110z', coat)),
    fluffy
      ? path('M-48-196c-14 40 2 60 8 78l10-8 10 26 12-14 8 24 8-24 12 14 10-26 10 8c6-18 22-38 8-78z', light)
      : path('M0-200c34 4 46 42 36 84-8 32-64 32-72 0-10-42 2-80 36-84z', light),
    both(oval(-24, -9, 23, 13, light) + line('M-30-8v6m12-6v6', dark, 2.5)),
    collar(-206, 48, collarColour),
  ].join('');
  // Scaling around y = 0 keeps the paws on the ground while the neck sinks: the collar moves from
  // -206 to about -165. The head therefore sits at -214 instead of -254, and outside the group, or
  // it would be flattened too.
  return stocky
    ? at(0, 0, 1, `<g transform="scale(1.12 .8)">${body}</g>${at(0, -214, 1.08, dogHead(look))}`)
    : body + at(0, -254, 1, dogHead(look));
}

/**
 * Draws the head around (0, 0) for sittingCat and sleeping. When asleep is set, curved lids
 * replace the eyes and the eye color is not used.
 */
function catHead({ coat, dark, light, eyes, smile, pattern, fluffy }: CatLook, asleep = false): string {
  const ears = pattern === 'points' ? dark : coat;
  // Cheek fur and ears come first, so the round head covers their roots. The mask of a cat with
  // points lies over the coat but under the eyes, nose and mouth. A look without smile gets an ink
  // mouth.
  return [
    fluffy
      ? both(path('M-50 0c-26 10-42 22-46 34 10 2 16 0 20 0-6 10-6 16-6 20 20 2 44 4 60-4z', light))
      : '',
    both(
      path('M-64-4c-8-42-6-82 2-94 4-4 8-3 12 0 16 12 32 30 40 46z', ears) +
        path('M-53-32c-4-24-3-40 0-48 10 8 20 18 25 28z', '#eda99b', pattern === 'points' ? 0.4 : 0.85) +
        (fluffy ? line('M-57-94l-3-20m8 20l4-14', dark, 4) : ''),
    ),
    path('M0-58c42 0 70 24 70 62 0 36-32 58-70 58S-70 40-70 4c0-38 28-62 70-62z', coat),
    pattern === 'stripes'
      ? line('M0-54v24M-17-52l4 20m30-20-4 20', dark, 7) + both(line('M-67 2l18 4m-14 15 16-2', dark, 6))
      : '',
    pattern === 'points'
      ? path('M0-34c20 0 42 22 42 52 0 26-20 40-42 40s-42-14-42-40c0-30 22-52 42-52z', dark, 0.85)
      : oval(0, 34, 32, 22, light),
    asleep
      ? shutEyes(32, 4)
      : both(oval(31, 0, 14, 13.5, eyes) + oval(31, 0, 5, 11, ink) + dot(35, -5, 3, '#fff')),
    path('M-9 19H9c3 0 1 9-9 11-10-2-12-11-9-11z', '#d9716a'),
    line('M0 30v6m-14 1q7 7 14-1 7 8 14 1', smile ?? ink, 3.2),
    both(line('M38 30l44-8M38 37l42 5', pattern === 'points' ? '#fff' : light, 2)),
  ].join('');
}

/** Draws a sitting cat with the tail around its paws, about 310 high. */
export function sittingCat(which: CatName, collarColour?: string): string {
  const look: CatLook = cats[which];
  const { coat, dark, light, pattern, fluffy } = look;
  const limbs = pattern === 'points' ? dark : coat;
  // Tail rings are left out for fluffy cats: they are about 14 wide, which suits the tail of 19
  // but not the one of 36. Unlike sittingDog, this function has no default collar, so a cat
  // without a color wears none. The head comes last and covers the upper edge of the collar.
  return [
    shadow(112),
    path('M-38-186C-70-130-84-60-68 0H68C84-60 70-130 38-186z', coat),
    pattern === 'stripes' ? both(line('M-62-96l24 6m-30 22 26 4', dark, 8)) : '',
    both(path('M-34-104c-2 40-2 66-2 92 0 16 34 16 34 0v-88z', limbs)),
    fluffy
      ? path(
          'M-50-184c-18 34-4 54 6 72l10-8 10 24 12-12 12 24 12-24 12 12 10-24 10 8c10-18 24-38 6-72z',
          light,
        )
      : path('M0-176c26 2 34 34 26 68-6 24-46 24-52 0-8-34 0-66 26-68z', light),
    line('M60-16c66 8 84-54 50-92', limbs, fluffy ? 36 : 19),
    pattern === 'stripes' && !fluffy ? line('M117-70l-14 2m8 26-16-4', dark, 7) : '',
    both(oval(-19, -8, 20, 11, pattern === 'points' ? dark : light)),
    collarColour ? collar(-186, 40, collarColour) : '',
    at(0, -224, 1, catHead(look)),
  ].join('');
}

/** Draws a curled-up, sleeping dog or cat, about 320 wide. */
export function sleeping(which: DogName | CatName): string {
  const isDog = which in dogs;
  const look = isDog ? dogs[which as DogName] : cats[which as CatName];
  const head = isDog ? dogHead(look as DogLook, true) : catHead(look as CatLook, true);
  // Dogs have no pattern, and neither do some cats, so the key is tested before it is read. Both
  // then get the plain patch on the back instead of stripes.
  const pattern = 'pattern' in look ? (look as CatLook).pattern : undefined;
  // The tail curls forward along the ground and ends at x = -24, where the light paw covers its
  // tip. The head comes last, tilted by 7 degrees, and rests on the body.
  return [
    shadow(176),
    path('M-150 0c-36-70 30-140 140-142S180-60 150-10Q146 0 120 0z', look.coat),
    pattern === 'stripes'
      ? line('M0-138l6 30m34-26-2 30m40-14-10 28m42-4-20 20', look.dark, 9)
      : path('M40-136c60 14 106 60 112 110-40 10-100-20-112-110z', look.dark, 0.6),
    line('M128-14C80 6 20 4-24-8', pattern === 'points' ? look.dark : look.coat, 30),
    oval(-22, -10, 20, 14, look.light),
    at(-88, -58, 0.92, head, -7),
  ].join('');
}

export function rabbit(): string {
  const fur = '#e2cdb0';
  const light = '#fbf1e0';
  // The ears start at y = -190, behind a head that reaches up to -214, so they must be drawn
  // before it. The light cheeks are 18 in radius but only 15 from the middle, so the two overlap
  // and leave no gap.
  return [
    shadow(100),
    path('M-50-120c-40 40-40 100-20 120H70c22-22 20-80-20-120z', fur),
    dot(74, -26, 22, light),
    both(
      path('M-12-190c-26-40-40-116-24-124 20-6 42 66 40 124z', fur) +
        path('M-15-204c-16-36-22-80-16-88 12 2 24 46 26 86z', '#eda99b', 0.7),
    ),
    path('M0-214c40 0 60 28 60 58 0 34-26 56-60 56s-60-22-60-56c0-30 20-58 60-58z', fur),
    both(oval(-15, -128, 18, 15, light) + dot(32, -160, 8, ink) + dot(34, -163, 2.6, '#fff')),
    path('M-9-144H9q0 8-9 11-9-3-9-11z', '#d9716a'),
    both(oval(-28, -8, 28, 13, light)),
    oval(0, -62, 30, 38, light),
  ].join('');
}

/** Draws a budgie that sits at y = 0. */
export const budgie = (feathers = '#6db58a', head = '#ffd75e'): string =>
  [
    path('M-10-40c20 30 44 80 36 116-18-10-50-60-56-96z', deep),
    path('M0-190c44 0 58 40 54 90-4 56-24 84-54 84s-50-28-54-84c-4-50 10-90 54-90z', feathers),
    path('M0-192c36 0 52 24 52 56 0 20-20 30-52 30s-52-10-52-30c0-32 16-56 52-56z', head),
    both(line('M-46-146l12 4m-14 10 14 2', ink, 3) + dot(22, -150, 7, ink) + dot(24, -152, 2.2, '#fff')),
    path('M-10-140q10-12 20 0c0 14-6 24-10 26-4-2-10-12-10-26z', '#e08b3c'),
    both(dot(-14, -110, 4.5, '#3d6fb4')),
    path('M54-110c10 40-2 80-24 92-8-30-2-70 24-92zm-108 0c-10 40 2 80 24 92 8-30 2-70-24-92z', ink, 0.32),
    both(line('M-14-18v14m-8 0h14', '#c98a5b', 6)),
  ].join('');
