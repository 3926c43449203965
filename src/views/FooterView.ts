import $ from 'jquery';
import { config } from '@/config';
import { api, send } from '@/lib/api';
import { FrameView } from '@/lib/FrameView';
import { t } from '@/lib/phrases';
import { loadScript } from '@/platform/scripts';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import footer from './FooterView.html?template';
import { footerGroups } from './footerGroups';
import './footer.scss';

/**
 * The button for privacy choices. The consent tool handles the clicks on this element only, so every new footer reuses
 * it.
 */
let consentButton: HTMLElement | undefined;

export class FooterView extends FrameView {
  override preinitialize(): void {
    this.template = footer;
    this.events = {
      'submit .e-subscribe': this.subscribe,
      'click .hasChildren > h3:not(:has(a)), .hasChildren > button': this.toogleSubItems,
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
    if (this.draw(content)) this.offerPrivacyChoices().catch(LoggerManager.send);
    return this;
  }

  /** Shows the button for privacy choices as soon as the consent tool has loaded. */
  private async offerPrivacyChoices(): Promise<void> {
    const place = this.$('.ot-sdk-show-settings');
    if (!place.length) return;
    consentButton ??= place[0]!;
    place.replaceWith(consentButton);
    consentButton.hidden = true;
    await loadScript(config.constants.CONSENT_SCRIPT);
    consentButton.hidden = false;
  }

  subscribe(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: ({ email }) => send(api`/api/subscribe.json`, { email, source: 'footer-subscribe' }),
      done: () => ErrorManager.renderModalSuccess(t('footer.subscribe.success')),
    });
  }

  /** Opens or closes a group of links. Only narrow windows have closed groups. */
  toogleSubItems(event: JQuery.TriggeredEvent): void {
    if (!DeviceDetectionManager.isSmallScreen()) return;
    const group = $(event.currentTarget).parent();
    const isOpen = group.hasClass('children--open');
    group.toggleClass('children--open', !isOpen).toggleClass('children--close', isOpen);
    group.children('button').attr('aria-expanded', String(!isOpen));
  }
}
