/*
 * Draws the backgrounds on which scenes place animals and things. The functions return loose
 * shapes without an outer svg element, so a caller can add more layers on top before wrapping them
 * all. Inside each one the order runs from far to near, and small parts such as trees, plants and
 * windows are drawn at their own origin and then moved into place. Color options have defaults, so
 * one drawing serves several seasons, walls or times of day.
 */
import {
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
  mist,
  paper,
  peach,
  pine,
  sage,
  sky,
  spruce,
  wood,
} from './colours.ts';
import { at, both, box, dot, faint, line, oval, path } from './shapes.ts';

/** All backgrounds in this file are 960 wide and 600 high. Animals and things on them should stand near y = 540. */

const cloud = (x: number, y: number, scale: number): string =>
  at(
    x,
    y,
    scale,
    path('M-70 0c-26 0-26-34 0-36 4-32 48-40 62-14 24-12 46 6 42 24 26 0 26 26 0 26z', '#fff', 0.85),
  );

/**
 * The point (x, y) is the foot of the trunk. The trunk goes up to -90 and the crown starts at -60,
 * so the crown must come second to hide the end.
 */
const tree = (x: number, y: number, scale: number, crown: string): string =>
  at(
    x,
    y,
    scale,
    line('M0 0v-90M0-46l22-24', bark, 10) +
      oval(0, -130, 54, 70, crown) +
      oval(18, -108, 30, 44, '#fff', 0.1),
  );

const blades = (colour: string): string =>
  line('M0 0c-2-20-8-30-16-38M0 0c0-24 2-36 6-48M0 0c4-16 12-26 22-30', colour, 5);

/**
 * One petal is drawn above the middle of the flower and turned in steps of 72 degrees, which
 * spreads five evenly. The dot comes last and covers the place where they meet.
 */
const blossom = (x: number, y: number, colour: string): string =>
  at(
    x,
    y,
    1,
    line('M0 0v-34', pine, 4) +
      [0, 72, 144, 216, 288].map((turn) => at(0, -42, 1, oval(0, -8, 6, 9, colour), turn)).join('') +
      dot(0, -42, 5, cream),
  );

export function garden(colours: { air?: string; sun?: string; far?: string; near?: string } = {}): string {
  // Each color falls back on its own, so a caller can change the sun and keep the rest. Trees,
  // clouds and the dark strip in front do not depend on these options.
  const { air = sky, sun = marigold, far = sage, near = leaf } = colours;
  // The trees stand on the far hill, so they come after it and before the near one. Each hill
  // closes at y = 600: the far one ends at 350 - 30 - 40 = 280 and goes down by 320. Changing a
  // curve means changing that number too.
  return [
    box(0, 0, 960, 600, air),
    dot(760, 130, 62, sun),
    oval(760, 130, 92, 92, sun, 0.2),
    cloud(240, 130, 1.1),
    cloud(560, 84, 0.7),
    path('M0 350q180-120 420-30t540-40v320H0z', far),
    tree(110, 372, 1, pine),
    tree(196, 356, 0.7, lagoon),
    tree(872, 350, 1.05, pine),
    path('M0 430q260-80 520-20t440-20v210H0z', near),
    path('M0 520q300-60 960-10v90H0z', pine),
    at(90, 556, 1, blades(leaf)),
    at(820, 566, 1, blades(leaf)),
    at(660, 582, 0.8, blades(leaf)),
    blossom(190, 580, coral),
    blossom(236, 590, paper),
    blossom(890, 572, marigold),
  ].join('');
}

/**
 * The view has its own svg element, which moves it by 6 and cuts off what goes beyond 228 by 208.
 * The paper box around it leaves a frame of 12 on all sides. The bars come after the view to lie
 * on the glass.
 */
const pane = (view: string): string =>
  `${box(-6, -6, 252, 232, paper, 12)}<svg x="6" y="6" width="228" height="208" viewBox="0 0 228 208">${view}</svg>${line('M120 8v204M8 96h224', paper, 10)}${box(-20, 222, 280, 16, paper, 6)}`;
const byDay =
  box(0, 0, 228, 208, sky) +
  dot(176, 48, 22, marigold) +
  path('M0 140q60-50 120-14t108-20v102H0z', leaf) +
  path('M0 176q90-40 228 0v32H0z', pine);
/**
 * The exclamation marks are for the type checker, which sees each pair as a list of numbers and
 * not as exactly two.
 */
const byNight =
  box(0, 0, 228, 208, '#1b3350') +
  path('M178 24a30 30 0 1 0 18 44 34 34 0 0 1-18-44z', cream) +
  [
    [40, 40],
    [86, 70],
    [130, 30],
    [60, 112],
    [204, 108],
  ]
    .map(([x, y]) => dot(x!, y!, 2.6, cream))
    .join('') +
  path('M0 150q80-40 228 0v58H0z', '#12263c');

/**
 * The origin is the middle of the bottom of the pot, and the highest leaf reaches y = -230. The
 * leaves start at about -70, so the pot and its rim must be drawn after them to hide the stems.
 */
export const plant = (pot = coral): string =>
  [
    both(
      path('M0-70C-30-90-76-100-84-156c44 0 78 28 84 86z', pine) +
        path('M0-66C-10-120-50-160-40-214c36 20 52 80 40 148z', leaf),
    ),
    path('M0-70c-22-60-16-130 0-160 16 30 22 100 0 160z', spruce),
    path('M-40-72h80l-10 72h-60z', pot),
    box(-46, -80, 92, 18, pot, 5),
    path('M-46-64h92v6h-92z', deep, 0.12),
  ].join('');

/**
 * The pole ends at y = -270, inside the shade that reaches down to -264.
 */
const lamp = line('M0 0v-270M-34 0h68', deep, 8) + path('M-34-340h68l26 76H-60z', marigold);

export function room(colours: { wall?: string; floor?: string; rug?: string; night?: boolean } = {}): string {
  const { night } = colours;
  // Read after night, because night decides the defaults. A color that is given still wins: a
  // night room with a coral rug keeps its dusk wall.
  const {
    wall = night ? dusk : cream,
    floor = night ? '#23455a' : '#ecd2ab',
    rug = night ? '#46708a' : leaf,
  } = colours;
  // The skirting board overlaps the floor by 2 and hides the seam. The glow lies under the lamp,
  // and the rug comes last, as the place where most scenes put their animal.
  return [
    box(0, 0, 960, 600, wall),
    at(90, 70, 1, pane(night ? byNight : byDay)),
    box(0, 440, 960, 160, floor),
    box(0, 428, 960, 14, paper),
    at(
      640,
      96,
      1,
      box(0, 0, 104, 130, paper, 6) +
        box(12, 12, 80, 106, night ? '#f4d9a0' : peach, 3) +
        path('M12 96q30-40 46-14t34-6v42H12z', coral),
    ),
    night ? oval(852, 210, 190, 150, marigold, 0.12) : '',
    at(852, 462, 1, lamp),
    at(64, 486, 0.92, plant(night ? clay : coral)),
    oval(490, 540, 330, 46, rug),
  ].join('');
}

/** Draws a plain wall with one large arch, and leaves at the sides. */
export function studio(ground: string, shape: string, leaves: string = pine): string {
  // The five pairs of leaves climb and shrink along the stem: the last one, i = 4, sits at (24,
  // -208) with scale 0.6, just below the tip at (40, -230).
  const twig =
    line('M0 0C-10-80 10-170 40-230', leaves, 6) +
    [0, 1, 2, 3, 4]
      .map((i) =>
        at(
          i * 7 - 4,
          -40 - i * 42,
          1 - i * 0.1,
          both(path('M0 0c16-34 50-40 74-34-8 26-40 46-74 34z', leaves)),
        ),
      )
      .join('');
  // The arch is 500 wide around x = 480 and peaks at y = 300 - 250 = 50. The right twig is
  // mirrored and turned the other way. Both start near y = 600, so the ground strip from y = 536
  // must follow them to cover their stems.
  return [
    box(0, 0, 960, 600, ground),
    path('M230 600V300a250 250 0 0 1 500 0v300z', shape),
    at(120, 600, 1.25, twig, -6),
    at(840, 606, 1.05, `<g transform="scale(-1 1)">${twig}</g>`, 6),
    box(0, 536, 960, 64, leaves),
    path('M0 536h960v10H0z', '#fff', 0.14),
  ].join('');
}

/**
 * The table top starts at y = 536, so an animal at 540 sits on it. The light of the lamp widens
 * down to y = 540 and is drawn before the table.
 */
export const clinic = (): string =>
  [
    box(0, 0, 960, 600, mist),
    box(0, 0, 960, 300, '#d7e8e2'),
    at(
      96,
      80,
      1,
      box(0, 0, 170, 210, paper, 14) +
        path('M72 46h26v32h32v26H98v32H72v-32H40V78h32z', coral) +
        box(34, 160, 102, 8, sage, 4) +
        box(50, 178, 70, 8, sage, 4),
    ),
    at(
      700,
      96,
      1,
      box(0, 84, 190, 14, wood, 4) +
        box(14, 22, 34, 62, lagoon, 6) +
        box(56, 38, 28, 46, marigold, 6) +
        box(92, 14, 30, 70, paper, 6) +
        box(92, 34, 30, 22, coral) +
        box(132, 46, 40, 38, pine, 6),
    ),
    line('M480 0v46', deep, 8),
    path('M410 92c4-40 36-50 70-50s66 10 70 50z', deep),
    path('M420 92h120l120 448H300z', '#fff', 0.3),
    box(150, 536, 660, 30, paper, 10),
    box(150, 556, 660, 10, sage, 4),
    box(220, 566, 24, 40, '#748a84'),
    box(716, 566, 24, 40, '#748a84'),
  ].join('');

/**
 * The twelve tiles form two rows of six, with gaps of 8: number 7 lands in the second row at x =
 * 160 and y = 346. The counter starts at y = 470, so animals and bowls stand higher here than in
 * other places, at about 490.
 */
export const kitchen = (wall = peach): string =>
  [
    box(0, 0, 960, 600, wall),
    [...Array(12)]
      .map((_, i) => faint(0.28, box((i % 6) * 164 - 4, 250 + Math.floor(i / 6) * 96, 156, 88, '#fff', 8)))
      .join(''),
    box(60, 150, 340, 16, wood, 4),
    at(120, 150, 0.55, plant(marigold)),
    at(
      210,
      150,
      1,
      box(0, -74, 46, 74, paper, 8) + box(6, -86, 34, 14, pine, 4) + box(0, -48, 46, 22, coral),
    ),
    at(
      290,
      150,
      1,
      path('M0 0c-14-4-16-44 0-50h62c16 6 14 46 0 50z', lagoon) + line('M72-38c22 2 20 26 0 26', lagoon, 8),
    ),
    line('M700 0v86', deep, 6),
    path('M640 150c0-46 28-66 60-66s60 20 60 66z', amber),
    box(0, 470, 960, 130, wood),
    box(0, 470, 960, 14, '#e9c08a'),
    faint(0.35, line('M60 520h180m80 40h240m90-36h220', bark, 3)),
  ].join('');

/**
 * The white band has the same curve as the sand but lies 18 higher, so what remains visible after
 * the sand is a line of foam.
 */
export const beach = (): string =>
  [
    box(0, 0, 960, 600, '#fbe3cf'),
    dot(250, 190, 70, coral),
    cloud(700, 110, 1.1),
    cloud(470, 150, 0.6),
    box(0, 270, 960, 150, lagoon),
    faint(0.5, line('M80 310h120m90 30h180m130-34h150m80 46h110', '#fff', 5)),
    path('M0 392q240-40 500 0t460-20v230H0z', '#fff', 0.7),
    path('M0 410q240-40 500 0t460-20v210H0z', '#f2d5a0'),
    path('M0 530q420-60 960 0v70H0z', '#e6c184'),
    at(
      846,
      420,
      1,
      line('M0 0v-190', paper, 8) +
        path('M-110-176C-100-240-50-268 0-268s100 28 110 92z', paper) +
        path('M-44-176c0-50 20-86 44-92 24 6 44 42 44 92z', coral),
    ),
  ].join('');

/**
 * The trees and the front strip keep the greens of garden; the four colors given here are all that
 * changes.
 */
export const autumn = (): string => garden({ air: '#fbe6cf', sun: coral, far: '#ecc68f', near: '#dd9c55' });
export const winter = (): string => garden({ air: '#dbe7ee', sun: cream, far: '#f2f7f9', near: '#fff' });

/**
 * The tiles form five rows of eight and end at y = 452, above the floor at 470. The bubbles are
 * ovals with two equal radii.
 */
export const bathroom = (): string =>
  [
    box(0, 0, 960, 600, '#d3e9ea'),
    [...Array(40)]
      .map((_, i) => faint(0.35, box((i % 8) * 122 - 4, Math.floor(i / 8) * 92, 114, 84, '#fff', 6)))
      .join(''),
    box(0, 470, 960, 130, '#b6d3d2'),
    [
      [180, 120, 26],
      [250, 190, 14],
      [760, 110, 30],
      [700, 190, 16],
      [840, 220, 12],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r!, '#fff', 0.7))
      .join(''),
  ].join('');

/** Draws a bathtub. It belongs in front of the animal that takes a bath. */
export const tub = (): string =>
  [
    both([20, 90, 158, 218].map((x, i) => dot(x, -150 - (i % 2) * 14, 40, '#fff')).join('')),
    path('M-290-140h580c-6 90-40 140-100 140h-380c-60 0-94-50-100-140z', paper),
    box(-306, -152, 612, 24, paper, 12),
    path('M-290-128h580v8h-580z', deep, 0.1),
  ].join('');

/** Draws a pet store, seen from the street. */
export const storefront = (): string => {
  // Ten stripes of 60 match the 600 of the store front, so a change of width must touch both. The
  // round ends reach y = 292 and hang over the window and the door, which start at 280; the awning
  // is therefore drawn after them.
  const awning = [...Array(10)]
    .map((_, i) => path(`M${180 + i * 60} 210h60v52a30 30 0 0 1-60 0z`, i % 2 ? paper : coral))
    .join('');
  return [
    box(0, 0, 960, 600, sky),
    cloud(110, 120, 0.7),
    cloud(850, 90, 0.8),
    tree(70, 520, 1.5, leaf),
    tree(900, 520, 1.7, pine),
    box(180, 90, 600, 440, cream, 10),
    box(180, 90, 600, 120, pine, 10),
    at(
      480,
      172,
      0.9,
      oval(0, 8, 26, 21, marigold) + both(dot(12, -24, 11, marigold) + dot(31, -6, 10, marigold)),
    ),
    box(220, 280, 300, 190, mist, 8),
    box(560, 280, 160, 250, spruce, 8),
    box(578, 298, 124, 232, mist, 4),
    dot(592, 420, 7, marigold),
    awning,
    box(0, 526, 960, 74, '#d8cdb8'),
    box(0, 526, 960, 10, paper),
    at(540, 532, 0.7, plant(coral)),
  ].join('');
};

/** Draws the shelves inside a pet store. */
export const shelves = (): string => {
  const colours = [coral, marigold, lagoon, pine, amber, sage];
  // The y is the top of the board, and the packages stand on it. The shift changes their colors
  // and heights, so that the rows differ.
  const row = (y: number, shift: number): string =>
    [...Array(11)]
      .map((_, i) => {
        // The remainder gives one of four heights, 66, 78, 90 or 102, without chance, so the
        // picture is the same each time. With shift 2 the first package has 46 % 4 = 2 and is 90
        // high.
        const height = 66 + ((i * 37 + shift * 23) % 4) * 12;
        return (
          box(104 + i * 70, y - height, 52, height, colours[(i + shift) % 6]!, 7) +
          box(104 + i * 70, y - height * 0.62, 52, 22, paper)
        );
      })
      .join('') + box(70, y, 820, 16, wood, 4);
  // The rows are 150 apart. The highest package, 102, stays 32 below the board above it, which is
  // 16 thick.
  return [
    box(0, 0, 960, 600, peach),
    box(0, 510, 960, 90, '#ecd2ab'),
    row(170, 0),
    row(320, 2),
    row(470, 5),
  ].join('');
};
