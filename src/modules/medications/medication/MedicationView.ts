import { segment } from '@/lib/api';
import { t } from '@/lib/phrases';
import { ContentDetailView } from '@/modules/content/ContentDetailView';
import page from './medication.html?template';
import './medication.scss';

/** The page of a medicine for pets. */
export class MedicationView extends ContentDetailView {
  override preinitialize(): void {
    super.preinitialize();
    this.className = 'medicationDetail';
  }

  override render(): this {
    const { record } = this;
    const { name, slug, image, meta_title, meta_description } = record;
    this.writeHead(meta_title, image?.file);
    this.show(page(record), 'medication-page-widget', {
      name,
      type: 'medication-page',
      slug,
      picture: image?.file,
      description: meta_description,
      path: `/pet-medication/${segment(slug)}`,
      subject: t('medications.share.mail.title', { title: name }),
    });
    return this;
  }
}
