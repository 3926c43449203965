import $ from 'jquery';
import { segment } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { ContentDetailView } from '@/modules/content/ContentDetailView';
import page from './canigive.html?template';
import './canigive.scss';

/** The page that answers whether a pet may have a certain food or medicine. */
export class CanIGiveView extends ContentDetailView {
  override preinitialize(): void {
    super.preinitialize();
    this.className = 'canIGiveMyPet';
    this.events = { ...this.events, 'click .e-toggle-extended-info': this.toggleExtendedInfo };
  }

  protected override get record(): Attributes {
    return this.model.attributes;
  }

  override render(): this {
    const { record } = this;
    const { title, slug, pet_type, image, meta_title } = record;
    const picture = image?.thumbnails?.medium;
    this.writeHead(meta_title, picture);
    this.show(page({ ...record, faqScript: this.faqScript() }), 'canigive-page-widget', {
      name: title,
      type: 'canigive',
      slug,
      picture,
      path: `/canigive/${segment(pet_type.slug)}/${segment(slug)}/`,
      subject: t('share.mail.title', { title }),
    });
    return this;
  }

  toggleExtendedInfo({ currentTarget }: JQuery.TriggeredEvent): void {
    const isOpen = $(currentTarget).closest('.module__extendedInfo').toggleClass('open').hasClass('open');
    $(currentTarget).attr('aria-expanded', String(isOpen));
  }
}
