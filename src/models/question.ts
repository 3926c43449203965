import { config } from '@/config';
import { api, type SendOptions } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import { UserManager } from '@/util/UserManager';

/** A question of the public forum, with its answers. */
export class Question extends ApiModel {
  override lifetime = 5 * MINUTE;
  /** When a question changes, cached search results are old, too: they show the number of its answers. */
  override stale = () => [config.urls.search.list];

  override url = (): string => api`/api/forum/questions/${this.id}.json`;

  override defaults(): Attributes {
    return { default_avatar_image: config.constants.ALT_DEFAULT_AVATAR_IMAGE };
  }

  /** Copies `question_keywords` to `keywords`, the name under which analytics reads the keywords of all content. */
  override parse(response: Attributes): Attributes {
    if (!response?.data) return response;
    const { question_keywords: keywords } = response.data;
    return { ...response.data, ...(keywords && { keywords }) };
  }

  override for_template(): Attributes {
    return {
      ...super.for_template(),
      kind: UserManager.getKind() || config.constants.USER_KIND,
      currentUser: UserManager.getUser(),
      mordor: config.constants.MORDOR,
      getAvatar: ImgCacheManager.getAvatar,
    };
  }

  /**
   * Reserves the question, so that only the signed-in expert can answer it.
   * Fails while another expert has reserved it.
   */
  lock(options?: SendOptions): JQueryXHR {
    return this.change(api`/api/forum/questions/${this.id}/lock.json`, options);
  }

  unlock(options?: SendOptions): JQueryXHR {
    return this.change(api`/api/forum/questions/${this.id}/unlock.json`, options);
  }

  private change(address: string, options?: SendOptions): JQueryXHR {
    return this.sendTo(address, {}, { method: 'PUT', ...options });
  }
}
