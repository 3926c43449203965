// Draws people from shared parts, 200 by 200: the experts on the front page, and the people on the page about Brindlo.

const hair = {
  curls: (colour) => ({
    back: `<circle cx="100" cy="80" r="60" fill="${colour}"/><circle cx="50" cy="104" r="26" fill="${colour}"/><circle cx="150" cy="104" r="26" fill="${colour}"/>`,
    front: `<path d="M62 88c-2-30 16-46 38-46s40 16 38 46c-8-14-20-22-38-22s-30 8-38 22z" fill="${colour}"/>`,
  }),
  short: (colour) => ({
    back: '',
    front: `<path d="M60 92c-8-40 14-58 42-58s46 20 38 58l-6-2c0-14-6-22-12-26-16 6-36 4-48-2-6 8-8 18-8 28z" fill="${colour}"/>`,
  }),
  long: (colour) => ({
    back: `<path d="M100 32c36 0 52 26 52 62 0 30 6 52 10 70H38c4-18 10-40 10-70 0-36 16-62 52-62z" fill="${colour}"/>`,
    front: `<path d="M62 98c-2-30 10-46 26-50 14 20 32 26 50 30-2-28-14-42-38-42s-44 20-38 62z" fill="${colour}"/>`,
  }),
  bun: (colour) => ({
    back: `<circle cx="100" cy="32" r="20" fill="${colour}"/><path d="M58 100c-6-44 14-62 42-62s48 18 42 62z" fill="${colour}"/>`,
    front: `<path d="M62 90c2-26 14-40 38-40s36 14 38 40c-10-16-22-24-38-24s-28 8-38 24z" fill="${colour}"/>`,
  }),
};

const coat = `<path d="M24 206c0-40 26-54 76-54s76 14 76 54z" fill="#fff"/><path d="M80 152l20 42 20-42z" fill="#0d6151"/>
  <path d="M72 156c-6 22 0 34 12 36m44-36c6 18 2 28-4 32" fill="none" stroke="#16302b" stroke-width="4" stroke-linecap="round"/><circle cx="122" cy="192" r="6" fill="#748a84"/>`;
const jumper = (colour) =>
  `<path d="M24 206c0-40 26-54 76-54s76 14 76 54z" fill="${colour}"/><path d="M78 152q22 20 44 0l4 8q-26 22-52 0z" fill="#fff" opacity=".5"/>`;
const glasses = `<g fill="none" stroke="#16302b" stroke-width="3"><circle cx="84" cy="100" r="12"/><circle cx="116" cy="100" r="12"/><path d="M96 99q4-3 8 0"/></g>`;
const beard = (colour) =>
  `<path d="M64 104c2 28 14 46 36 46s34-18 36-46c-4 12-12 14-20 12-6-4-26-4-32 0-8 2-16 0-20-12z" fill="${colour}"/>`;

function portrait({ back, skin, style, colour, clothes = coat, face = '' }) {
  const { back: behind, front } = hair[style](colour);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect width="200" height="200" fill="${back}"/>${behind}${clothes}
    <path d="M84 134h32v20c0 16-32 16-32 0z" fill="${skin}"/><path d="M84 138q16 14 32 0v8q-16 12-32 0z" fill="#000" opacity=".12"/>
    <path d="M100 50c26 0 37 20 37 46 0 30-16 50-37 50S63 126 63 96c0-26 11-46 37-46z" fill="${skin}"/>${face}${front}
    <g fill="#16302b"><circle cx="84" cy="100" r="4"/><circle cx="116" cy="100" r="4"/></g>
    <path d="M87 121c5 9 21 9 26 0z" fill="#fff"/></svg>`.replace(/\n\s*/g, '');
}

const crest = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><path d="M24 3l18 6v15c0 11-7 17-18 21C13 41 6 35 6 24V9z" fill="#0d6151"/><path d="M24 15c-4-3-8-3-12-2v17c4-1 8-1 12 2 4-3 8-3 12-2V13c-4-1-8-1-12 2z" fill="#fff"/><path d="M24 15v17" stroke="#0d6151" stroke-width="2"/></svg>`;
const rosette = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><path d="M15 24l-6 20 9-3 6 5 6-5 9 3-6-20z" fill="#f7a212"/><circle cx="24" cy="18" r="15" fill="#ffb534"/><path d="M17 18l5 5 9-10" fill="none" stroke="#16302b" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

export const portraits = {
  'landing/experts/college.svg': crest,
  'landing/experts/badge.svg': rosette,
  'landing/experts/hannah.svg': portrait({
    back: '#b7dcd6',
    skin: '#f6d3b5',
    style: 'long',
    colour: '#d9a04e',
  }),
  'landing/experts/amara.svg': portrait({
    back: '#ffe2a8',
    skin: '#8d5a3b',
    style: 'curls',
    colour: '#2b1b16',
  }),
  'landing/experts/tomas.svg': portrait({
    back: '#d5e6df',
    skin: '#d9a47c',
    style: 'short',
    colour: '#3b2a22',
    clothes: jumper('#d98c3f'),
    face: beard('#3b2a22'),
  }),
  'landing/experts/mei.svg': portrait({
    back: '#f7dfd3',
    skin: '#f1cfae',
    style: 'bun',
    colour: '#26352f',
    face: glasses,
  }),
  'landing/experts/george.svg': portrait({
    back: '#cfe8ee',
    skin: '#f3c9a9',
    style: 'short',
    colour: '#c9d3cf',
    face: glasses,
  }),
  'landing/experts/ines.svg': portrait({
    back: '#d9d6ea',
    skin: '#c68e67',
    style: 'curls',
    colour: '#5a2f22',
    face: glasses,
  }),
  'about/marisol.svg': portrait({
    back: '#ffe2a8',
    skin: '#d9a47c',
    style: 'long',
    colour: '#3b2a22',
    clothes: jumper('#8fb8aa'),
  }),
  'about/owen.svg': portrait({
    back: '#d5e6df',
    skin: '#f3c9a9',
    style: 'short',
    colour: '#8a4b20',
    clothes: jumper('#123f37'),
    face: beard('#8a4b20'),
  }),
  'about/priya.svg': portrait({
    back: '#b7dcd6',
    skin: '#b97f57',
    style: 'bun',
    colour: '#26201d',
    clothes: jumper('#d98c3f'),
  }),
  'about/jonas.svg': portrait({
    back: '#f7dfd3',
    skin: '#f6d3b5',
    style: 'short',
    colour: '#d9a04e',
    clothes: jumper('#0d6151'),
    face: glasses,
  }),
};
