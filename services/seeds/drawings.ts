import { readFileSync } from 'node:fs';
import type { Uploads } from '../uploads/state.ts';

const at = (x: number, y: number, scale: number, part: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${part}</g>`;

const scene = (ground: string, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="600" height="600"><rect width="200" height="200" fill="${ground}"/>${parts.join('')}</svg>`;

const eyes = (iris: string) =>
  `<g fill="${iris}"><circle cx="78" cy="100" r="8.5"/><circle cx="122" cy="100" r="8.5"/></g>
  <g fill="#20140f"><ellipse cx="78" cy="100" rx="4.5" ry="7"/><ellipse cx="122" cy="100" rx="4.5" ry="7"/></g>
  <g fill="#fff"><circle cx="81" cy="96.500" r="2.400"/><circle cx="125" cy="96.500" r="2.400"/></g>`;

const beagle = `
  <path d="M52 210c0-42 18-60 48-60s48 18 48 60z" fill="#fffaf2"/>
  <path d="M52 210c0-32 8-47 22-55 2 20 0 38 4 55zm96 0c0-32-8-47-22-55-2 20 0 38-4 55z" fill="#8a4b24"/>
  <path d="M64 158c18 14 54 14 72 0l2 10c-20 15-56 15-76 0z" fill="#0d6151"/>
  <circle cx="100" cy="178" r="8" fill="#ffb534"/>
  <path d="M100 42c34 0 50 22 50 56 0 40-22 66-50 66s-50-26-50-66c0-34 16-56 50-56z" fill="#c77a3c"/>
  <path d="M100 42c7 0 10 18 10 38 0 14 26 24 26 46 0 24-16 38-36 38s-36-14-36-38c0-22 26-32 26-46 0-20 3-38 10-38z" fill="#fffaf2"/>
  <path d="M66 48c-24-2-42 22-44 58-1 26 8 40 19 38 14-3 15-26 17-48 1-18 4-34 8-48zm68 0c24-2 42 22 44 58 1 26-8 40-19 38-14-3-15-26-17-48-1-18-4-34-8-48z" fill="#8a4b24"/>
  ${eyes('#5b3217')}
  <path d="M92 148c0 14 16 14 16 0z" fill="#ee8b87"/>
  <path d="M84 120c0-9 32-9 32 0 0 8-10 14-16 14s-16-6-16-14z" fill="#2b1b16"/>
  <path d="M100 133v9m0 0c-4 8-17 8-20 1m20-1c4 8 17 8 20 1" fill="none" stroke="#2b1b16" stroke-width="3" stroke-linecap="round"/>`;

const tabby = (fur: string, stripes: string, iris: string) => `
  <path d="M54 210c0-40 18-58 46-58s46 18 46 58z" fill="${fur}"/>
  <path d="M82 210c-6-30 4-50 18-50s24 20 18 50z" fill="#fff6ea"/>
  <path d="M46 100 42 36c0-6 5-7 9-3l32 26zm108 0 4-64c0-6-5-7-9-3l-32 26z" fill="${fur}"/>
  <path d="m52 72-2-24 18 16zm96 0 2-24-18 16z" fill="#f2a59b"/>
  <path d="M100 48c36 0 60 24 60 58s-26 56-60 56-60-22-60-56 24-58 60-58z" fill="${fur}"/>
  <path d="M100 50v24M84 52l4 20m28-20-4 20M42 112l18 3m-14 15 16-3m96-15-18 3m14 15-16-3" stroke="${stripes}" stroke-width="6" stroke-linecap="round"/>
  <path d="M100 116c10 0 30 8 30 24 0 15-14 21-30 21s-30-6-30-21c0-16 20-24 30-24z" fill="#fff6ea"/>
  ${eyes(iris)}
  <path d="M92 121h16c2 0 1 8-8 9-9-1-10-9-8-9z" fill="#d9716a"/>
  <path d="M100 130v6m0 0c-3 7-13 7-15 1m15-1c3 7 13 7 15 1" fill="none" stroke="#3b2a22" stroke-width="2.500" stroke-linecap="round"/>
  <path d="m62 132-30-5m30 12-29 5m105-12 30-5m-30 12 29 5" stroke="#fff6ea" stroke-width="1.800" stroke-linecap="round"/>`;

const rabbit = `
  <path d="M56 210c0-40 16-56 44-56s44 16 44 56z" fill="#e9dccb"/>
  <path d="M78 78C60 50 56 4 70 2c16-2 24 42 24 70zm44 0c18-28 22-74 8-76-16-2-24 42-24 70z" fill="#e9dccb"/>
  <path d="M80 66c-10-20-13-46-9-48 7-2 14 24 15 46zm40 0c10-20 13-46 9-48-7-2-14 24-15 46z" fill="#f2a59b"/>
  <path d="M100 62c32 0 50 22 50 52s-22 48-50 48-50-18-50-48 18-52 50-52z" fill="#f5ebdd"/>
  ${eyes('#5b3217')}
  <path d="M94 122h12c2 0 0 7-6 8-6-1-8-8-6-8z" fill="#d9716a"/>
  <path d="M100 130v7m0 0c-3 6-11 6-13 1m13-1c3 6 11 6 13 1" fill="none" stroke="#3b2a22" stroke-width="2.500" stroke-linecap="round"/>`;

const person = (skin: string, hair: string, clothes: string, extra = '') => `
  <path d="M100 34c34 0 48 24 48 60 0 26 6 44 12 62H40c6-18 12-36 12-62 0-36 14-60 48-60z" fill="${hair}"/>
  <path d="M30 210c0-36 22-52 70-52s70 16 70 52z" fill="${clothes}"/>
  <path d="M84 136h32v24c0 16-32 16-32 0z" fill="${skin}"/>
  <path d="M100 54c24 0 34 18 34 42 0 28-16 48-34 48S66 124 66 96c0-24 10-42 34-42z" fill="${skin}"/>
  <path d="M64 98c0-28 14-40 24-42 12 18 32 24 48 24-2-28-14-38-36-38s-42 14-36 56z" fill="${hair}"/>
  <g fill="#33231c"><circle cx="86" cy="100" r="3.600"/><circle cx="114" cy="100" r="3.600"/></g>
  <path d="M87 120c5 9 21 9 26 0z" fill="#fff"/>${extra}`;

const vetCoat = `<path d="M78 160 100 196l22-36 16 4-14 46H76l-14-46z" fill="#fff"/><path d="M88 162l12 20 12-20z" fill="#0d6151"/>
  <path d="M72 164c-4 20 2 30 12 32m44-32c6 18 0 26-6 30" fill="none" stroke="#16302b" stroke-width="3.500" stroke-linecap="round"/><circle cx="120" cy="196" r="5" fill="#748a84"/>`;

const sill = `<path d="M24 20h152v140H24z" fill="#cfe8ee"/><circle cx="146" cy="50" r="14" fill="#ffd27d"/><path d="M24 130c30-26 60-8 80-16s50-16 72 2v44H24z" fill="#8fbf9f"/>
  <path d="M100 20v140M24 84h152M20 16h160v148H20z" fill="none" stroke="#fff" stroke-width="8"/><path d="M8 160h184v14H8z" fill="#fff"/><path d="M8 174h184v26H8z" fill="#efd9b8"/>`;

const beach = `<path d="M0 84h200v44H0z" fill="#5aa7a7"/><path d="M0 120c40-10 70 8 110 0s60-6 90 0v80H0z" fill="#f3d9a4"/><circle cx="42" cy="40" r="18" fill="#fff2d8"/>
  <path d="M20 104h30m20 8h36m40-10h34" stroke="#fff" stroke-width="3" stroke-linecap="round"/>`;

const surgery = `<path d="M20 26h64v50H20z" fill="#fff"/><path d="M46 36h12v11h11v12H58v11H46V59H35V47h11z" fill="#f28b6b"/>
  <path d="M0 158h200v42H0z" fill="#748a84"/><path d="M0 150h200v12H0z" fill="#fff"/><path d="M150 16h12v34h-12z" fill="#748a84"/><path d="M130 50h52l-8 18h-36z" fill="#ffd27d"/>`;

const olive = tabby('#a68a64', '#6d5539', '#8cbf4d');
const ginger = tabby('#ee9a4d', '#c96f25', '#5aa7a7');

/** The pictures of the sample people and pets, and the logo of the insurers. */
const drawings = {
  biscuit: scene('#ffd27d', beagle),
  olive: scene('#a9d3c3', olive),
  emma: scene('#f6cdbb', person('#f1c4a1', '#7b3f22', '#0d6151')),
  hannah: scene('#b7dcd6', person('#f6d3b5', '#d9a04e', '#dfe9e6', vetCoat)),
  'biscuit-at-the-beach': scene('#bfe3ea', beach, at(54, 66, 0.64, beagle)),
  'olive-at-the-window': scene('#fbeedb', sill, at(52, 54, 0.6, olive)),
  'biscuit-and-olive': scene('#fff2d8', at(-12, 46, 0.78, beagle), at(72, 62, 0.7, olive)),
  'first-check-up': scene('#d5ebe5', surgery, at(46, 42, 0.56, beagle)),
  'ginger-patient': scene('#d5ebe5', surgery, at(50, 40, 0.58, ginger)),
  'rabbit-day': scene('#f7dfd3', at(-14, 50, 0.76, rabbit), at(70, 50, 0.76, rabbit)),
  insurer: scene(
    '#e5eeea',
    '<path d="M100 30l58 20v46c0 38-24 62-58 76-34-14-58-38-58-76V50z" fill="#0d6151"/><path d="M100 132c-24-17-34-28-34-41 0-22 27-24 34-7 7-17 34-15 34 7 0 13-10 24-34 41z" fill="#ffb534"/>',
  ),
};

/** Adds a drawing to the uploaded pictures. Returns its number, which records use to refer to it. */
export const draw = (uploads: Uploads, name: keyof typeof drawings): number =>
  uploads.keep(new Blob([drawings[name]], { type: 'image/svg+xml' }));

/** Adds an expert's portrait from the front page to the uploaded pictures, and returns its number. */
export function portraitOf(uploads: Uploads, name: 'amara' | 'tomas'): number {
  const file = readFileSync(`${import.meta.dirname}/../../public/images/landing/experts/${name}.svg`);
  return uploads.keep(new Blob([file], { type: 'image/svg+xml' }));
}
