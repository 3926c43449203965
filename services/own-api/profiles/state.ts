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

/** What people tell about themselves, beside their account. */
export interface Profile {
  bio: string;
  city: string;
  twitter: string;
  picture: number | null;
  photos: Photo[];
  phone_numbers: PhoneNumber[];
  sms_notifications: boolean | null;
  /** The practices that an owner has asked to join. */
  vets_practices: object[];
  expert: Expert;
}

/** What only experts have. */
interface Expert {
  new_thread_price: number;
  total_income: number;
  rating: number;
  followers: number;
  /** 1: writes for the educational centre. */
  type: number | null;
  /** Takes consultations. */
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

/** What someone has told; the rest is empty, or a beginner's. */
export type Told = Partial<Omit<Profile, 'expert'>> & { expert?: Partial<Expert> };

export class Profiles {
  private byAccount = new Map<number, Profile>();

  /** Everyone with an account has a profile, empty at first. */
  of(account: number): Profile {
    return this.byAccount.get(account) ?? this.write(account, {});
  }

  write(account: number, { expert, ...told }: Told): Profile {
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
