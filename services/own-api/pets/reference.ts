export const petTypes = [
  { id: 2, name: 'Dog', slug: 'dog' },
  { id: 1, name: 'Cat', slug: 'cat' },
  { id: 3, name: 'Small Animal', slug: 'small-animal' },
  { id: 4, name: 'Bird', slug: 'bird' },
  { id: 5, name: 'Reptile', slug: 'reptile' },
  { id: 7, name: 'Fish', slug: 'fish' },
  { id: 6, name: 'Other', slug: 'other' },
];

/** The breeds by the id of their pet type. Types that are missing here have no list of breeds. */
export const breeds: Record<number, { id: number; name: string; covenda_id: string }[]> = {
  2: [
    { id: 11, name: 'Australian Shepherd', covenda_id: 'D-008' },
    { id: 12, name: 'Beagle', covenda_id: 'D-014' },
    { id: 13, name: 'Border Collie', covenda_id: 'D-021' },
    { id: 14, name: 'French Bulldog', covenda_id: 'D-047' },
    { id: 15, name: 'Golden Retriever', covenda_id: 'D-052' },
    { id: 16, name: 'Labrador Retriever', covenda_id: 'D-068' },
    { id: 17, name: 'Mixed Breed', covenda_id: 'D-001' },
    { id: 18, name: 'Poodle', covenda_id: 'D-090' },
  ],
  1: [
    { id: 21, name: 'Domestic Shorthair', covenda_id: 'C-001' },
    { id: 22, name: 'Maine Coon', covenda_id: 'C-017' },
    { id: 23, name: 'Persian', covenda_id: 'C-024' },
    { id: 24, name: 'Siamese', covenda_id: 'C-030' },
  ],
  3: [
    { id: 31, name: 'Guinea Pig', covenda_id: 'S-002' },
    { id: 32, name: 'Hamster', covenda_id: 'S-003' },
    { id: 33, name: 'Rabbit', covenda_id: 'S-007' },
  ],
  6: [
    { id: 61, name: 'Bird', covenda_id: 'O-001' },
    { id: 62, name: 'Ferret', covenda_id: 'O-002' },
    { id: 63, name: 'Rabbit', covenda_id: 'O-003' },
    { id: 64, name: 'Reptile', covenda_id: 'O-004' },
    { id: 65, name: 'Another animal', covenda_id: 'O-005' },
  ],
};

/**
 * The pet insurers. `policies` is the beginning of their policy numbers. `benefit` is the property that is true in the
 * accounts of their customers.
 */
export const insurers = [
  { id: 41, name: 'Covenda', policies: 'CV-', benefit: 'has_covenda_insurance' },
  { id: 42, name: 'Hollenby Pet Insurance', policies: 'HP-', benefit: 'has_hollenby_insurance' },
  { id: 43, name: 'Other', policies: '', benefit: undefined },
] as const;

export const reminderTypes = [
  { id: 51, name: 'Vaccination' },
  { id: 52, name: 'Medication' },
  { id: 53, name: 'Flea and tick treatment' },
  { id: 54, name: 'Check-up' },
  { id: 55, name: 'Grooming' },
  { id: 56, name: 'Other' },
];
