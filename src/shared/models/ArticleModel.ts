import { config } from '@/config';
import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';

/** An article of the educational center. It is loaded by its slug, or by its id if it was opened from an older link. */
export class ArticleModel extends ApiModel {
  override lifetime = 5 * MINUTE;
  private bySlug = !!this.get('slug');

  override url = () =>
    this.bySlug ? api`/api/articles/slug/${this.get('slug')}.json` : api`/api/articles/${this.id}.json`;

  override defaults(): Attributes {
    return { ...super.defaults(), image: null, currentslide: 0, source: 0, robots: 0 };
  }

  /** Returns the address of the article's picture, or of a placeholder if it has none. */
  image(): string {
    const picture = this.get('image_path')?.thumbnails?.normal;
    return picture ?? `${config.constants.APP_URL}/images/article-wo-photo.jpg`;
  }

  async getImageMeta(url: string): Promise<{ width: number; height: number }> {
    const picture = new Image();
    picture.src = url;
    await picture.decode();
    return { width: picture.naturalWidth, height: picture.naturalHeight };
  }
}
