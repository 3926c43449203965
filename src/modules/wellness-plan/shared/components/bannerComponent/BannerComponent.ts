import { View } from '@/lib/framework';
import logo from '../../logo.html?template';
import banner from './banner.html?template';
import './banner.scss';

/** The header of the setup's pages, with a progress bar. */
export class BannerComponent extends View {
  override render(): this {
    this.$el.addClass('setupBanner').html(banner({ logo }));
    return this;
  }

  /** Animates the progress bar from `initial` to `final`, both in percent. */
  animateBar(initial: number, final: number): void {
    const bar = this.$('.setupBanner__bar span').css('width', `${initial}%`);
    this.later(1, () => bar.css('width', `${final}%`));
  }
}
