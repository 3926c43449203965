import { View } from '@/lib/framework';

const MOMENT = 500;

/** Opens and closes the manifesto of a landing page. `el` is the block that contains the manifesto and its buttons. */
export class ManifestoView extends View {
  override preinitialize(): void {
    this.events = { 'click .e-show-manifesto': this.show, 'click .e-hide-manifesto': this.hide };
  }

  show(): void {
    this.$('.e-show-manifesto').attr('aria-expanded', 'true');
    this.$('.actionButtons').fadeOut(MOMENT);
    this.$('.subContent').addClass('open');
    this.later(MOMENT, () => this.$('.subContent__inner').addClass('open').trigger('focus'));
  }

  hide(): void {
    this.$('.e-show-manifesto').attr('aria-expanded', 'false');
    this.$('.subContent__inner').removeClass('open');
    this.later(MOMENT, () => {
      this.$('.subContent').removeClass('open');
      this.$('.actionButtons').fadeIn(MOMENT, () => this.$('.e-show-manifesto').trigger('focus'));
    });
  }
}
