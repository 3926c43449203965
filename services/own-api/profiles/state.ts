import type { Members } from '../../world.ts';
import type { Photo } from '../photos.ts';
import { seeds } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    profiles: Profiles;
  }
}

export const members: Members = {
  profiles: ({ uploads }) => {
    const profiles = new Profiles();
    for (const [account, told] of seeds(uploads)) profiles.write(account, told);
    return profiles;
  },
};

interface PhoneNumber {
  number: string;
  is_primary: boolean;
  is_mobile: boolean;
}

/** What people add to their account, such as a biography and photos. */
export interface Profile {
  bio: string;
  city: string;
  twitter: string;
  picture: number | null;
  photos: Photo[];
  phone_numbers: PhoneNumber[];
  sms_notifications: boolean | null;
  /** The practices to which the owner wants to be connected. The profile page lists them. */
  vets_practices: object[];
  expert: Expert;
}

/** The part of a profile that only experts use. */
interface Expert {
  new_thread_price: number;
  total_income: number;
  rating: number;
  followers: number;
  /** 1 for experts who write for the educational center, otherwise null. */
  type: number | null;
  /** Whether the expert takes consultations. */
  enabled: boolean;
  has_practice: boolean;
  locale_info: string;
  website: string;
  facebook: string;
  instagram: string;
  paypal_account: string | null;
  specialties: { name: string }[];
  stats: { avg_rate: number; avg_time_response: number; num_consultations: number };
}

const newExpert = (): Expert => ({
  new_thread_price: 20,
  total_income: 0,
  rating: 0,
  followers: 0,
  type: null,
  enabled: true,
  has_practice: false,
  locale_info: '',
  website: '',
  facebook: '',
  instagram: '',
  paypal_account: null,
  specialties: [],
  stats: { avg_rate: 0, avg_time_response: 0, num_consultations: 0 },
});

/** The data of a new profile. Everything that is missing gets a default. */
export type NewProfile = Partial<Omit<Profile, 'expert'>> & { expert?: Partial<Expert> };

export class Profiles {
  private byAccount = new Map<number, Profile>();

  /** Returns the profile of an account. Creates an empty profile if there is none. */
  of(account: number): Profile {
    return this.byAccount.get(account) ?? this.write(account, {});
  }

  write(account: number, { expert, ...told }: NewProfile): Profile {
    const profile: Profile = {
      bio: '',
      city: '',
      twitter: '',
      picture: null,
      photos: [],
      phone_numbers: [],
      sms_notifications: null,
      vets_practices: [],
      ...told,
      expert: { ...newExpert(), ...expert },
    };
    this.byAccount.set(account, profile);
    return profile;
  }
}
