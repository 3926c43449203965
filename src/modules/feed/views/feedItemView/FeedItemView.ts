import { type Model, View } from '@/lib/framework';
import type { Template } from '@/lib/template';
import prose from '@/modules/content/prose.html?template';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { FullScreenVideoManager } from '@/util/FullScreenVideoManager';
import { MiscManager } from '@/util/MiscManager';
import { videoCover } from '@/views/videoCover';
import ad1Template from './ad1Template.html?template';
import ad2Template from './ad2Template.html?template';
import ad3Template from './ad3Template.html?template';
import moduleCardTemplate from './moduleCardTemplate.html?template';
import './feedItem.scss';

interface Look {
  template: Template;
  classes?: string;
}

const card = { template: moduleCardTemplate };
const strongCard = { template: moduleCardTemplate, classes: 'ad03' };

/** The template and classes of a card, by the id of its content type. */
const looks: Record<number, Look> = {
  1: card,
  2: card,
  3: card,
  4: strongCard,
  5: card,
  6: card,
  7: strongCard,
  8: { template: ad1Template, classes: 'ad01 dark-scheme' },
  9: { template: ad2Template, classes: 'ad02 light-scheme' },
  10: { template: ad3Template, classes: 'ad03 base-scheme' },
};

const lookOf = (model: Model): Look | undefined => looks[model.get('content_type')?.id];

/** Returns whether this version of the app can show the card. The feed leaves out all other cards. */
export const hasLook = (model: Model): boolean => !!lookOf(model);

export class FeedItemView extends View {
  override preinitialize({ model }: { model?: Model } = {}): void {
    const { template, classes = '' } = lookOf(model!)!;
    this.tagName = 'li';
    this.className = `module__card card card--link ${classes}`;
    this.template = template;
    this.events = {
      'click .e-open-page': this.openPage,
      'click .e-play-video': this.playVideo,
    };
  }

  override render(): this {
    const { feed_image, ...record } = this.model.for_template();
    const picture = feed_image?.image_path?.thumbnails?.normal;
    return super.render({ ...record, picture, videoCover, text: prose({ text: record.description }) });
  }

  openPage(event: JQuery.TriggeredEvent): void {
    // With Ctrl or Cmd held, the browser opens the link in a new tab by itself.
    if (!event.ctrlKey && !event.metaKey) {
      event.preventDefault();
      MiscManager.openLink(this.model.get('cta_url'));
    }
    this.report('click');
  }

  playVideo(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    event.stopPropagation();
    FullScreenVideoManager.open(this.model.get('video_url'), { autoplay: false });
    this.report('click', '-video');
  }

  private report(action: string, suffix = ''): void {
    AnalyticsManager.event(this.model.get('content_type').slug + suffix, action, 'feed');
  }
}
