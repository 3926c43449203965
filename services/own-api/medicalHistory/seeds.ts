import { type Clock, DAY } from '../../clock.ts';
import type { Visit } from './state.ts';

/** The visits of the dog Biscuit, the newest first. `days` is the number of days since the visit. */
const visits: [days: number, type: string, summary: string, details?: string, comments?: string][] = [
  [
    9,
    'Visit',
    'Ate half a sandwich with onions',
    'Bright and alert, belly soft, gums pink. Vomited once at home.\nBlood count in the normal range.\nBland food for two days: boiled chicken and rice, small portions.',
    'Watch the color of his urine until Sunday. Dark brown means: come in the same day.',
  ],
  [
    64,
    'Vaccination',
    'Yearly boosters: distemper, parvo, leptospirosis',
    'No reaction after 15 minutes.\nNext boosters in a year.',
  ],
  [121, 'Check-up', 'Weight 24 lbs, one pound less than in spring', 'Heart and lungs clear. Teeth good.'],
  [190, 'Visit', 'Scratches his left ear', 'Yeast infection of the outer ear. Cleaned, drops for ten days.'],
  [204, 'Phone call', ''],
  [310, 'Dental', 'Scaling and polishing under anesthesia', 'No teeth removed. Woke up hungry.'],
  [430, 'Vaccination', 'Rabies, valid for three years'],
  [505, 'Visit', 'Torn claw on the right front paw', 'Trimmed and bandaged. Bandage off after three days.'],
  [690, 'Check-up', 'Weight 26 lbs, a little round', 'Food down to a cup and a half a day.'],
  [860, 'Visit', 'Tick behind the ear', 'Removed whole.'],
  [1210, 'Surgery', 'Neutered', 'Went well. Stitches out after ten days.'],
  [1390, 'Vaccination', 'First boosters', 'Gained two pounds in a month.'],
];

export const seeds = (clock: Clock): Visit[] =>
  visits.map(([days, type, short_description, details = '', comments = ''], index) => ({
    id: 401 + index,
    pet: 301,
    practice: 501,
    expert_name: 'Dr. Hannah Lindqvist',
    history_date: clock.secondsAgo(days * DAY),
    type,
    short_description,
    details,
    comments,
  }));
