import { PetTypes } from '@/collections/petTypes';
import { Specialties } from '@/collections/specialties';
import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import type { ReferenceLists } from './sections';

class BreedCharacteristics extends ApiCollection {
  override url = api`/api/breeds/characteristics.json`;
}

class BreedGroups extends ApiCollection {
  override url = api`/api/breeds/groups.json`;
}

class ContentTypes extends ApiCollection {
  override url = api`/api/search/contenttypes.json`;
}

/** Loads the options of the filter panel that come from Brindlo's own API. They are cached for a day. */
export async function fetchLists(): Promise<ReferenceLists> {
  const lists = {
    petTypes: new PetTypes(),
    contentTypes: new ContentTypes(),
    breedCharacteristics: new BreedCharacteristics(),
    breedGroups: new BreedGroups(),
    specialties: new Specialties(),
  };
  await Promise.all(Object.values(lists).map((list) => list.fetch({ cache: true, expires: DAY })));
  const records = Object.entries(lists).map(([name, list]) => [name, list.toJSON()]);
  return Object.fromEntries(records) as ReferenceLists;
}
