import { View } from '@/lib/framework';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { MiscManager } from '@/util/MiscManager';
import { ShareManager } from '@/util/ShareManager';
import { UrlManager } from '@/util/UrlManager';

export interface SharedContent {
  /** The element that contains the buttons. The default is the one in the page on screen. */
  el?: HTMLElement | JQuery;
  name: string;
  /** The kind of content, for analytics: "article", "breed-page". */
  type: string;
  slug: string;
  /** The public address of the content. */
  link: string;
  picture?: string;
  description?: string;
  mail: { subject: string; body: string };
}

/** Makes the share buttons in the partial `shareContent` work. */
export class ShareContentView extends View {
  private content: SharedContent;

  constructor(content: SharedContent) {
    super({ el: content.el ?? activePage.find('.module__shareContent') });
    this.content = content;
  }

  override preinitialize(): void {
    this.events = {
      'click .facebook': this.facebook,
      'click .twitter': this.twitter,
      'click .pinterest': this.pinterest,
      'click .mail': this.mail,
    };
  }

  facebook(event: JQuery.Event): void {
    this.report(event, 'facebook');
    const { name, picture = '', description = '', link } = this.content;
    ShareManager.facebook({ name, caption: name, picture, description, link, href: link });
  }

  twitter(event: JQuery.Event): void {
    this.report(event, 'twitter');
    ShareManager.twitter({ text: this.content.name, link: this.content.link });
  }

  pinterest(event: JQuery.Event): void {
    this.report(event, 'pinterest');
    ShareManager.pinterest(this.content);
  }

  mail(event: JQuery.Event): void {
    this.report(event, 'mail');
    const address = UrlManager.addParamsToUrl('mailto:', this.content.mail);
    if (DeviceDetectionManager.isNativeApp()) MiscManager.openExternalLink(address);
    else window.open(address, '_self');
  }

  private report(event: JQuery.Event, network: string): void {
    event.preventDefault();
    AnalyticsManager.event(`${this.content.type}-share`, network, this.content.slug);
  }
}
