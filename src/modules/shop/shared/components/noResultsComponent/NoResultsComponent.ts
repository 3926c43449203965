import { View } from '@/lib/framework';
import { partial } from '@/lib/partials';
import { t } from '@/lib/phrases';

/** Says in the element given that the shop has nothing like this, and leads to what it has. */
export class NoResultsComponent extends View {
  override render(): this {
    const button = { href: '/shop/', text: t('shop.search.noResults.button') };
    const [title, description] = [t('shop.search.noResults.title'), t('shop.search.noResults.p')];
    this.$el.html(partial('emptyContent', { icon: 'tip', title, description, button }));
    return this;
  }
}
