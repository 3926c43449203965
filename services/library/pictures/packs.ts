/*
 * Draws products as 400 by 400 pictures. A Pack names a form and its colors; drawPack translates
 * the color names through tints, calls the matching function in forms and places the result on a
 * plain ground. The forms know nothing of that ground: they draw around x = 0 in layers from back
 * to front, with text and paw prints on top.
 */
import {
  amber,
  bark,
  clay,
  coral,
  cream,
  deep,
  dusk,
  ink,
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
  wood,
} from './colours.ts';
import { at, both, box, dot, line, oval, path, svg } from './shapes.ts';
import { ball, bone, carrier, comb, cushion, toothbrush, tube } from './things.ts';

/** The look of a product in its picture. Packages with a label show the brand. */
export interface Pack {
  /**
   * Taken from the keys of forms, so a new drawing there can be used at once and a misspelled form
   * does not compile.
   */
  form: keyof typeof forms;
  /**
   * Forms without a label ignore it. A long name shrinks: on a bag ten characters give a font of
   * 22, below the limit of 24.
   */
  brand: string;
  /** The color of the brand. `accent` is the color of the flavor or kind. */
  colour: Tint;
  /**
   * Without it, drawPack uses marigold.
   */
  accent?: Tint;
}

/**
 * Products and brands store these names, not the color values. Ink and mist are left out, so no
 * product can choose them; the drawings use them for shadows and grounds.
 */
export const tints = {
  amber,
  bark,
  clay,
  coral,
  cream,
  deep,
  dusk,
  lagoon,
  leaf,
  marigold,
  paper,
  peach,
  pine,
  sage,
  sky,
  spruce,
  wood,
};
export type Tint = keyof typeof tints;

/** Draws a text in the middle. Long texts get a smaller font. */
const words = (text: string, y: number, size: number, colour: string): string =>
  `<text y="${y}" font-family="Figtree, system-ui, sans-serif" font-weight="700" font-size="${Math.min(size, 220 / text.length)}" text-anchor="middle" fill="${colour}">${text.replace('&', '&amp;')}</text>`;
const shadow = (width: number): string => oval(0, 2, width, 10, ink, 0.13);
/**
 * The toes are given for the left side and doubled by both, which makes four. The print is
 * centered near (0, 0), so callers move and scale it with at.
 */
const pawPrint = (colour: string): string =>
  both(dot(-13, -16, 9, colour) + dot(-32, -2, 9, colour)) + oval(0, 12, 23, 18, colour);

/** The drawings of all forms. Each stands on y = 0 with its middle at x = 0, and is up to 300 wide and high. */
const forms = {
  bag: (colour: string, accent: string, brand: string) =>
    shadow(112) +
    path('M-96-290H96l-6 30c14 80 20 170 14 260h-208c-6-90 0-180 14-260z', colour) +
    path('M-96-290H96l-4 20H-92z', ink, 0.22) +
    path('M-104-110c60 30 140-30 209-4 1 40 1 78-1 114h-208c-1-36-1-74 0-110z', accent) +
    at(0, -66, 1, pawPrint(colour)) +
    box(-78, -222, 156, 66, paper, 12) +
    words(brand, -180, 24, deep),
  // The label runs from y = -126 to -22, and the accent strip covers its lowest 24, so the brand
  // has to stay above y = -46.
  can: (colour: string, accent: string, brand: string) =>
    shadow(104) +
    box(-96, -160, 192, 160, '#c8d3d5', 16) +
    oval(0, -154, 96, 18, '#e4ebec') +
    oval(0, -154, 80, 13, '#c8d3d5') +
    box(-96, -126, 192, 104, colour) +
    box(-96, -46, 192, 24, accent) +
    words(brand, -72, 26, paper),
  pouch: (colour: string, accent: string, brand: string) =>
    shadow(80) +
    path('M-78-240H78c4 80 12 160 2 240H-80c-10-80-2-160 2-240z', colour) +
    path('M-78-240H78v18H-78z', '#fff', 0.4) +
    dot(0, -74, 46, accent) +
    at(0, -74, 0.9, pawPrint(paper)) +
    words(brand, -156, 24, paper),
  // The side face is painted in ink first and then in the color at 0.7, which gives a darker shade
  // of any tint. The front runs from x = -100 to 60, so its text and paw print are moved to its
  // middle at -20.
  box: (colour: string, accent: string, brand: string) =>
    shadow(110) +
    path('M-100-200h160v200h-160z', colour) +
    path('M60-200l44-26v200L60 0z', ink) +
    path('M60-200l44-26v200L60 0z', colour, 0.7) +
    path('M-100-200l44-26h160l-44 26z', accent) +
    at(-20, -62, 1.1, pawPrint(accent)) +
    at(-20, 0, 1, words(brand, -136, 24, paper)),
  bottle: (colour: string, accent: string, brand: string) =>
    shadow(70) +
    box(-26, -270, 52, 46, accent, 8) +
    path(
      'M-30-228h60c30 10 40 30 40 54V-18c0 12-6 18-18 18H-52c-12 0-18-6-18-18v-156c0-24 10-44 40-54z',
      colour,
    ) +
    box(-70, -148, 140, 92, paper) +
    words(brand, -104, 20, deep) +
    box(-34, -88, 68, 8, accent, 4),
  // The jar starts at y = -182 and the cap ends at -178, so the jar, drawn later, hides the seam.
  tablets: (colour: string, accent: string, brand: string) =>
    shadow(74) +
    box(-56, -230, 112, 52, paper, 10) +
    line('M-36-218v28m18-28v28m18-28v28m18-28v28m18-28v28', sage, 4) +
    box(-70, -182, 140, 182, colour, 22) +
    box(-70, -136, 140, 90, paper) +
    words(brand, -96, 20, deep) +
    box(-70, -64, 140, 18, accent),
  // Forms may take fewer parameters than drawPack passes; the extra accent and brand are ignored.
  tube: (colour: string) => at(0, -60, 1, tube(colour)),
  ball: (colour: string, accent: string) => at(-60, 0, 2.2, ball(colour)) + at(70, 0, 1.5, ball(accent)),
  rope: (colour: string, accent: string) =>
    shadow(130) +
    line('M-110-80C-40-160 40 0 110-80', colour, 34) +
    line('M-70-106l14 30m22-28 6 34m24-14-4 32m28-22-8 30', paper, 5) +
    both(dot(-112, -80, 32, accent) + line('M-130-70l-26 22m20-8-16 32m24-28-4 34', accent, 8)),
  chew: (colour: string, accent: string) =>
    shadow(110) +
    box(-130, -130, 260, 130, colour, 30) +
    at(0, -62, 1.6, bone()) +
    box(-130, -20, 260, 20, accent, 10),
  bed: (colour: string, accent: string) =>
    shadow(150) +
    path('M-150-96c0-60 300-60 300 0V-30c0 40-300 40-300 0z', colour) +
    oval(0, -92, 116, 34, accent) +
    oval(0, -82, 100, 24, '#fff', 0.35),
  // Two cushions make one mat: a smaller one in mist lies 26 higher on the colored one.
  mat: (colour: string) => at(0, -40, 0.62, cushion(colour)) + at(0, -66, 0.5, cushion(mist)),
  // Written as a raw ellipse because the band needs an outline without a fill.
  collar: (colour: string, accent: string) =>
    shadow(110) +
    `<ellipse cx="0" cy="-120" rx="112" ry="84" fill="none" stroke="${colour}" stroke-width="30"/>` +
    box(-30, -54, 60, 38, deep, 8) +
    dot(0, 6, 24, accent) +
    at(0, 6, 0.42, pawPrint(paper)),
  leash: (colour: string, accent: string) =>
    line('M-90-30C-140-230 60-290 70-170S-70-90 0-40 120-60 110-110', colour, 18) +
    box(-106, -46, 34, 54, accent, 8) +
    `<circle cx="-89" cy="22" r="14" fill="none" stroke="#748a84" stroke-width="8"/>`,
  dish: (colour: string, accent: string) =>
    shadow(140) +
    path('M-110-100h220l34 100h-288z', colour) +
    oval(0, -100, 110, 24, accent) +
    oval(0, -96, 90, 16, ink, 0.15) +
    at(0, -42, 0.8, pawPrint(paper)),
  brush: (colour: string) => at(0, -110, 1.15, comb(), -30) + at(0, 0, 1, box(-70, -20, 140, 20, colour, 10)),
  toothbrush: (colour: string, accent: string) =>
    at(0, -170, 1, toothbrush(), -24) + at(0, -40, 0.8, tube(colour)) + dot(104, -210, 12, accent),
  carrier: (colour: string) => at(0, 0, 0.86, carrier(colour)),
  // The platforms follow the posts to cover their upper ends. The string hangs from the top
  // platform down to y = -194, where the ball at -186 with radius 12 hides its end.
  tower: (colour: string, accent: string) =>
    shadow(130) +
    box(-120, -24, 240, 24, colour, 8) +
    box(-70, -250, 30, 230, wood) +
    box(46, -150, 30, 130, wood) +
    box(-120, -268, 140, 24, colour, 12) +
    box(4, -168, 124, 24, colour, 12) +
    box(-10, -100, 126, 78, accent, 14) +
    dot(52, -58, 26, deep) +
    line('M-20-244v50', accent, 4) +
    dot(-20, -186, 12, coral),
  tray: (colour: string, accent: string) =>
    shadow(140) +
    path('M-140-96h280l-20 96h-240z', colour) +
    oval(0, -96, 138, 20, cream) +
    box(-146, -106, 292, 20, accent, 10),
  house: (colour: string, accent: string) =>
    shadow(130) +
    box(-110, -150, 220, 150, colour, 6) +
    path('M0-260l144 116h-288z', accent) +
    path('M-40 0v-70a40 40 0 0 1 80 0V0z', deep),
  // The water starts 36 below the top of the glass, which leaves a strip of sky color as air. The
  // plants and the fish must come after the water, or it would cover them.
  tank: (colour: string, accent: string) =>
    shadow(146) +
    box(-144, -196, 288, 196, sky, 12) +
    box(-144, -160, 288, 160, colour, 12) +
    box(-144, -30, 288, 30, wood, 8) +
    line('M-90-30c-20-40 14-60-4-100m40 100c14-30-10-50 6-76', pine, 10) +
    at(
      50,
      -90,
      0.7,
      path('M-50 0c20-30 70-30 90 0l30-22v44L40 0c-20 30-70 30-90 0z', accent) + dot(-26, -4, 5, ink),
    ) +
    box(-150, -206, 300, 18, deep, 8),
  // The cream shape is the back of the cage, and the bars repeat its outline. The perch and the
  // bird are drawn over the bars.
  cage: (colour: string, accent: string) =>
    shadow(120) +
    path('M-110-30v-120c0-150 220-150 220 0v120z', cream) +
    line(
      'M-110-30v-120c0-150 220-150 220 0v120M-66-30v-190M-22-30v-226M22-30v-226M66-30v-190',
      '#748a84',
      6,
    ) +
    box(-122, -36, 244, 36, colour, 10) +
    line('M-60-96H60', wood, 10) +
    oval(0, -128, 20, 34, accent) +
    dot(2, -160, 17, marigold),
};

export function drawPack({ form, brand, colour, accent = 'marigold' }: Pack): string {
  // This compares names, not color values, after the default for accent has been filled in. A
  // peach package or a peach accent gets the mist ground.
  const ground = accent === 'peach' || colour === 'peach' ? mist : '#f7f3ea';
  // The base line is at y = 334, so a form of the full 300 in height leaves 34 free above it and
  // 66 below.
  return svg(
    400,
    400,
    box(0, 0, 400, 400, ground),
    at(200, 334, 1, forms[form](tints[colour], tints[accent], brand)),
  );
}
