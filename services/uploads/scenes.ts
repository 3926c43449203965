import { type SceneName, scenes } from '../library/pictures/scenes.ts';
import type { Uploads } from './state.ts';

const drawn = new WeakMap<Uploads, Map<SceneName, number>>();

/** Adds a picture of the library to the uploaded pictures, unless it is already there, and returns its number. */
export function drawScene(uploads: Uploads, name: SceneName): number {
  const kept = drawn.get(uploads) ?? new Map<SceneName, number>();
  drawn.set(uploads, kept);
  const number = kept.get(name) ?? uploads.keep(new Blob([scenes[name]()], { type: 'image/svg+xml' }));
  kept.set(name, number);
  return number;
}
