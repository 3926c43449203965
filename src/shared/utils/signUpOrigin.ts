import { chosenPractice } from '@/shared/utils/chosenPractice';
import { readPendingQuestion } from '@/shared/utils/pendingQuestion';

/**
 * Returns data about the origin of a registration: the source, by default that of the pending question, and the
 * practice that the person wants to join.
 */
export function signUpOrigin(source = readPendingQuestion().source): { source?: string; practice?: number } {
  const practice = chosenPractice.ofVisitor();
  return { ...(source && { source }), ...(practice && { practice: practice.id }) };
}
