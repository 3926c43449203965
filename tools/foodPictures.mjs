// Draws the small pictures for what owners can choose in the food tool, such as a protein.
import { readFileSync } from 'node:fs';

const icons = {
  dry: 'cookie',
  wet: 'soup',
  freeze_dried: 'snowflake',
  chicken: 'drumstick',
  turkey: 'feather',
  duck: 'bird',
  beef: 'beef',
  lamb: 'ham',
  salmon: 'fish',
  whitefish: 'fish-symbol',
  weight: 'weight',
  stomach: 'smile',
  joints: 'bone',
  urinary: 'droplets',
  skin: 'sparkles',
  teeth: 'toothbrush',
  kidneys: 'bean',
  grain_free: 'wheat-off',
  gluten_free: 'croissant',
  high_protein: 'dumbbell',
  few_ingredients: 'leaf',
};

const file = (icon) =>
  readFileSync(new URL(`../node_modules/lucide-static/icons/${icon}.svg`, import.meta.url), 'utf8');
const draw = (icon) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 41"><circle cx="20" cy="20.500" r="20" fill="#e5eeea"/>
  ${file(icon)
    .slice(file(icon).indexOf('<svg'))
    .replace('<svg', '<svg x="9" y="9.500" style="color:#0d6151"')
    .replace('width="24"', 'width="22"')
    .replace('height="24"', 'height="22"')}</svg>`;

/** A list of pictures, each as [file name, width, height, SVG]. */
export const foodPictures = Object.entries(icons).map(([key, icon]) => [
  `mealwrightflow/whatsimportant/${key}-icon-40x41-@2x.png`,
  80,
  82,
  draw(icon),
]);
