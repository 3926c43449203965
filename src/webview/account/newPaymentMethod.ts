import { enterCard } from '../enterCard';

/** A new card for the wallet. */
export const onCreate = () => enterCard();
