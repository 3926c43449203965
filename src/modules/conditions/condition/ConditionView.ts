import { segment } from '@/lib/api';
import { t } from '@/lib/phrases';
import { GuideView } from '@/modules/content/GuideView';
import conditionNavigation from '@/templates/conditionNavigation.html?template';
import { AsideManager } from '@/util/AsideManager';
import page from './condition.html?template';
import './condition.scss';

/** The page of a health condition of one pet type. */
export class ConditionView extends GuideView {
  override preinitialize(): void {
    super.preinitialize();
    this.className = 'conditionDetail';
  }

  override render(): this {
    const { record } = this;
    const { name, slug, pet_type, image, meta_title, meta_description } = record;
    const title = t('conditions.phrase', { name, type: pet_type.name });
    this.writeHead(meta_title || title, image?.file);
    this.show(page({ ...record, title }), 'condition-page-widget', {
      name: title,
      type: 'condition-page',
      slug,
      picture: image?.file,
      description: meta_description,
      path: `/${segment(pet_type.name)}/condition/${segment(slug)}`,
      subject: t('share.mail.title', { title }),
    });
    AsideManager.renderConditionAside(record);
    this.startNavigation(conditionNavigation({ data: record }));
    return this;
  }
}
