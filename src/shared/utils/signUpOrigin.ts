import { chosenPractice } from '@/shared/utils/chosenPractice';
import { readPendingQuestion } from '@/shared/utils/pendingQuestion';

/**
 * Where a sign-up began: its source, which is the waiting question's unless given, and the practice to join when that
 * is why the person signs up.
 */
export function signUpOrigin(source = readPendingQuestion().source): { source?: string; practice?: number } {
  const practice = chosenPractice.ofVisitor();
  return { ...(source && { source }), ...(practice && { practice: practice.id }) };
}
