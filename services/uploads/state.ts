import type { Members } from '../world.ts';

declare module '../world.ts' {
  interface World {
    uploads: Uploads;
  }
}

export const members: Members = {
  uploads: () => new Uploads(),
};

/** The pictures that people have uploaded, and the drawings that the sample data contains. */
export class Uploads {
  private pictures: Blob[] = [];

  /** Keeps a picture. Returns its number, which records use to refer to it. */
  keep(picture: Blob): number {
    return this.pictures.push(picture);
  }

  find(id: number): Blob | undefined {
    return this.pictures[id - 1];
  }
}
