// Draws the app's own pictures into public/images: `node tools/pictures.mjs`.
// Run `pngquant` on the PNG files afterwards: it halves their size.
// All animals have the same style: flat shapes, two coat colors, brindle stripes.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { bodyPictures } from './bodyPictures.mjs';
import { findBrowser } from './browser.mjs';
import { foodPictures } from './foodPictures.mjs';
import { portraits } from './portraits.mjs';

const folder = new URL('../public/images/', import.meta.url).pathname;
const deep = '#123f37';
const accent = '#ffb534';
const mist = '#e5eeea';
const warm = '#fff2d8';
const leaf = '#8fb8aa';
const coats = {
  tawny: { coat: '#d98c3f', mark: '#8a4b20', light: '#fbe3c0' },
  grey: { coat: '#8fa39d', mark: '#4d645e', light: '#eef4f1' },
  cream: { coat: '#f4cf94', mark: '#c98d45', light: '#fff6e6' },
  dark: { coat: '#4b5b56', mark: '#26352f', light: '#dfe8e4' },
};

const eyes = (y, apart) =>
  [-1, 1]
    .map(
      (side) =>
        `<circle cx="${100 + side * apart}" cy="${y}" r="6" fill="${deep}"/><circle cx="${102 + side * apart}" cy="${y - 2}" r="2" fill="#fff"/>`,
    )
    .join('');
const both = (shape) => `${shape}<g transform="matrix(-1 0 0 1 200 0)">${shape}</g>`;
const collar = `<path d="M58 170q42 20 84 0l4 14q-46 22-92 0z" fill="${accent}"/><circle cx="100" cy="190" r="8" fill="#fff" stroke="${accent}" stroke-width="4"/>`;
const shoulders = (coat) => `<path d="M30 230c0-50 30-72 70-72s70 22 70 72z" fill="${coat}"/>`;

/** Draws a dog, cat or rabbit from the chest up, in an area of 200 by 200. */
const animals = {
  dog: ({ coat, mark, light }) => `${shoulders(coat)}${collar}
    <path d="M100 42c38 0 52 26 52 58 0 40-20 66-52 66s-52-26-52-66c0-32 14-58 52-58z" fill="${coat}"/>
    ${both(`<path d="M70 46c-26-8-46 8-48 44-1 26 6 44 18 44 16 0 16-24 18-46 1-16 4-32 12-42z" fill="${mark}"/>
    <path d="M88 44q-4 16 2 30-12-10-12-27z" fill="${mark}"/>`)}
    <path d="M96 42q4 18 4 36 0-18 4-36z" fill="${mark}"/>
    <path d="M100 104c10 0 14 6 22 14 8 9 6 34-22 34s-30-25-22-34c8-8 12-14 22-14z" fill="${light}"/>
    <path d="M86 112q14-8 28 0c2 8-8 15-14 15s-16-7-14-15z" fill="${deep}"/>
    <path d="M100 126v8m-13 2q7 7 13-2 6 9 13 2" fill="none" stroke="${deep}" stroke-width="3.5" stroke-linecap="round"/>
    ${eyes(94, 24)}`,
  cat: ({ coat, mark, light }) => `${shoulders(coat)}${collar}
    ${both(`<path d="M48 96c-6-30-4-52 2-64 2-4 6-4 9-1l36 32z" fill="${coat}"/><path d="M56 72c-2-12-1-20 1-26l20 20z" fill="${light}"/>`)}
    <path d="M100 54c40 0 60 22 60 54s-24 54-60 54-60-22-60-54 20-54 60-54z" fill="${coat}"/>
    <path d="M95 54h10l-5 30zM76 57l9-2 2 22zM124 57l-9-2-2 22z" fill="${mark}"/>
    ${both(`<path d="M41 104l20 5-20 4zM44 122l18 1-14 8z" fill="${mark}"/>`)}
    <ellipse cx="100" cy="132" rx="24" ry="17" fill="${light}"/>
    <path d="M92 119h16q1 8-8 10-9-2-8-10z" fill="${deep}"/>
    <path d="M100 128v5m-11 2q6 6 11-2 5 8 11 2" fill="none" stroke="${deep}" stroke-width="3.5" stroke-linecap="round"/>
    ${eyes(104, 27)}`,
  rabbit: ({ coat, light }) => `${shoulders(coat)}${collar}
    ${both(`<path d="M92 70C84 30 76 2 62 4S56 46 70 80z" fill="${coat}"/><path d="M82 66C77 38 72 18 65 18s-2 26 8 52z" fill="${light}"/>`)}
    <ellipse cx="100" cy="114" rx="48" ry="50" fill="${coat}"/>
    ${both(`<ellipse cx="89" cy="139" rx="14" ry="12" fill="${light}"/>`)}
    <path d="M93 125h14l-7 9z" fill="${deep}"/><path d="M94 149h12v10h-12z" fill="#fff"/>
    ${eyes(108, 26)}`,
};

const place = (animal, coat, x, y, size) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 200 200">${animals[animal](coats[coat])}</svg>`;
const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content.replace(/\n\s*/g, '')}</svg>`;
const fill = (colour) => `<rect width="100%" height="100%" fill="${colour}"/>`;
const portrait = (animal, coat, back = mist) =>
  svg(200, 200, `${fill(back)}${place(animal, coat, 0, 0, 200)}`);

/** Draws a group of animals in front of hills and a low sun. */
function scene(width, height, members, back = warm) {
  const size = Math.min(height * 0.82, width / (members.length + 0.4));
  const start = (width - size * members.length * 0.86) / 2 - size * 0.07;
  const hills = `<circle cx="${width * 0.8}" cy="${height * 0.36}" r="${height * 0.2}" fill="${accent}"/>
    <path d="M0 ${height * 0.7}Q${width * 0.25} ${height * 0.44} ${width * 0.55} ${height * 0.68}T${width} ${height * 0.6}V${height}H0z" fill="${leaf}"/>
    <path d="M0 ${height * 0.86}Q${width * 0.4} ${height * 0.66} ${width} ${height * 0.84}V${height}H0z" fill="${deep}"/>`;
  const group = members.map(([animal, coat], index) =>
    place(animal, coat, start + index * size * 0.86, height - size, size),
  );
  return svg(width, height, fill(back) + hills + group.join(''));
}

const stripes = (x, y) =>
  `<g transform="translate(${x} ${y})" fill="${deep}"><path d="M0 0h9L4 30z"/><path d="M16 0h9l-3 38z"/><path d="M32 0h9l-4 26z"/></g>`;

const mark = svg(
  64,
  64,
  `<rect width="64" height="64" rx="18" fill="${deep}"/>
  <path d="M32 13c13 0 18 9 18 20 0 13-7 21-18 21s-18-8-18-21c0-11 5-20 18-20z" fill="${accent}"/>
  ${[1, -1].map((side) => `<path transform="matrix(${side} 0 0 1 ${side < 0 ? 64 : 0} 0)" d="M24 14C14 10 7 16 6 29c0 9 2 15 6 15 6 0 6-8 7-16 0-6 1-10 5-14z" fill="#fff"/>`).join('')}
  <path d="M26 14.500l4-1.300 1 11zM38 14.500l-4-1.300-1 11z" fill="${deep}"/>
  <circle cx="25" cy="32" r="2.600" fill="${deep}"/><circle cx="39" cy="32" r="2.600" fill="${deep}"/>
  <path d="M26 40q6-4 12 0c1 4-4 7-6 7s-7-3-6-7z" fill="${deep}"/>`,
);

const bubble = (x, y, w, h, colour) =>
  `<path d="M${x + 12} ${y}h${w - 24}a12 12 0 0 1 12 12v${h - 24}a12 12 0 0 1-12 12h-${w - 50}l-16 14v-14h-10a12 12 0 0 1-12-12v-${h - 24}a12 12 0 0 1 12-12z" fill="${colour}"/>`;
const lines = (x, y, widths, colour) =>
  widths
    .map((w, i) => `<rect x="${x}" y="${y + i * 12}" width="${w}" height="5" rx="2.5" fill="${colour}"/>`)
    .join('');

/** The pictures for empty states and notices: 160 by 128, without a background. */
const spots = {
  tip: `${bubble(66, 8, 84, 56, accent)}${lines(82, 24, [52, 38], deep)}${place('dog', 'tawny', 0, 22, 106)}`,
  orders: `<path d="M34 46h92l-8 72H42z" fill="${accent}"/><path d="M60 56V38a20 20 0 0 1 40 0v18" fill="none" stroke="${deep}" stroke-width="6" stroke-linecap="round"/>${stripes(60, 72)}`,
  address: `<path d="M16 62h128v56H16z" fill="${leaf}"/><path d="M80 14c-24 0-38 17-38 36 0 26 38 56 38 56s38-30 38-56c0-19-14-36-38-36z" fill="${accent}"/><circle cx="80" cy="50" r="15" fill="#fff"/>`,
  payment: `<rect x="20" y="28" width="120" height="78" rx="12" fill="${deep}"/><path d="M20 46h120v16H20z" fill="${accent}"/>${lines(34, 78, [46, 28], '#fff')}`,
};

const sign = (drawing) =>
  `<g transform="translate(66 8)"><circle cx="16" cy="16" r="16" fill="${deep}"/>${drawing}</g>`;
const strokes = (path) =>
  `<path d="${path}" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"/>`;
const question = strokes('M11.500 12.500q0-5 4.500-5t4.500 4.500q0 3-4.500 5M16 23v.2');
/** The pictures for the aside: two banners, and animals with a small sign that shows the topic of an article. */
const besides = {
  'weight-calculator': svg(
    230,
    90,
    `${fill(warm)}${place('dog', 'tawny', 14, 4, 88)}${place('cat', 'grey', 80, 18, 74)}
    <path d="M158 74a32 32 0 0 1 64 0z" fill="#fff"/><path d="M166 72a24 24 0 0 1 48 0" fill="none" stroke="${leaf}" stroke-width="7"/>
    <path d="M190 72l9-18" stroke="${deep}" stroke-width="4" stroke-linecap="round"/><circle cx="190" cy="72" r="5" fill="${accent}"/>`,
  ),
  experts: svg(
    230,
    90,
    `${fill(mist)}${place('dog', 'tawny', 8, 4, 88)}${bubble(112, 14, 104, 52, deep)}${lines(128, 32, [72, 48], '#fff')}`,
  ),
  ...Object.fromEntries(
    [
      ['dog-questions', 'dog', 'tawny', mist, question],
      ['cat-questions', 'cat', 'grey', warm, question],
      ['insurance', 'rabbit', 'cream', mist, strokes('M16 7l8 3v6q0 6-8 9-8-3-8-9v-6z')],
      ['toxic-foods', 'dog', 'dark', warm, strokes('M10 10l12 12M22 10L10 22')],
      ['warning-signs', 'cat', 'tawny', mist, strokes('M16 8v9M16 23v.2')],
    ].map(([name, animal, coat, back, drawing]) => [
      name,
      svg(107, 75, `${fill(back)}${place(animal, coat, 4, 5, 70)}${sign(drawing)}`),
    ]),
  ),
};

/** Three animals that seem to look over the top edge of the page section below them. */
const friends = svg(
  480,
  170,
  `${place('rabbit', 'cream', 318, 26, 150)}${place('cat', 'grey', 178, 10, 164)}${place('dog', 'tawny', 12, 0, 184)}`,
);

const step = (back, content) => svg(349, 162, fill(back) + content);
/** Four pictures that explain how Brindlo works. */
const steps = [
  step(
    warm,
    `${place('dog', 'tawny', 20, 14, 150)}${bubble(168, 24, 150, 80, deep)}${lines(190, 48, [104, 78, 50], '#fff')}`,
  ),
  step(
    mist,
    `${place('rabbit', 'cream', 0, 62, 100)}${place('cat', 'grey', 250, 62, 100)}
    <rect x="108" y="20" width="134" height="160" rx="14" fill="#fff"/><circle cx="175" cy="62" r="24" fill="${accent}"/>
    <path d="M164 62l8 8 15-16" fill="none" stroke="${deep}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>${lines(130, 104, [90, 90, 58], leaf)}`,
  ),
  step(
    warm,
    `<rect x="24" y="20" width="92" height="170" rx="16" fill="${deep}"/><rect x="32" y="34" width="76" height="160" rx="6" fill="#fff"/>
    ${lines(42, 50, [50, 34], leaf)}${lines(56, 90, [42, 28], accent)}${bubble(134, 18, 112, 62, accent)}${lines(152, 36, [76, 50], deep)}${place('cat', 'tawny', 206, 36, 140)}`,
  ),
  step(
    mist,
    `<rect x="150" y="26" width="170" height="112" rx="14" fill="#fff"/><path d="M150 40a14 14 0 0 1 14-14h142a14 14 0 0 1 14 14v12H150z" fill="${accent}"/>
    ${lines(204, 70, [92, 70, 84, 56], leaf)}${[72, 84, 96, 108].map((y) => `<circle cx="190" cy="${y}" r="4" fill="${deep}"/>`).join('')}${place('dog', 'dark', 14, 20, 146)}`,
  ),
];

/** An example of a sponsored banner beside an article. */
const sponsored = svg(
  320,
  220,
  `${fill(mist)}<rect x="20" y="20" width="280" height="240" rx="14" fill="#fff"/>${lines(40, 42, [150, 110], deep)}${lines(40, 76, [240, 240, 180], leaf)}
  <rect x="40" y="120" width="240" height="84" rx="10" fill="${accent}"/>${place('dog', 'tawny', 48, 124, 80)}${lines(142, 146, [112, 84], deep)}
  <rect x="142" y="174" width="66" height="18" rx="9" fill="${deep}"/>`,
);

const vector = {
  ...Object.fromEntries(steps.map((drawing, index) => [`about/how-${index + 1}.svg`, drawing])),
  'about/sponsored.svg': sponsored,
  'landing/friends.svg': friends,
  ...portraits,
  ...Object.fromEntries(Object.entries(besides).map(([name, drawing]) => [`aside/${name}.svg`, drawing])),
  'logo-mark.svg': mark,
  ...Object.fromEntries(
    Object.entries(spots).map(([name, drawing]) => [`empty/${name}.svg`, svg(160, 128, drawing)]),
  ),
  'pets/dog.svg': portrait('dog', 'tawny'),
  'pets/cat.svg': portrait('cat', 'grey', warm),
  'pets/rabbit.svg': portrait('rabbit', 'cream'),
};

const expert = svg(
  200,
  200,
  `${fill(mist)}<circle cx="100" cy="78" r="36" fill="${leaf}"/><path d="M24 206c0-48 32-78 76-78s76 30 76 78z" fill="#fff"/>
  <path d="M76 132q0 36 24 36t24-36M100 168v14" fill="none" stroke="${deep}" stroke-width="6" stroke-linecap="round"/><circle cx="100" cy="188" r="8" fill="${accent}"/>`,
);
// The default picture for people and pets who have none.
const paw = svg(
  200,
  200,
  `${fill(mist)}<g fill="${leaf}"><path d="M100 96c22 0 42 26 42 44s-16 22-26 18c-10-4-22-4-32 0s-26 0-26-18 20-44 42-44z"/>
  ${both('<ellipse cx="50" cy="98" rx="13" ry="18" transform="rotate(-24 50 98)"/><ellipse cx="80" cy="68" rx="14" ry="20" transform="rotate(-8 80 68)"/>')}</g>`,
);
const logo = `<div style="display:flex;align-items:center;gap:28px;height:160px;font:700 128px Figtree;letter-spacing:-.03em;color:${deep}">
  <div style="width:148px">${mark}</div>Brindlo</div>`;
const pair = [
  ['dog', 'tawny'],
  ['cat', 'grey'],
];
const company = [...pair, ['rabbit', 'cream']];

const banner = `<div style="position:relative;font:700 44px/1.15 Figtree;color:${deep}">
  ${scene(640, 480, pair, '#ffe2a8').replace('<svg', '<svg width="640" height="480"')}
  <div style="position:absolute;left:40px;top:36px">Worried about<br>your pet?</div></div>`;

/** Makes a wide, low banner for the page of a question. */
const strip = (width, height, text, drawing) =>
  `<div style="position:relative;font:700 ${height / 4.6}px/1.3 Figtree;color:${deep}">
  ${svg(width, height, drawing)}<div style="position:absolute;left:${height * 1.9}px;top:${height * 0.22}px">${text}</div></div>`;
const quote = strip(
  1184,
  224,
  'Compare pet insurance<br>Get a quote',
  `${fill(mist)}${place('dog', 'tawny', 20, 24, 210)}${place('cat', 'grey', 200, 44, 190)}
  <circle cx="1080" cy="112" r="64" fill="${accent}"/><path d="M1056 112h48m-20-22 22 22-22 22" fill="none" stroke="${deep}" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>`,
);
const calculator = svg(
  592,
  90,
  `${fill('#ffe2a8')}${place('dog', 'tawny', 160, 4, 88)}${place('cat', 'grey', 236, 10, 82)}
  <path d="M318 78a60 60 0 0 1 120 0z" fill="#fff"/><path d="M332 76a46 46 0 0 1 92 0" fill="none" stroke="${leaf}" stroke-width="12"/>
  <path d="M378 76l16-34" stroke="${deep}" stroke-width="6" stroke-linecap="round"/><circle cx="378" cy="76" r="8" fill="${accent}"/>`,
);

/** The pictures that are saved as PNG or JPEG files, each as [file name, width, height, SVG or HTML]. */
const raster = [
  ['thumb.png', 200, 200, portrait('dog', 'tawny')],
  ['thumb-alt.png', 200, 200, paw],
  ['expert-thumb.png', 200, 200, expert],
  ['article-wo-photo.jpg', 640, 400, scene(640, 400, pair)],
  ['service-down.png', 160, 160, svg(160, 160, place('dog', 'grey', 0, 0, 160))],
  ['navigation/mega_nav_banner.jpg', 640, 480, banner],
  ['landing/main-picture.jpg', 1200, 630, scene(1200, 630, company)],
  [
    'ecommerce/placeholder.png',
    544,
    544,
    svg(200, 200, `${fill(mist)}<g transform="translate(20 36)">${spots.orders}</g>`),
  ],
  ['shopping-bag.png', 128, 102, svg(160, 128, spots.orders)],
  ['logo-login@2x.png', 566, 160, logo],
  ['sponsors/petInsuranceQuotes__getAQuote__592x112.jpg', 1184, 224, quote],
  ['banners/HPWC_banner_592x90@2x.jpg', 1184, 180, calculator],
  ...bodyPictures,
  ...foodPictures,
];

const write = (name, data) => {
  mkdirSync(path.dirname(folder + name), { recursive: true });
  writeFileSync(folder + name, data);
};

for (const [name, drawing] of Object.entries(vector)) write(name, drawing);

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
const font = readFileSync(
  new URL('../node_modules/@fontsource/figtree/files/figtree-latin-700-normal.woff2', import.meta.url),
  'base64',
);
const style = `@font-face{font-family:Figtree;src:url(data:font/woff2;base64,${font})}body{margin:0}svg{display:block}`;
for (const [name, width, height, drawing] of raster) {
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>${style}body>svg{width:${width}px;height:${height}px}</style>${drawing}`);
  await page.evaluate(() => document.fonts.ready);
  const type = name.endsWith('.jpg') ? { type: 'jpeg', quality: 78 } : { omitBackground: true };
  write(name, await page.screenshot(type));
}
await browser.close();
