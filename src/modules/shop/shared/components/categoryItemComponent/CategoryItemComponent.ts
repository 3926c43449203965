import { type Model, View, type ViewOptions } from '@/lib/framework';
import petIcon from '@/views/petIcon.html?template';
import category from './categoryItem.html?template';
import '../tile.scss';

interface Options extends ViewOptions {
  /**
   * True if the category is a pet type, such as "Dog". Its tile then opens the categories for this pet type instead of
   * products. The default is the model's `isPetCategory`.
   */
  isPetCategory?: boolean;
}

/** The tile of a category. */
export class CategoryItemComponent extends View<Model> {
  private readonly isPetCategory: boolean;

  constructor(options: Options) {
    super(options);
    this.isPetCategory = !!(options.isPetCategory ?? this.model.get('isPetCategory'));
  }

  override preinitialize(): void {
    this.tagName = 'li';
  }

  override render(): this {
    const { isPetCategory } = this;
    const data = this.model.for_template();
    const [slug, id] = [data['url_slug'], data['id']].map(encodeURIComponent);
    this.$el.html(
      category({
        ...data,
        icon: isPetCategory && petIcon({ slug: data['url_slug'] }),
        picture: data['image'] ? `${data['image']}?$QV_PLP_Thumbnail$` : PLACEHOLDER_IMAGE,
        address: `/shop/${isPetCategory ? 'categories' : 'catalog'}/${slug}/${id}/`,
      }),
    );
    return this;
  }
}
