import { Records } from '../../records.ts';
import type { Members } from '../../world.ts';
import type { Account } from '../accounts/state.ts';
import { seeds } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    practices: Practices;
  }
}

export const members: Members = {
  practices: ({ uploads }) =>
    new Practices(
      seeds(uploads).map((practice) => ({
        ...practice,
        address: `${practice.street}, ${practice.city}, ${practice.state} ${practice.zip_code}`,
        avatar_image: null,
      })),
    ),
};

export interface Practice {
  id: number;
  name: string;
  /** The complete address in one line. */
  address: string;
  street: string;
  city: string;
  state: string;
  zip_code: string;
  /** Empty for a mobile practice, which has no place to visit. */
  latitude: number | '';
  longitude: number | '';
  phone_number: string;
  website: string;
  /** The opening hours. */
  schedule: string;
  info: string;
  /** The vets of the practice, including those without an account. The first one is its contact person. */
  vets: [id: number, firstName: string, lastName: string][];
  picture: number;
  avatar_image: null;
}

const MILES_PER_DEGREE = 69;

/** The veterinary practices that owners can join. */
export class Practices extends Records<Practice> {
  /** Returns the practice in the form in which an account stores it, or null if there is no such practice. */
  joined(id: string): Account['practice'] {
    const practice = this.find(id);
    return practice ? { id: practice.id, name: practice.name } : null;
  }

  /** Returns the practices in the area of the account's zip code. */
  matching(account: Account): Practice[] {
    return account.zip_code ? this.around(account.zip_code) : [];
  }

  /** Returns the practices whose name, address or contact person contains every word. */
  search(words: string): Practice[] {
    const wanted = words.toLowerCase().split(/\s+/).filter(Boolean);
    return this.list.filter(({ name, address, vets }) => {
      const text = [name, address, vets[0]?.slice(1)].join(' ').toLowerCase();
      return wanted.length > 0 && wanted.every((word) => text.includes(word));
    });
  }

  /** Returns the practices within this distance of a zip code, the nearest first. */
  near(zipCode: string, miles: number): (Practice & { distance: number })[] {
    const area = this.around(zipCode).filter(({ latitude }) => latitude);
    const center = area.find(({ zip_code }) => zip_code === zipCode) ?? area[0];
    return area
      .map((practice) => ({ ...practice, distance: distance(practice, center!) }))
      .filter(({ distance }) => distance <= miles)
      .sort((one, other) => one.distance - other.distance);
  }

  /** Returns the practices in the area of a zip code. All zip codes of an area start with the same three digits. */
  private around(zipCode: string): Practice[] {
    return this.list.filter(({ zip_code }) => zip_code.startsWith(zipCode.slice(0, 3)));
  }
}

function distance(one: Practice, other: Practice): number {
  const north = Number(one.latitude) - Number(other.latitude);
  const east = Number(one.longitude) - Number(other.longitude);
  return Math.hypot(north, east * Math.cos((Number(one.latitude) * Math.PI) / 180)) * MILES_PER_DEGREE;
}
