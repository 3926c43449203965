/*
 * Builds pictures as strings of SVG elements from the helpers in shapes.ts and the shared colours.
 * The results have no `<svg>` root, so a caller has to wrap them, and can use `at` to move, scale
 * or turn them first. In SVG, y grows downwards, so whatever stands above the ground has a
 * negative y. Shapes are painted in the order in which they are joined: shadows come first, then
 * bodies, then labels and highlights, and a later shape often hides the rough end of an earlier
 * one. The functions build a new string on each call, while `kibble` and `treats` are built once,
 * when the module loads.
 */
import {
  amber,
  bark,
  clay,
  coral,
  cream,
  deep,
  ink,
  lagoon,
  leaf,
  marigold,
  paper,
  peach,
  pine,
  sage,
  wood,
} from './colours.ts';
import { at, both, box, dot, line, oval, path } from './shapes.ts';

/** Most drawings in this file stand on y = 0, with their middle at x = 0. */

const kibble = [
  [-52, -62],
  [-28, -72],
  [0, -76],
  [28, -72],
  [52, -62],
  [-14, -88],
  [14, -88],
]
  .map(([x, y]) => dot(x!, y!, 13, x! % 4 ? '#a9672f' : '#8a4b24'))
  .join('');

/**
 * The content has to come before the front of the bowl, which hides its lower part. The water, for
 * example, reaches from y = -70 to -46, and the front covers it from -58 down. For the paw print,
 * `both` turns two toes into four, while the pad already lies across the middle and is drawn once.
 */
export const bowl = (colour: string = coral, content: 'food' | 'water' | 'nothing' = 'food'): string =>
  [
    oval(0, 2, 96, 9, ink, 0.14),
    content === 'food' ? kibble : '',
    content === 'water' ? oval(0, -58, 76, 12, '#9bd3e0') : '',
    path('M-82-58H82L98 0H-98z', colour),
    path('M-82-58H82l3 10H-85z', '#fff', 0.3),
    at(0, -24, 0.42, both(dot(-13, -16, 9, paper) + dot(-32, -2, 9, paper)) + oval(0, 10, 22, 17, paper)),
  ].join('');

/**
 * The middle is one radius above the ground, so the ball touches y = 0. The stripes end about 33
 * from that middle, just inside the radius of 34.
 */
export const ball = (colour: string = coral): string =>
  oval(0, 2, 34, 6, ink, 0.14) +
  dot(0, -34, 34, colour) +
  line('M-30-48c16 12 44 12 60 0M-30-20c16-12 44-12 60 0', paper, 5);

/**
 * The outline is symmetrical around y = -36, with the shaft from -54 to -18, so the bone floats a
 * little above the ground and has no shadow.
 */
export const bone = (): string =>
  path('M-46-18c-20 14-36-6-22-18-14-12 2-32 22-18h92c20-14 36 6 22 18 14 12-2 32-22 18z', paper);

/**
 * The sides bulge by three quarters of their control points' 40, which makes the cushion about 520
 * wide, not 460. The pale oval rises 12 above the top edge at y = -84.
 */
export const cushion = (colour: string = lagoon): string =>
  path('M-230 0c-40 0-40-74 0-84h460c40 10 40 84 0 84z', colour) + oval(0, -74, 190, 22, '#fff', 0.3);

/**
 * The cap ends at y = -186, 4 below the top of the body, so no gap shows between them. In the
 * ridges, each `m15-30` goes back up and one step to the right. The highlight comes last because
 * it also runs across the label.
 */
export const bottle = (colour: string = amber, label: string = pine): string =>
  [
    oval(0, 2, 68, 9, ink, 0.14),
    box(-60, -190, 120, 190, colour, 22),
    box(-48, -236, 96, 50, paper, 10),
    line('M-30-226v30m15-30v30m15-30v30m15-30v30m15-30v30', sage, 4),
    box(-60, -140, 120, 92, paper),
    box(-60, -140, 120, 24, label),
    box(-44, -102, 76, 8, sage, 4),
    box(-44, -84, 56, 8, sage, 4),
    path('M-48-174h12v160h-12z', '#fff', 0.3),
  ].join('');

/**
 * The label is as wide as the body, 112, and starts at y = -122, just below the point where the
 * shoulders become straight sides at -124. Moved higher, its corners would stick out. The cap
 * covers the top of the neck.
 */
export const syrup = (colour: string = clay): string =>
  [
    oval(0, 2, 62, 9, ink, 0.14),
    path(
      'M-22-220h44v46c30 12 34 30 34 50V-14c0 10-6 14-14 14h-84c-8 0-14-4-14-14v-110c0-20 4-38 34-50z',
      colour,
    ),
    box(-28, -248, 56, 36, deep, 8),
    box(-56, -122, 112, 78, paper),
    path('M0-110c16 20 22 28 22 38a22 22 0 0 1-44 0c0-10 6-18 22-38z', marigold),
  ].join('');

/**
 * The tube lies on its side and reaches from x = -156 to 106, so its middle is near -25. The body
 * narrows from 68 at the flat end to 56 at the cap, which is painted over the rounded end.
 */
export const tube = (colour: string = lagoon): string =>
  oval(0, 2, 130, 8, ink, 0.14) +
  path('M-150-66l200 6c16 2 16 54 0 56l-200 6z', colour) +
  box(50, -52, 56, 42, deep, 8) +
  path('M-156-70h16v76h-16z', colour) +
  box(-110, -46, 120, 26, paper, 6);

/**
 * Each step draws one column of two pockets, at x = -80, -40, 0, 40 and 80. With `i > 2`, the
 * lower pockets of the last two columns are darker.
 */
export const blister = (): string =>
  box(-110, -74, 220, 74, '#d7e0e2', 12) +
  [0, 1, 2, 3, 4]
    .map(
      (i) =>
        oval(-80 + i * 40, -52, 14, 11, paper) + oval(-80 + i * 40, -22, 14, 11, i > 2 ? '#c3ced1' : paper),
    )
    .join('');

/**
 * The capsule is centred on (0, 0), so it turns around its own middle in `at`. The halves differ
 * in the sweep flag of their arcs: 1 bends to the right, 0 to the left.
 */
export const capsule = (colour: string = coral): string =>
  path('M0-24h40a24 24 0 0 1 0 48H0z', colour) +
  path('M0-24h-40a24 24 0 0 0 0 48H0z', paper) +
  path('M-40-14h80v7h-80z', '#fff', 0.5);

/**
 * Drawn around the axis y = 0, not standing on it. The rod starts at the right end of the barrel,
 * x = 40, and the marks hang from the barrel's upper edge.
 */
export const syringe = (): string =>
  box(-90, -18, 130, 36, '#d9eef2', 6) +
  box(-20, -14, 56, 28, coral, 3) +
  line('M40 0h60M100-22v44', deep, 8) +
  box(-112, -8, 24, 16, deep, 4) +
  line('M-70-18v12m26-12v12m26-12v12', deep, 3);

/**
 * The bulb covers the lower end of the tube. The coral column is painted last and rises from y =
 * -20 to -110; a longer one has to stay below the tube's top at -170.
 */
export const thermometer = (): string =>
  box(-9, -170, 18, 150, paper, 9) + dot(0, -18, 20, coral) + line('M0-20v-90', coral, 8);

/**
 * The bristles are 8 wide and 11 apart, which leaves gaps of 3. They reach 2 into the handle, so
 * that their rounded ends don't show.
 */
export const toothbrush = (): string =>
  box(-130, -10, 260, 20, lagoon, 10) +
  [0, 1, 2, 3, 4].map((i) => box(70 + i * 11, -36, 8, 28, paper, 3)).join('');

/**
 * The handle comes first because the head covers its left end. The teeth start on the head's lower
 * edge, y = 20, and reach down to 42, so this drawing extends below the ground.
 */
export const comb = (): string =>
  box(-16, -20, 150, 26, wood, 13) +
  box(-110, -34, 110, 54, marigold, 20) +
  [0, 1, 2, 3, 4, 5, 6].map((i) => line(`M${-98 + i * 14} 20v22`, deep, 4)).join('');

/**
 * The handle comes before the body, which hides the round ends of its thick line. The bars stand
 * at x = -74, -37, 0, 37 and 74; each `m37-126` returns to the top for the next one, and a single
 * crossbar joins them.
 */
export const carrier = (colour: string = pine): string =>
  [
    oval(0, 2, 176, 12, ink, 0.14),
    line('M-46-196c0-44 92-44 92 0', deep, 14),
    path(
      'M-150-196h300c16 0 22 10 24 26l8 146c0 16-8 24-24 24h-316c-16 0-24-8-24-24l8-146c2-16 8-26 24-26z',
      colour,
    ),
    box(-110, -160, 220, 130, cream, 16),
    line('M-74-158v126m37-126v126m37-126v126m37-126v126m37-126v126M-108-95h216', '#748a84', 5),
  ].join('');

/**
 * The roll is painted after the strip to cover its round start. The marks run from x = 66 to 196
 * in steps of 26. With the strip on the right only, the drawing isn't centred.
 */
export const tape = (): string =>
  line('M40-20h180', marigold, 26) +
  [0, 1, 2, 3, 4, 5].map((i) => line(`M${66 + i * 26}-30v10`, deep, 3)).join('') +
  dot(0, -44, 48, coral) +
  dot(0, -44, 20, paper);

/**
 * The platform overlaps the base by 4. The dial is half an ellipse that rises to y = -34, just
 * within the base, whose top is at -40.
 */
export const scales = (): string =>
  oval(0, 2, 150, 9, ink, 0.14) +
  path('M-130-40h260l16 40h-292z', paper) +
  box(-140, -54, 280, 18, sage, 8) +
  path('M-34-8a34 26 0 0 1 68 0z', cream) +
  line('M0-8l14-16', coral, 5);

/**
 * Only the left legs are drawn, and `both` mirrors them. The body comes later and covers their
 * inner ends. The drawing is centred on (0, 0).
 */
export const tick = (): string =>
  both(line('M-30-24l-42-20M-34-6h-46M-30 12l-40 22', '#4a2f22', 7)) +
  oval(0, 0, 42, 50, '#7a4a34') +
  path('M-26-30a42 50 0 0 1 52 0c0 20-52 20-52 0z', '#4a2f22') +
  oval(-12, 10, 8, 16, '#fff', 0.2);

/**
 * `at` rotates around (0, 0), so one spike pointing up is enough: with a turn of 90, its knob
 * moves from (0, -52) to (52, 0). The disc is painted afterwards and hides the inner ends at 26,
 * within its radius of 30.
 */
export const virus = (colour: string = coral): string =>
  [0, 45, 90, 135, 180, 225, 270, 315]
    .map((turn) => at(0, 0, 1, line('M0-26v-22', colour, 6) + dot(0, -52, 7, colour), turn))
    .join('') +
  dot(0, 0, 30, colour) +
  oval(-8, -8, 8, 6, '#fff', 0.5);

/**
 * The last curve is relative, unlike the ones before it. From (34, -46) it moves by (-34, 96),
 * back to the start at (0, 50), so a change to the point before it also moves the end.
 */
export const heart = (colour: string = coral): string =>
  path('M0 50C-70 6-68-44-34-46-14-48-2-34 0-22 2-34 14-48 34-46c34 2 36 52-34 96z', colour);

/**
 * The stems end inside the right edges of the two ovals, so the parts join without a gap.
 */
export const note = (): string =>
  line('M-30 30V-30l50-12v60', paper, 9) + oval(-42, 32, 16, 12, paper) + oval(8, 20, 16, 12, paper);

/**
 * The house surrounds (0, 0), from y = -60 to 56. The door's lower edge, 14 + 42, has to match
 * that floor.
 */
export const house = (): string =>
  path('M0-60l70 56H50v60H-50V-4h-20z', paper) + box(-14, 14, 28, 42, coral, 4);

/**
 * The drop surrounds (0, 0), from y = -60 to 64. The milk carton in `treats` draws it at half size
 * around y = -95, so it reaches from -125 to -63 and fits the band from -130 to -60.
 */
export const drop = (colour: string = lagoon): string =>
  path('M0-60c34 40 46 58 46 78a46 46 0 0 1-92 0c0-20 12-38 46-78z', colour) +
  path('M-28 16c0 18 10 28 22 30-20 4-34-10-34-28z', '#fff', 0.6);

/** The foods of the "Can I give" pages, drawn larger than life. */
export const treats = {
  apple: [
    oval(0, 2, 104, 10, ink, 0.14),
    path(
      'M0-176c40-30 128-16 120 70C114-34 60 6 28 0 10-4-10-4-28 0-60 6-114-34-120-106c-8-86 80-100 120-70z',
      '#d9503f',
    ),
    path('M-84-130c-14 26-8 66 8 84-28-14-36-70-8-84z', '#fff', 0.45),
    line('M0-170c0-26 6-44 18-58', bark, 9),
    path('M16-200c14-36 54-44 86-34-10 34-50 50-86 34z', pine),
    at(
      190,
      0,
      0.8,
      path('M-70 0c-30-70 10-130 70-140 20 50 10 110-20 140z', '#f7ecc9') +
        path('M-70 0c-30-70 10-130 70-140l4 12c-50 14-84 66-58 128z', '#d9503f') +
        oval(-20, -66, 5, 10, bark),
    ),
  ].join(''),
  pumpkin: [
    oval(0, 2, 160, 12, ink, 0.14),
    both(oval(-104, -92, 72, 86, '#e07f28') + oval(-56, -94, 66, 92, '#ec9035')),
    oval(0, -94, 52, 94, '#f7a24a'),
    path('M-14-180c0-30-12-44-24-52l34-10c14 14 20 36 20 62z', pine),
    line('M16-186c40-24 70 0 60 22', pine, 7),
    oval(-10, -120, 10, 44, '#fff', 0.25),
  ].join(''),
  egg: [
    oval(0, 2, 160, 12, ink, 0.14),
    path('M-40 0c-70 0-92-50-92-96 0-56 46-124 92-124s92 68 92 124c0 46-22 96-92 96z', '#f3d3ae'),
    oval(-80, -130, 14, 30, '#fff', 0.5),
    at(
      104,
      0,
      0.9,
      path('M0 0c-64 0-82-44-82-84 0-50 40-108 82-108s82 58 82 108C82-44 64 0 0 0z', paper) +
        dot(0, -72, 44, marigold) +
        oval(-14, -84, 12, 8, '#fff', 0.6),
    ),
  ].join(''),
  grapes: [
    line('M0-240c4-24 14-30 30-38', bark, 9),
    path('M8-236c20-40 80-50 120-20-20 40-80 56-120 20z', leaf),
    [
      [-84, -190],
      [-28, -200],
      [28, -200],
      [84, -190],
      [-58, -144],
      [0, -148],
      [58, -144],
      [-32, -96],
      [30, -96],
      [0, -44],
    ]
      .map(([x, y]) => dot(x!, y!, 36, '#6d4b86') + oval(x! - 10, y! - 12, 9, 6, '#fff', 0.45))
      .join(''),
  ].join(''),
  peanutButter: [
    oval(0, 2, 110, 10, ink, 0.14),
    box(-96, -196, 192, 196, '#c98845', 26),
    box(-104, -236, 208, 50, coral, 12),
    box(-96, -140, 192, 92, cream),
    at(
      0,
      -94,
      0.8,
      path('M-50 0c0-36 34-34 50-20 16-14 50-16 50 20s-34 34-50 20C-16 34-50 36-50 0z', wood) +
        dot(-26, -4, 4, bark) +
        dot(24, 6, 4, bark) +
        dot(30, -10, 4, bark),
    ),
    path('M-80-180h14v164h-14z', '#fff', 0.25),
  ].join(''),
  carrots: [-1, 0, 1]
    .map((i) =>
      at(
        i * 74,
        0,
        1,
        path('M-34-170c20-18 48-18 68 0C30-80 14-20 0 0c-14-20-30-80-34-170z', '#ee8a35') +
          line('M-22-130h22m2 40h14m-28 34h12', '#c9671c', 4) +
          path('M0-172c-30-24-40-60-30-84 18 10 24 28 26 44 0-26 6-46 18-56 10 26 4 66-14 96z', pine),
        i * 10,
      ),
    )
    .join(''),
  milk: [
    oval(0, 2, 150, 10, ink, 0.14),
    path('M-110-190l40-58h90l40 58V0h-170z', paper),
    path('M-110-190l40-58h90l40 58z', sage),
    box(-110, -130, 170, 70, lagoon),
    at(-25, -95, 0.5, drop(paper)),
    at(130, 0, 0.8, path('M-70-40h140c0 26-30 40-70 40s-70-14-70-40z', coral) + oval(0, -42, 70, 12, paper)),
  ].join(''),
  chocolate: [
    oval(0, 2, 160, 12, ink, 0.14),
    box(-120, -230, 240, 230, '#6b3f2a', 14),
    [-78, 0, 78].flatMap((x) => [-194, -140].map((y) => box(x - 34, y - 22, 68, 44, '#834f35', 8))).join(''),
    path('M-130-104l26-18 26 18 26-18 26 18 26-18 26 18 26-18 26 18 26-18 26 18V0h-260z', coral),
    box(-130, -78, 260, 40, cream),
  ].join(''),
  fish: [
    oval(0, 2, 150, 12, ink, 0.14),
    path('M-130-110h260V-20c0 30-260 30-260 0z', '#a9bcc0'),
    path('M-130-82h260v50c-40 16-220 16-260 0z', lagoon),
    oval(0, -112, 130, 26, '#d7e0e2'),
    oval(0, -112, 112, 19, peach),
    at(
      0,
      -52,
      0.8,
      path('M-80 0c30-34 90-34 120 0l34-22v44L40 0C10 34-50 34-80 0z', paper) + dot(-52, -4, 5, deep),
    ),
  ].join(''),
};
