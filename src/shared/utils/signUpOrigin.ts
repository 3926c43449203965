import { readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { UrlManager } from '@/util/UrlManager';

/**
 * Where a sign-up began: its source, which is the waiting question's unless given, and the practice to join when that
 * is why the person signs up. A practice that was given up is forgotten.
 */
export function signUpOrigin(source = readPendingQuestion().source): { source?: string; practice?: number } {
  const practice = JSON.parse(localStorage.getItem('practice') || 'null');
  const joins = practice && UrlManager.isInFlow(previousUrl, 'practice');
  if (!joins) localStorage.removeItem('practice');
  return { ...(source && { source }), ...(joins && { practice: practice.id }) };
}
