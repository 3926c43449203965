import type Backbone from 'backbone';
import { api } from '@/lib/api';
import { ApiCollection, type FetchOptions } from '@/lib/framework';
import { PracticeModel } from '@/shared/models/PracticeModel';

export class PracticesCollection extends ApiCollection<PracticeModel> {
  override url = (): string => api`/api/practices.json`;

  override preinitialize(): void {
    this.model = PracticeModel;
  }

  /** Loads the practices around a zip code. `data` in the options contains the `zip_code` and the `radius`. */
  search(options: FetchOptions & Backbone.CollectionFetchOptions): JQueryXHR {
    return this.fetch({ url: api`/api/practices/search.json`, ...options });
  }
}
