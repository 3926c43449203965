import { enterCard } from '../enterCard';

/** Saves a new card in the wallet. */
export const onCreate = () => enterCard();
