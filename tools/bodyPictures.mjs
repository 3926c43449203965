// Draws the dogs and cats of the weight calculator, seen from the side and from above.
// `fat` is 0 for a very thin pet, 0.5 for a healthy one, and 1 for a very heavy one.
const deep = '#123f37';
const looks = {
  dog: { coat: '#d98c3f', mark: '#8a4b20', light: '#fbe3c0' },
  cat: { coat: '#8fa39d', mark: '#4d645e', light: '#eef4f1' },
};

const between = (thin, heavy, fat) => Math.round((thin + (heavy - thin) * fat) * 10) / 10;

/** The heads for `side()`. They look to the right. */
const heads = {
  dog: ({ coat, mark, light }) => `
    <path d="M172 44c6-16 34-18 42-2l22 14c6 4 4 14-4 16l-28 4c-18 2-36-10-32-32z" fill="${coat}"/>
    <path d="M206 62l28 0q2 8-4 10l-24 3z" fill="${light}"/><path d="M230 54q8 2 7 8l-9-1z" fill="${deep}"/>
    <path d="M180 36c-16 2-20 22-14 40 3 8 12 6 15-4 3-12 8-22 6-32z" fill="${mark}"/><circle cx="205" cy="49" r="3.500" fill="${deep}"/>`,
  cat: ({ coat, mark, light }) => `
    <path d="M176 44l2-24 16 12h14l15-12 3 24q5 34-24 34t-26-34z" fill="${coat}"/>
    <path d="M182 28l9 7-8 6zM219 28l-8 7 8 6z" fill="${light}"/><path d="M198 32h8l-4 14z" fill="${mark}"/>
    <circle cx="193" cy="53" r="3.500" fill="${deep}"/><circle cx="213" cy="53" r="3.500" fill="${deep}"/>
    <path d="M199 61h8l-4 4z" fill="${deep}"/>`,
};

const tails = {
  dog: (colour) =>
    `<path d="M46 92Q22 82 20 52" fill="none" stroke="${colour}" stroke-width="11" stroke-linecap="round"/>`,
  cat: (colour) =>
    `<path d="M46 94Q14 92 18 58T34 30" fill="none" stroke="${colour}" stroke-width="10" stroke-linecap="round"/>`,
};

const leg = (x, width, colour) => `<path d="M${x} 92h${width}l-4 82h6q4 8-2 8H${x + 4}z" fill="${colour}"/>`;

/** Draws a pet from the side, in an area of 248 by 200. */
export function side(type, fat, { ribs = 0 } = {}) {
  const { coat, mark, light } = looks[type];
  const back = between(80, 66, fat);
  const chest = between(124, 142, fat);
  const belly = between(102, 150, fat);
  const rump = between(86, 78, fat);
  const body = `M40 ${rump + 16}C40 ${rump} 56 ${rump - 6} 72 ${rump - 2}C100 ${back + 4} 124 ${back} 148 ${back}
    C160 ${back - 4} 168 58 176 46L204 72C196 92 190 112 172 ${chest - 4}C154 ${chest + 6} 134 ${chest + 2} 120 ${between(chest - 6, chest + 10, fat)}
    C104 ${belly + 2} 92 ${belly} 76 ${belly}C56 ${between(122, 144, fat)} 42 124 40 ${rump + 16}z`;
  const lines = [112, 123, 134, 145, 156]
    .map(
      (x, index) =>
        `<path d="M${x} ${back + 12 + index}q-9 ${(chest - back) / 3} 0 ${chest - back - 22 - index}"/>`,
    )
    .join('');
  return `${tails[type](coat)}${leg(66, 18, mark)}${leg(146, 16, mark)}${leg(46, 20, coat)}${leg(162, 17, coat)}
    <path d="${body}" fill="${coat}"/>
    <g fill="none" stroke="${mark}" stroke-width="4" stroke-linecap="round" opacity="${ribs}">${lines}</g>
    ${heads[type]({ coat, mark, light })}`;
}

/** Draws a pet from above, with its head on the right. */
export function above(type, fat) {
  const { coat, mark, light } = looks[type];
  const waist = between(16, 52, fat);
  const ribs = between(33, 48, fat);
  const hips = between(29, 46, fat);
  const half = (sign) => {
    const y = (distance) => 100 + sign * distance;
    return { ribs: y(ribs), waist: y(waist), hips: y(hips), neck: y(20) };
  };
  const [up, down] = [half(-1), half(1)];
  const ears = [-1, 1]
    .map((sign) =>
      type === 'cat'
        ? `<path d="M196 ${100 + sign * 12}l-4 ${sign * 22} 20 ${sign * -8}z" fill="${mark}"/>`
        : `<ellipse cx="190" cy="${100 + sign * 24}" rx="15" ry="8" fill="${mark}" transform="rotate(${sign * 20} 190 ${100 + sign * 24})"/>`,
    )
    .join('');
  const nose = type === 'cat' ? 222 : 236;
  return `<path d="M36 100Q18 104 8 ${type === 'cat' ? 70 : 92}" fill="none" stroke="${coat}" stroke-width="10" stroke-linecap="round"/>
    <path d="M30 100C30 ${up.hips} 50 ${up.hips} 62 ${up.hips}C78 ${up.hips} 80 ${up.waist} 94 ${up.waist}C110 ${up.waist} 112 ${up.ribs} 136 ${up.ribs}
    C158 ${up.ribs} 164 ${up.neck} 182 ${up.neck}V${down.neck}C164 ${down.neck} 158 ${down.ribs} 136 ${down.ribs}C112 ${down.ribs} 110 ${down.waist} 94 ${down.waist}
    C80 ${down.waist} 78 ${down.hips} 62 ${down.hips}C50 ${down.hips} 30 ${down.hips} 30 100z" fill="${coat}"/>
    <path d="M44 100H166" stroke="${mark}" stroke-width="4" stroke-linecap="round" stroke-dasharray="1 10"/>
    <path d="M176 100c0-18 10-26 24-26s${nose - 206} 14 ${nose - 200} 26-${nose - 222} 26-${nose - 200} 26-24-8-24-26z" fill="${coat}"/>
    <ellipse cx="${nose - 8}" cy="100" rx="12" ry="10" fill="${light}"/><circle cx="${nose}" cy="100" r="5" fill="${deep}"/>${ears}`;
}

const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content.replace(/\n\s*/g, ' ')}</svg>`;
const ground = `<path d="M0 176q160-16 320 0v24H0z" fill="#8fb8aa"/>`;
const folder = 'healthypetweightcalculator';

/** Returns the pictures of the answers. Each of the three questions has three answers: thin, healthy and heavy. */
const answers = (type) =>
  [0, 0.5, 1].flatMap((fat, index) => {
    const drawings = [
      side(type, between(0.15, 0.8, fat), { ribs: [1, 0.3, 0][index] }),
      above(type, fat),
      side(type, fat),
    ];
    return drawings.map((drawing, question) => [
      `${folder}/${type}_question_0${question + 1}_${'abc'[index]}.png`,
      248,
      200,
      svg(248, 200, drawing),
    ]);
  });

/** Returns the pictures of the results. There are nine scores, and every second one has a picture. */
const results = (type) =>
  [1, 3, 5, 7, 9].map((score) => [
    `${folder}/${type}_bcs_${score}.jpg`,
    640,
    400,
    svg(
      320,
      200,
      `<rect width="320" height="200" fill="${score === 5 ? '#e2f4ea' : '#fff2d8'}"/>${ground}<g transform="translate(36 4)">${side(type, (score - 1) / 8, { ribs: score < 4 ? 1 - score / 5 : 0 })}</g>`,
    ),
  ]);

/** A list of pictures, each as [file name, width, height, SVG]. */
export const bodyPictures = ['dog', 'cat'].flatMap((type) => [...answers(type), ...results(type)]);
