/**
 * A service that the wellness plan pays for. Each year it pays up to `amount` for each of the `uses`. If `uses` is
 * null, it pays up to `amount` for all of them together.
 */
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
