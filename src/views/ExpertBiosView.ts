import $ from 'jquery';
import { ViewWith } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { scrollPageTo } from '@/lib/scrolling';
import bioRow from './expertBio.html?template';
import './expertBios.scss';

const SLIDE = 800;

interface Options {
  /** The list of experts. Each item has the class "expert", and contains a button and the text in "expert__bio". */
  el: HTMLElement | JQuery;
  /** The number of experts in a row, by the layout class of the body: { tabletDevice: 2 }. Other layouts have one. */
  perRow: Record<string, number>;
}

/** A list of experts. A click on an expert shows a text about them below their row. Only one text is open at a time. */
export class ExpertBiosView extends ViewWith<Options> {
  /** The list item of the expert whose text should be open. It opens when the previous text has closed. */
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
    // If people have clicked several experts while the previous text was closing, only the last one opens.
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

  /**
   * Returns the last expert in the row of this one. The text is inserted after it, so that it doesn't split the row.
   */
  private lastOfRow(item: JQuery): JQuery {
    const { perRow } = this.options;
    const layout = Object.keys(perRow).find((name) => document.body.classList.contains(name));
    const length = layout ? perRow[layout]! : 1;
    const items = this.$('.expert');
    const end = (Math.floor(items.index(item) / length) + 1) * length;
    return items.eq(Math.min(end, items.length) - 1);
  }
}
