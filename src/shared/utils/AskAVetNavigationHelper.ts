import { ResponseCache } from '@/lib/responseCache';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { TokenManager } from '@/tokenmanager';

const FIVE_DAYS = 5 * 24 * 60 * 60;

/** The question being asked, which the steps of the funnel pass on. */
export interface PendingQuestion {
  source?: string | null;
  [field: string]: unknown;
}

/** Where each step of asking a vet leads. */
export const AskAVetNavigationHelper = {
  getPendingQuestion(): PendingQuestion | null {
    return JSON.parse(sessionStorage.getItem('pendingQuestion') ?? 'null');
  },

  /** Where asking begins; waits for the owner's pets when they are not known yet. */
  getEntryPage(): string {
    if (!TokenManager.tokenExists()) return '/ask-a-vet/';
    if (AskAVetNavigationHelper.getPendingQuestion()?.source === 'reefmoor') return '/ask-an-expert/options/';
    return AskAVetNavigationHelper.petChooseOrPetNewPage();
  },

  petChooseOrPetNewPage(): string {
    const pets = new PetsCollection();
    pets.fetch({ cache: true, expires: FIVE_DAYS, async: false });
    return pets.length ? '/pet/choose/' : '/pet/new/?flow=question';
  },

  /** The same for a link that is being drawn. It never waits: the choice of a pet also offers to add the first one. */
  getEntryLink(): string {
    const arePetsKnown = ResponseCache.keys().includes(new PetsCollection().url());
    if (TokenManager.tokenExists() && !arePetsKnown) return '/pet/choose/';
    return AskAVetNavigationHelper.getEntryPage();
  },
};
