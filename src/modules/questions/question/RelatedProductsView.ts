import { config } from '@/config';
import { View } from '@/lib/framework';
import product from '@/templates/openforum/relatedProduct.html?template';
import { startProductSlides } from '@/views/productSlides';

const products = [
  { title: 'Gentle-stomach dry food', price: 'From $24.99', picture: 'kibble' },
  { title: 'Long-lasting chew bone', price: '$8.49', picture: 'chew' },
  { title: 'Calming round bed', price: 'From $39.99', picture: 'bed' },
  { title: 'Soft grooming brush', price: '$12.99', picture: 'brush' },
];

const addressOf = (picture: string): string =>
  new URL(
    `/shop/${picture}?utm_source=brindlo&utm_medium=answer`,
    config.constants.HOLLENBY_VET_SERVICES_PAGE,
  ).href;

/** Fills the product carousel below an answer. Its element is the block `.relatedProducts`. */
export class RelatedProductsView extends View {
  override initialize(): void {
    const slides = products.map((one) => product({ ...one, address: addressOf(one.picture) }));
    this.$('.swiper-wrapper').html(slides.join(''));
    startProductSlides(this, 5000);
  }
}
