/*
 * Collects the single breed records into one list and passes on the exports of breed.ts, so that
 * callers need only one import.
 */
import { beagle } from './beagle.ts';
import { borderCollie } from './borderCollie.ts';
import type { Breed } from './breed.ts';
import { frenchBulldog } from './frenchBulldog.ts';
import { goldenRetriever } from './goldenRetriever.ts';
import { maineCoon } from './maineCoon.ts';
import { siamese } from './siamese.ts';

export { type Breed, characteristics, groups, votes } from './breed.ts';

/**
 * Importing a record isn't enough: a breed is in the list only once it's named here, in
 * alphabetical order so far.
 */
export const breeds: Breed[] = [beagle, borderCollie, frenchBulldog, goldenRetriever, maineCoon, siamese];
