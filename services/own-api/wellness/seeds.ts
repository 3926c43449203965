import { people } from '../../seeds/people.ts';
import type { World } from '../../world.ts';
import { benefits } from './benefits.ts';
import { receipt } from './receipt.ts';
import type { Claim, Plan } from './state.ts';

/** The plans that exist at the start. Nina already uses hers, and Omar still has to set up his. */
export const plans = (): Plan[] => [
  {
    id: 7401,
    owner: people.nina.id,
    petCount: 2,
    pets: [311, 312],
    bankAccount: {
      id: 7501,
      owner: people.nina.id,
      routing_number: '091000019',
      account_number: '000123456789',
    },
    address: null,
  },
  { id: 7402, owner: people.omar.id, petCount: 1, pets: [], bankAccount: null, address: null },
];

/** The visits that Nina has claimed. `ago` is in days, `benefit` is the id of a benefit, and `cost` is in dollars. */
const visits: [pet: number, status: number, ago: number, ...services: [benefit: number, cost: number][]][] = [
  [311, 1, 170, [1, 50], [2, 20]],
  [312, 1, 121, [5, 150]],
  [311, 2, 76, [8, 40]],
  [311, 3, 32, [7, 86.5]],
  [312, 0, 4, [1, 48], [2, 18.5], [4, 20]],
];

export const claims = ({ clock, uploads }: World): Claim[] =>
  visits.map(([pet, status, days, ...done], index) => {
    const day = clock.dayIn(-days);
    const services = done.map(([id, cost]) => ({
      benefit: benefits.find((benefit) => benefit.id === id)!,
      cost,
    }));
    const picture = receipt(day, services);
    return {
      id: 801 + index,
      owner: people.nina.id,
      pet,
      status,
      created_at: day,
      service_date: day,
      description: '',
      services,
      receipts: [
        uploads.keep(picture),
        ...(services.length > 2 ? [uploads.keep(receipt(day, services.slice(1)))] : []),
      ],
    };
  });
