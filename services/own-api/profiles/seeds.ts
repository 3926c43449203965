import { draw, portraitOf } from '../../seeds/drawings.ts';
import { people } from '../../seeds/people.ts';
import type { Uploads } from '../../uploads/state.ts';
import type { NewProfile } from './state.ts';

/** The profiles that exist at the start, each with the id of its account. */
export const seeds = (uploads: Uploads): [account: number, NewProfile][] => [
  [
    people.emma.id,
    {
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
    },
  ],
  [
    people.hannah.id,
    {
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
        locale_info:
          'Riverside Animal Clinic, 1420 NW Lovejoy St, Portland. Open Monday to Saturday, 8 to 6.',
        website: 'https://riverside-animal-clinic.example',
        paypal_account: 'hannah@brindlo.test',
        specialties: [{ name: 'Nutrition' }, { name: 'Dental care' }, { name: 'Senior pets' }],
        stats: { avg_rate: 4.4, avg_time_response: 2700, num_consultations: 172 },
      },
    },
  ],
  [
    people.amara.id,
    {
      bio: 'Board-certified nutritionist. I read the small print on the bag, so that you need not.\nTell me what is in the bowl, how much, and what your pet weighs: that is half of the answer.',
      city: 'Atlanta',
      picture: portraitOf(uploads, 'amara'),
      expert: {
        rating: 4.8,
        specialties: [{ name: 'Nutrition' }],
        stats: { avg_rate: 4.8, avg_time_response: 2400, num_consultations: 96 },
      },
    },
  ],
  [
    people.tomas.id,
    {
      bio: 'Certified dog trainer. No force, short sessions, good treats.\nMost “bad” dogs are afraid, bored or fourteen months old. All three pass.',
      city: 'Austin',
      picture: portraitOf(uploads, 'tomas'),
      expert: {
        rating: 4.7,
        specialties: [{ name: 'Behavior' }],
        stats: { avg_rate: 4.7, avg_time_response: 3000, num_consultations: 61 },
      },
    },
  ],
];
