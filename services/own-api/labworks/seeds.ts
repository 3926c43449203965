import { type Clock, DAY } from '../../clock.ts';
import type { LabReport, LabResult } from './state.ts';

type Range = [low: number, high: number] | [];

const measured = (
  test_name: string,
  result: string,
  unit_of_measure: string,
  [low, high]: Range,
  indicator = '',
  comments = '',
): LabResult => ({
  test_name,
  reference_range: low === undefined ? 'Negative' : `${low} - ${high}`,
  result,
  unit_of_measure,
  indicator,
  reference_low: String(low ?? ''),
  reference_high: String(high ?? ''),
  comments,
});

/** The laboratory reports about the dog Biscuit, the newest first. */
export const seeds = (clock: Clock): LabReport[] =>
  [
    { days: 2, description: 'Urinalysis', status: 'In progress', lab_test_results: [] },
    {
      days: 9,
      description: 'Blood count and chemistry after he ate onions',
      status: 'Final',
      lab_test_results: [
        measured('Red blood cells', '6.9', 'M/µL', [5.39, 8.7]),
        measured(
          'Hematocrit',
          '37.1',
          '%',
          [38.3, 56.5],
          'L',
          'Slightly below the range. Please check again within five days.',
        ),
        measured('White blood cells', '8.2', 'K/µL', [4.9, 17.6]),
        measured('Glucose', '92', 'mg/dL', [63, 114]),
        measured('ALT (liver)', '131', 'U/L', [18, 121], 'H'),
        measured('Creatinine', '1.1', 'mg/dL', [0.5, 1.5]),
        measured('Heinz bodies', 'Few', '', [], 'P', 'Seen in about 2 % of the red cells.'),
      ],
    },
    {
      days: 121,
      description: 'Yearly screening for worms',
      status: 'Final',
      lab_test_results: [
        measured('Heartworm antigen', 'Negative', '', []),
        measured('Giardia', 'Negative', '', []),
      ],
    },
  ].map(({ days, ...report }, index) => ({
    id: 451 + index,
    pet: 301,
    practice: 501,
    expert_name: 'Dr. Hannah Lindqvist',
    date: clock.secondsAgo(days * DAY),
    vet_data_id: `RV-${20418 - index * 37}`,
    ...report,
  }));
