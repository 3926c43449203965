/** What the plan pays for in a year: each use up to an amount, or any number of them up to one. */
export interface Benefit {
  id: number;
  service: string;
  /** In dollars. */
  amount: number;
  uses: number | null;
}

export const benefits: Benefit[] = [
  { id: 1, service: 'Wellness exam', amount: 50, uses: 2 },
  { id: 2, service: 'Vaccination', amount: 20, uses: 3 },
  { id: 3, service: 'Heartworm or FeLV test', amount: 25, uses: 1 },
  { id: 4, service: 'Fecal test', amount: 20, uses: 1 },
  { id: 5, service: 'Dental cleaning', amount: 150, uses: 1 },
  { id: 6, service: 'Blood panel', amount: 75, uses: 1 },
  { id: 7, service: 'Flea, tick and heartworm prevention', amount: 1200, uses: null },
  { id: 8, service: 'Microchip', amount: 40, uses: 1 },
];
