/*
 * Turns a brand into a complete 200 by 200 picture, with its color looked up by name in the tints
 * that packages use.
 */
import type { Brand } from '../products/index.ts';
import { deep, paper } from './colours.ts';
import { tints } from './packs.ts';
import { box, dot, svg } from './shapes.ts';

/** Draws the logo of a brand: its initials on its color. */
export function drawBrand({ name, colour }: Brand): string {
  // Spaces and ampersands both separate words, so "Paw & Co" becomes P and C.
  const initials = name.split(/[ &]+/).map((word) => word[0]);
  return svg(
    200,
    200,
    box(0, 0, 200, 200, tints[colour], 44),
    dot(100, 100, 76, paper),
    `<text x="100" y="128" font-family="Figtree, system-ui, sans-serif" font-weight="700" font-size="80" text-anchor="middle" fill="${deep}">${initials.join('')}</text>`,
  );
}
