import { config } from '@/config';
import { type Attributes, View } from '@/lib/framework';
import { SocialLinksComponent } from '@/shared/views/socialLinksComponent/SocialLinksComponent';
import type { ImageRecord } from '@/util/ImgCacheManager';
import signature from './expertSignature.html?template';
import './expertSignature.scss';

const CONTENT_CREATOR = 1;

interface Options {
  /** The expert from the response for the content page. */
  model?: Attributes | null;
  el: HTMLElement | JQuery;
}

/** The byline of a content page, with details about the expert. Empty if the page has no expert. */
export class ExpertSignatureComponent extends View {
  private expert?: Attributes | null;

  constructor({ model, el }: Options) {
    super({ el });
    this.expert = model;
  }

  override preinitialize(): void {
    this.template = signature;
    this.events = { 'click .contentDetail__header__expert__button a': this.toogleInfo };
  }

  override render(): this {
    const { expert } = this;
    if (!expert) return this;
    const isCreator = expert['type'] === CONTENT_CREATOR;
    super.render({ expert, isCreator, picture: this.getStylerAvatar(expert['user'].avatar_image) });
    this.renderSocialLinks();
    return this;
  }

  getStylerAvatar(image?: ImageRecord | null): string {
    return image?.thumbnails?.['big'] || assets_url + config.constants.ALT_DEFAULT_AVATAR_IMAGE;
  }

  renderSocialLinks(): void {
    this.own(new SocialLinksComponent({ expert: this.expert, el: this.$('.expert-social-links') })).render();
  }

  toogleInfo(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const byline = this.$('.contentDetail__header__expert').toggleClass('active');
    const isOpen = byline.hasClass('active');
    this.$('.contentDetail__header__expert__button').toggleClass('active', isOpen);
    this.$('.contentDetail__header__expert__button a').attr('aria-expanded', String(isOpen));
  }
}
