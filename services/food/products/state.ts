import { foods } from '../../library/foods/index.ts';
import { drawPack } from '../../library/pictures/packs.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    /** The pictures of the foods: for each `pack` (the look of a package), the id of its picture in `uploads`. */
    foodPictures: Map<object, number>;
  }
}

export const members: Members = {
  foodPictures: ({ uploads }) => {
    const packs = [...new Set(foods.map(({ pack }) => pack))];
    const draw = (pack: (typeof packs)[number]) => new Blob([drawPack(pack)], { type: 'image/svg+xml' });
    return new Map(packs.map((pack) => [pack, uploads.keep(draw(pack))]));
  },
};
