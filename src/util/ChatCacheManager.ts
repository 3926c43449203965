import type { ChatThread } from '@/util/NotificationManager';

/** A consultation as the last list had it. */
export interface CachedConsultation extends Omit<ChatThread, 'styler'> {
  status: number;
  rate: number | null;
  /** The name of its room. */
  channel_uuid: string;
  /** None until an expert accepts it. */
  styler: ChatThread['styler'] | null;
}

const storageKey = 'consultations';

/** The consultations of the last list that arrived, by id. */
export const ChatCacheManager = {
  getCachedConsultations(): Record<string, CachedConsultation> {
    return JSON.parse(localStorage.getItem(storageKey) ?? '{}');
  },

  getCachedConsultation(id: number | string): CachedConsultation | undefined {
    return ChatCacheManager.getCachedConsultations()[id];
  },

  saveConsultations(consultations: Record<string, object>): void {
    localStorage.setItem(storageKey, JSON.stringify(consultations));
  },
};
