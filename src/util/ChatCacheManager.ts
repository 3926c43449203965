import type { ChatThread } from '@/util/NotificationManager';

/** A consultation as it was in the last loaded list. */
export interface CachedConsultation extends Omit<ChatThread, 'styler'> {
  status: number;
  rate: number | null;
  /** The name of the consultation's chat room. */
  channel_uuid: string;
  /** Null until an expert accepts the consultation. */
  styler: ChatThread['styler'] | null;
}

const storageKey = 'consultations';

/** Stores the consultations of the last loaded list, by their id. */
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
