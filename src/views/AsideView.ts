import { config } from '@/config';
import { FrameView } from '@/lib/FrameView';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import breedNavigation from '@/templates/breedNavigation.html?template';
import conditionNavigation from '@/templates/conditionNavigation.html?template';
import { MiscManager } from '@/util/MiscManager';
import { UserManager } from '@/util/UserManager';
import defaultAside from './AsideView.html?template';
import contents from './asideContents.html?template';
import './aside.scss';

/** The kind of page whose table of contents the aside shows, and the record of the breed or the condition. */
interface ContentsOf {
  page: 'breed' | 'condition';
  data: Attributes;
}

const articles = [
  { slug: 'top-10-dog-questions-answered', title: 'Top 10 Dog Questions Answered', picture: 'dog-questions' },
  { slug: 'top-10-cat-questions-answered', title: 'Top 10 Cat Questions Answered', picture: 'cat-questions' },
  {
    slug: 'pet-insurance-101-how-much-does-pet-insurance-cost-much-more',
    title: 'Pet Insurance 101: How Much Does Pet Insurance Cost & Much More',
    picture: 'insurance',
  },
  {
    slug: '10-common-foods-that-are-toxic-to-dogs-and-cats',
    title: '10 Common Foods That are Toxic to Dogs and Cats',
    picture: 'toxic-foods',
  },
  {
    slug: 'top-10-warning-signs-that-require-a-veterinary-visit',
    title: '10 Warning Signs That Require a Veterinary Visit',
    picture: 'warning-signs',
  },
];

/** The aside next to a page. It shows the table of contents of the page, or else help and articles for everybody. */
export class AsideView extends FrameView {
  override preinitialize(): void {
    this.events = { 'click .page-aside__download a': this.openStore };
  }

  override render(custom: unknown = false, params?: ContentsOf): this {
    if (custom && params) this.draw(tableOfContents(params));
    else this.renderDefault();
    return this;
  }

  openStore(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    MiscManager.openAppStore(event.currentTarget);
  }

  private renderDefault(): void {
    const { constants } = config;
    const subject = `${encodeURIComponent(t('global.app.name'))}%20experts%20support`;
    const supportAddress = UserManager.isExpert() && `mailto:${constants.SUPPORT_EMAIL}?subject=${subject}`;
    this.draw(defaultAside({ articles, supportAddress, config: constants }));
    // Facebook's script replaces the link with a "Like" box. If the script is missing, the link stays.
    globalThis.FB?.XFBML?.parse(this.$('.page-aside__like')[0]!);
  }
}

function tableOfContents({ page, data }: ContentsOf): string {
  if (page === 'breed') return contents({ title: data['name'], entries: breedNavigation({ data }) });
  const title = t('conditions.phrase', { name: data['name'], type: data['pet_type'].name });
  return contents({ title, entries: conditionNavigation({ data }) });
}
