import { View } from '@/lib/framework';
import logo from '../../logo.html?template';
import banner from './banner.html?template';
import './banner.scss';

/** The head of the setup's pages, with how far it is. */
export class BannerComponent extends View {
  override render(): this {
    this.$el.addClass('setupBanner').html(banner({ logo }));
    return this;
  }

  /** Lets the bar grow from one part to another, in percent. */
  animateBar(initial: number, final: number): void {
    const bar = this.$('.setupBanner__bar span').css('width', `${initial}%`);
    this.later(1, () => bar.css('width', `${final}%`));
  }
}
