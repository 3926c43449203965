import type { NewAccount } from '../own-api/accounts.state.ts';

/** The people whom every start and every test knows. */
export const people = {
  /** The owner of two pets. */
  emma: {
    id: 101,
    kind: 'users',
    email: 'emma@brindlo.test',
    password: 'two-good-pets',
    first_name: 'Emma',
    last_name: 'Carter',
    phone_number: '5035550142',
    zip_code: '97201',
  },
  /** Has just joined: no pets yet. */
  daniel: {
    id: 102,
    kind: 'users',
    email: 'daniel@brindlo.test',
    password: 'still-no-pets',
    first_name: 'Daniel',
    last_name: 'Reyes',
    zip_code: '60614',
  },
  /** A vet who answers, and works at a practice. */
  hannah: {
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
  /** Answers what owners ask about food. */
  amara: {
    id: 11,
    kind: 'stylers',
    email: 'amara@brindlo.test',
    password: 'every-bowl-counts',
    first_name: 'Amara',
    last_name: 'Okafor',
    zip_code: '30309',
  },
  /** Trains dogs, and their people. */
  tomas: {
    id: 12,
    kind: 'stylers',
    email: 'tomas@brindlo.test',
    password: 'sit-stay-smile',
    first_name: 'Tomás',
    last_name: 'Rivera',
    zip_code: '78704',
  },
  /** Reviews what experts answer; the setting MORDOR names this account. */
  reviewer: {
    id: 7,
    kind: 'users',
    email: 'reviewer@brindlo.test',
    password: 'read-it-twice',
    first_name: 'Morgan',
    last_name: 'Ellery',
    zip_code: '10001',
  },
} satisfies Record<string, NewAccount>;
