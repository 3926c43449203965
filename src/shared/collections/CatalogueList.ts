import { type Attributes, Collection, type Model } from '@/lib/framework';

/** The base of lists from the shop's catalog, such as products, categories and brands. */
export class CatalogueList<M extends Model = Model> extends Collection<M> {
  override parse({ results = [] }: { results?: Attributes[] }): Attributes[] {
    return results;
  }

  /** Returns the data of all entries, as a template needs it. */
  for_template(): Attributes[] {
    return this.map((model) => model.for_template());
  }
}
