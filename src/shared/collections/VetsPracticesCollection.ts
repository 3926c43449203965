/*
 * Searches vets and practices by text, or loads the vets of one clinic through a different
 * address.
 */
import type Backbone from 'backbone';
import { api } from '@/lib/api';
import { ApiCollection, type FetchOptions } from '@/lib/framework';
import { VetPracticeModel } from '@/shared/models/VetPracticeModel';

/** The vets and practices that match the search text `query`. */
export class VetsPracticesCollection extends ApiCollection<VetPracticeModel> {
  override lifetime = 15;
  query: string;

  constructor({ query = '' } = {}) {
    super();
    this.query = query;
  }

  /**
   * Reads `query` at each call, so a text changed after construction counts for the next request.
   */
  override url = (): string =>
    `${api`/api/vetspractices/search.json`}?query=${encodeURIComponent(this.query)}`;

  override preinitialize(): void {
    this.model = VetPracticeModel;
  }

  /** Loads the vets of one practice. */
  searchByClinic(
    clinicId: number | string,
    options?: FetchOptions & Backbone.CollectionFetchOptions,
  ): JQueryXHR {
    // `options` comes last, so a `url` in it would replace this one.
    return this.fetch({ url: api`/api/practices/${clinicId}/expertgoldenrecord.json`, ...options });
  }
}
