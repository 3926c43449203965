import { type SceneName, scenes } from '../library/pictures/scenes.ts';
import type { Uploads } from './state.ts';

const drawn = new WeakMap<Uploads, Map<SceneName, number>>();

/** Puts a picture of the library among the uploads, once; its number is what a record holds. */
export function drawScene(uploads: Uploads, name: SceneName): number {
  const kept = drawn.get(uploads) ?? new Map<SceneName, number>();
  drawn.set(uploads, kept);
  const number = kept.get(name) ?? uploads.keep(new Blob([scenes[name]()], { type: 'image/svg+xml' }));
  kept.set(name, number);
  return number;
}
