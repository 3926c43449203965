// Draws the pictures of the marketing pages into public/images: `npx tsx tools/landingPictures.ts`.
// The drawings are the same as those of the local services, in services/library/pictures.
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { drawPack, type Tint } from '../services/library/pictures/packs.ts';
import { type SceneName, scenes } from '../services/library/pictures/scenes.ts';
import { findBrowser } from './browser.mjs';

const folder = new URL('../public/images/', import.meta.url).pathname;

const write = (name: string, data: string | Buffer): void => {
  mkdirSync(path.dirname(folder + name), { recursive: true });
  writeFileSync(folder + name, data);
};

const drawn: Record<string, SceneName> = {
  'homepage/article-heat.svg': 'summer-heat',
  'homepage/article-carrier.svg': 'cat-carrier',
  'homepage/by-pet.svg': 'cat-and-dog',
  'brands/tarnexa/about.svg': 'home-alone',
  'brands/tarnexa/features.svg': 'spring-itch',
  'brands/tarnexa/apply.svg': 'golden-retriever-pale',
};
for (const [name, scene] of Object.entries(drawn)) write(name, scenes[scene]());

/** The pictures for the pages about the stores and their services. */
const services: SceneName[] = [
  'storefront',
  'shelves',
  'vet-visit',
  'deworming',
  'dental-disease',
  'bath-day',
  'combing',
  'beagle-outdoors',
  'border-collie-outdoors',
  'news-foster',
  'french-bulldog-outdoors',
  'siamese-indoors',
  'cat-and-dog',
];
for (const scene of services) write(`services/${scene}.svg`, scenes[scene]());

const pack = (form: 'bag' | 'bed' | 'box' | 'tower', brand: string, colour: Tint, accent?: Tint) =>
  drawPack({ form, brand, colour, accent });
write('homepage/by-category.svg', pack('bed', '', 'lagoon', 'cream'));
write('homepage/by-brand.svg', pack('bag', 'Fernhill', 'pine'));
write('homepage/favorites.svg', pack('tower', '', 'coral', 'lagoon'));
write('brands/tarnexa/small.svg', pack('box', 'Tarnexa', 'lagoon', 'marigold'));
write('brands/tarnexa/medium.svg', pack('box', 'Tarnexa', 'pine', 'marigold'));
write('brands/tarnexa/large.svg', pack('box', 'Tarnexa', 'coral', 'marigold'));

/** The pictures that are saved as PNG or JPEG files, each as [file name, width, height, scene]. */
const photos: [string, number, number, SceneName][] = [
  ['homepage/hero-01-1748x844.jpg', 1748, 844, 'cat-and-dog'],
  ['homepage/hero-01-874x422.jpg', 874, 422, 'cat-and-dog'],
  ['homepage/video-brand-536x337.png', 536, 337, 'bath-day'],
  ['homepage/ask-a-vet.jpg', 1280, 800, 'vet-visit'],
  ['house-call-facebook.jpg', 1200, 630, 'siamese-indoors'],
];
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
for (const [name, width, height, scene] of photos) {
  await page.setViewportSize({ width, height });
  await page.setContent(
    `<style>body{margin:0}svg{display:block;width:100vw;height:100vh}</style>${scenes[scene]()}`,
  );
  write(name, await page.screenshot(name.endsWith('.jpg') ? { type: 'jpeg', quality: 78 } : {}));
}
await browser.close();
