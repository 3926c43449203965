import { newId, Records } from '../../records.ts';
import type { Members, World } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    vets: Vets;
  }
}

export const members: Members = {
  vets: ({ practices }) => new Vets(practices),
};

export interface Vet {
  id: number;
  first_name: string;
  last_name: string;
  phone_number: string;
  fax_phone_number?: string;
  practice: { id: number; name: string };
}

/** The vets of the practices, the vets that owners have added, and the favorite vets of each owner. */
export class Vets {
  /** The vets that owners have added by name. */
  typed = new Records<Vet>();
  private favorites: { owner: number; vet: number }[] = [];

  constructor(private practices: World['practices']) {}

  /** Returns the vets of a practice, each with the phone number of the practice. */
  ofPractice(id: unknown): Vet[] {
    const practice = this.practices.find(id);
    if (!practice) return [];
    const { name, phone_number, vets } = practice;
    return vets.map(([id, first_name, last_name]) => ({
      id,
      first_name,
      last_name,
      phone_number,
      practice: { id: practice.id, name },
    }));
  }

  find(id: unknown): Vet | undefined {
    const known = this.practices.list.flatMap((practice) => this.ofPractice(practice.id));
    return [...known, ...this.typed.list].find((vet) => vet.id === Number(id));
  }

  add({ clinic_name, ...vet }: Omit<Vet, 'id' | 'practice'> & { clinic_name: string }): Vet {
    return this.typed.add({ ...vet, id: newId(), practice: { id: newId(), name: clinic_name } });
  }

  like(owner: number, { id }: Vet): void {
    const isKnown = this.favoritesOf(owner).some((vet) => vet.id === id);
    if (!isKnown) this.favorites.push({ owner, vet: id });
  }

  favoritesOf(owner: number): Vet[] {
    return this.favorites.filter((one) => one.owner === owner).map(({ vet }) => this.find(vet)!);
  }
}
