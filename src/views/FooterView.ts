import $ from 'jquery';
import { config } from '@/config';
import { api } from '@/lib/api';
import { FrameView } from '@/lib/FrameView';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import footer from './FooterView.html?template';
import { footerGroups } from './footerGroups';
import './footer.scss';

export class FooterView extends FrameView {
  override preinitialize(): void {
    this.template = footer;
    this.events = {
      'submit .e-subscribe': this.subscribe,
      'click .hasChildren > button': this.toogleSubItems,
    };
  }

  override render(): this {
    const { constants } = config;
    const content = this.template!({
      groups: footerGroups(UserManager.isExpert()),
      social: [
        [constants.FACEBOOK_URL, `${t('footer.social-media.follow-us')} Facebook`],
        [constants.INSTAGRAM_URL, 'Instagram'],
        [constants.YOUTUBE_URL, t('footer.social-media.youtube')],
        [constants.PINTEREST_URL, 'Pinterest'],
        [constants.TWITTER_URL, 'Twitter'],
      ],
      appStore: constants.APPLE_STORE_URL,
      playStore: constants.ANDROID_MARKET_URL,
    });
    this.draw(content);
    return this;
  }

  async subscribe(event: JQuery.TriggeredEvent): Promise<void> {
    event.preventDefault();
    const email = String(this.$('.email').val());
    try {
      await whileLoading($.post(api`/api/subscribe.json`, { email, source: 'footer-subscribe' }));
      ErrorManager.renderModalSuccess(t('footer.subscribe.success'));
    } catch (failure) {
      const errors = metaOf(failure)?.errors ?? {};
      ErrorManager.renderModalError(String(Object.values(errors)[0] ?? t('http.error')));
    }
  }

  /** On narrow windows the groups of links are closed until asked for. */
  toogleSubItems(event: JQuery.TriggeredEvent): void {
    if (!DeviceDetectionManager.isSmallScreen()) return;
    const button = $(event.currentTarget);
    const group = button.parent();
    const isOpen = group.hasClass('children--open');
    group.toggleClass('children--open', !isOpen).toggleClass('children--close', isOpen);
    button.attr('aria-expanded', String(!isOpen));
  }
}
