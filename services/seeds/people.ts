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
