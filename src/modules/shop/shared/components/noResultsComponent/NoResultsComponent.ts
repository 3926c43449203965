import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import emptyContent from '@/templates/emptyContent.html?template';

/** A message that nothing was found, with a link to the home page of the shop. */
export class NoResultsComponent extends View {
  override render(): this {
    const button = { href: '/shop/', text: t('shop.search.noResults.button') };
    const [title, description] = [t('shop.search.noResults.title'), t('shop.search.noResults.p')];
    this.$el.html(emptyContent({ icon: 'tip', title, description, button }));
    return this;
  }
}
