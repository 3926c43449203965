/** The specialties of experts. They are also the categories of questions. */
export const specialties = [
  { id: 1, name: 'All', slug: 'all', image: null },
  { id: 2, name: 'Health', slug: 'health', image: null },
  { id: 3, name: 'Nutrition', slug: 'nutrition', image: null },
  { id: 4, name: 'Dental care', slug: 'dental-care', image: null },
  { id: 5, name: 'Behavior', slug: 'behavior', image: null },
  { id: 6, name: 'Skin and coat', slug: 'skin-and-coat', image: null },
  { id: 7, name: 'Senior pets', slug: 'senior-pets', image: null },
];
