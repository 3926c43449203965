import type { NewAccount } from '../own-api/accounts/state.ts';

interface Person extends NewAccount {
  /** What a reader of `npm start` should know. */
  story: string;
}

/** The people whom every start and every test knows. */
export const people = {
  emma: {
    story: 'The owner of two pets',
    id: 101,
    kind: 'users',
    email: 'emma@brindlo.test',
    password: 'two-good-pets',
    first_name: 'Emma',
    last_name: 'Carter',
    phone_number: '5035550142',
    zip_code: '97201',
  },
  daniel: {
    story: 'Has just joined: no pets yet',
    id: 102,
    kind: 'users',
    email: 'daniel@brindlo.test',
    password: 'still-no-pets',
    first_name: 'Daniel',
    last_name: 'Reyes',
    zip_code: '60614',
  },
  grace: {
    story: 'A member of the stores’ programme',
    id: 104,
    kind: 'users',
    email: 'grace@brindlo.test',
    password: 'member-since-march',
    first_name: 'Grace',
    last_name: 'Whitlock',
    zip_code: '92064',
    has_membership: true,
  },
  hannah: {
    story: 'A vet who answers, and works at a practice',
    id: 103,
    kind: 'stylers',
    email: 'hannah@brindlo.test',
    password: 'ask-the-doctor',
    first_name: 'Hannah',
    last_name: 'Lindqvist',
    phone_number: '5035550199',
    zip_code: '97209',
    practice: { id: 501, name: 'Riverside Animal Clinic' },
  },
  amara: {
    story: 'Answers what owners ask about food',
    id: 11,
    kind: 'stylers',
    email: 'amara@brindlo.test',
    password: 'every-bowl-counts',
    first_name: 'Amara',
    last_name: 'Okafor',
    zip_code: '30309',
  },
  tomas: {
    story: 'Trains dogs, and their people',
    id: 12,
    kind: 'stylers',
    email: 'tomas@brindlo.test',
    password: 'sit-stay-smile',
    first_name: 'Tomás',
    last_name: 'Rivera',
    zip_code: '78704',
  },
  reviewer: {
    story: 'Reviews what experts answer; the setting MORDOR names this account',
    id: 7,
    kind: 'users',
    email: 'reviewer@brindlo.test',
    password: 'read-it-twice',
    first_name: 'Morgan',
    last_name: 'Ellery',
    zip_code: '10001',
  },
} satisfies Record<string, Person>;
