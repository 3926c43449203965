import { draw } from '../../seeds/drawings.ts';
import { people } from '../../seeds/people.ts';
import type { Members, World } from '../../world.ts';
import type { Photo } from '../photos.ts';

declare module '../../world.ts' {
  interface World {
    profiles: Profiles;
  }
}

export const members: Members = {
  profiles: createProfiles,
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

export class Profiles {
  private byAccount = new Map<number, Profile>();

  /** Everyone with an account has a profile, empty at first. */
  of(account: number): Profile {
    return this.byAccount.get(account) ?? this.write(account, {});
  }

  write(
    account: number,
    { expert, ...told }: Partial<Omit<Profile, 'expert'>> & { expert?: Partial<Expert> },
  ) {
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

export function createProfiles({ uploads }: World): Profiles {
  const profiles = new Profiles();
  profiles.write(people.emma.id, {
    bio: 'Walks Biscuit before sunrise, gets walked by him after. Keeps a list of everything he has swallowed.\nOlive came with the flat.',
    city: 'Portland',
    twitter: 'biscuitandolive',
    picture: draw(uploads, 'emma'),
    phone_numbers: [
      { number: '5035550142', is_primary: true, is_mobile: true },
      { number: '5035550178', is_primary: false, is_mobile: false },
    ],
    sms_notifications: true,
    photos: [
      { id: 911, picture: draw(uploads, 'biscuit-and-olive') },
      { id: 912, picture: draw(uploads, 'biscuit-at-the-beach') },
    ],
    vets_practices: [
      {
        id: 501,
        company_name: 'Riverside Animal Clinic',
        contact_name: 'Hannah Lindqvist',
        address: '1420 NW Lovejoy St',
        city: 'Portland',
        state: 'OR',
        zip_code: '97209',
      },
    ],
  });
  profiles.write(people.hannah.id, {
    bio: 'Small-animal vet for eleven years, most of them at Riverside Animal Clinic. I care about teeth, weight and worried owners, in whatever order they walk in.\nAsk early: a question costs less sleep than a guess. I read every message twice, and when something needs hands and a stethoscope I say so at once and tell you how soon.',
    city: 'Portland',
    twitter: 'drhannahvet',
    picture: draw(uploads, 'hannah'),
    photos: [
      { id: 921, picture: draw(uploads, 'first-check-up') },
      { id: 922, picture: draw(uploads, 'ginger-patient') },
      { id: 923, picture: draw(uploads, 'rabbit-day') },
    ],
    expert: {
      new_thread_price: 25,
      total_income: 4310,
      rating: 4.6,
      followers: 38,
      has_practice: true,
      locale_info: 'Riverside Animal Clinic, 1420 NW Lovejoy St, Portland. Open Monday to Saturday, 8 to 6.',
      website: 'https://riverside-animal-clinic.example',
      paypal_account: 'hannah@brindlo.test',
      specialties: [{ name: 'Nutrition' }, { name: 'Dental care' }, { name: 'Senior pets' }],
      stats: { avg_rate: 4.4, avg_time_response: 2700, num_consultations: 172 },
    },
  });
  return profiles;
}
