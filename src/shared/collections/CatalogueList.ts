import { type Attributes, Collection, type Model } from '@/lib/framework';

/** A list of the shop's catalogue. */
export class CatalogueList<M extends Model = Model> extends Collection<M> {
  override parse({ results = [] }: { results?: Attributes[] }): Attributes[] {
    return results;
  }

  /** What a template renders with. */
  for_template(): Attributes[] {
    return this.map((model) => model.for_template());
  }
}
