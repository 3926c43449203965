import type { Members } from '../world.ts';

declare module '../world.ts' {
  interface World {
    uploads: Uploads;
  }
}

export const members: Members = {
  uploads: () => new Uploads(),
};

/** The pictures that people sent, or that a seed drew, by number. */
export class Uploads {
  private pictures: Blob[] = [];

  /** Keeps a picture; its number is what a record holds. */
  keep(picture: Blob): number {
    return this.pictures.push(picture);
  }

  find(id: number): Blob | undefined {
    return this.pictures[id - 1];
  }
}
