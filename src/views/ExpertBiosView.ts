import $ from 'jquery';
import { ViewWith } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { scrollPageTo } from '@/lib/scrolling';
import bioRow from './expertBio.html?template';
import './expertBios.scss';

const SLIDE = 800;

interface Options {
  /** The list; its items have the class "expert", a button, and what to tell in "expert__bio". */
  el: HTMLElement | JQuery;
  /** How many experts stand side by side, by the layout class of the body; elsewhere one. */
  perRow: Record<string, number>;
}

/** Experts to get to know: a tap opens one's story below the row, and closes the one before. */
export class ExpertBiosView extends ViewWith<Options> {
  /** The expert whose story is to be open. */
  private wanted?: HTMLElement;

  override preinitialize(): void {
    this.template = bioRow;
    this.events = {
      'click .expert': this.expertOpenProfile,
      'click .closeBio': this.expertCloseProfile,
    };
  }

  async expertOpenProfile(event: JQuery.TriggeredEvent): Promise<void> {
    const item = $(event.currentTarget);
    this.wanted = item.hasClass('active') ? undefined : item[0];
    await this.closeBio();
    // Of several taps while a story closes, the last one counts.
    if (this.wanted === item[0] && !item.hasClass('active')) this.openBio(item);
  }

  async expertCloseProfile(): Promise<void> {
    this.wanted = undefined;
    const control = this.$('.expert.active button');
    await this.closeBio();
    control.trigger('focus');
  }

  openBio(item: JQuery): void {
    item.addClass('active').find('button').attr('aria-expanded', 'true');
    const bio = $(
      this.template!({
        title: item.find('.expert__name').text(),
        role: item.find('.expert__role').text(),
        story: item.find('.expert__bio').html(),
        close: t('global.modal.close'),
      }),
    );
    this.lastOfRow(item).after(bio);
    bio.hide().slideDown(SLIDE, () => scrollPageTo(item[0]!, 16));
  }

  async closeBio(): Promise<void> {
    this.$('.expert.active').removeClass('active').find('button').attr('aria-expanded', 'false');
    const bio = this.$('.bio');
    await bio.stop().slideUp(SLIDE).promise();
    bio.remove();
  }

  /** The story takes a row of its own, so the row that it belongs to stays together. */
  private lastOfRow(item: JQuery): JQuery {
    const { perRow } = this.options;
    const layout = Object.keys(perRow).find((name) => document.body.classList.contains(name));
    const length = layout ? perRow[layout]! : 1;
    const items = this.$('.expert');
    const end = (Math.floor(items.index(item) / length) + 1) * length;
    return items.eq(Math.min(end, items.length) - 1);
  }
}
