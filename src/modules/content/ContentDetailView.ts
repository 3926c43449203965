import $ from 'jquery';
import { config } from '@/config';
import type { Attributes, Model } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { scrollPageTo } from '@/lib/scrolling';
import { ExpertSignatureComponent } from '@/modules/expert/components/ExpertSignatureComponent/ExpertSignatureComponent';
import { SeoManager } from '@/util/SeoManager';
import { startMarkdown } from '@/util/startMarkdown';
import { AskAVetWidgetView } from '@/views/AskAVetWidgetView';
import { ShareContentView, type SharedContent } from '@/views/ShareContent';
import { ReadingPageView } from './ReadingPageView';
import './contentDetail.scss';

/** What the share buttons send; `path` is the page's own address. */
interface Shared extends Pick<SharedContent, 'name' | 'type' | 'slug' | 'picture' | 'description'> {
  path: string;
  subject: string;
}

/** A page about one record of the content library: its text, who wrote it, and where worried readers can ask. */
export abstract class ContentDetailView<M extends Model = Model> extends ReadingPageView<M> {
  override preinitialize(): void {
    this.handleGaBehavior = true;
    this.events = { 'click .e-navigate-top': this.goTop, 'click .e-toggle-answer': this.toggleAnswer };
  }

  /** Where most answers of the service have the record. */
  protected get record(): Attributes {
    return this.model.get('data');
  }

  override async load(): Promise<void> {
    const answer = this.model.fetch();
    if (!(await this.hasLoaded(answer, startMarkdown()))) return;
    this.render();
    this.announce();
  }

  protected writeHead(title?: string | null, picture?: string): void {
    const { meta_description, status } = this.record;
    SeoManager.setTitle(title);
    SeoManager.setDescription(meta_description);
    SeoManager.indexPage(status, true);
    if (picture) SeoManager.setImage(picture);
  }

  /** Writes the content and starts what every such page has in it. `medium` says where a question was asked. */
  protected show(content: string, medium: string, { path, subject, ...shared }: Shared): void {
    this.$content.html(content);
    for (const el of this.$('.askNewQuestionWidget').get()) {
      this.own(new AskAVetWidgetView({ el, medium, campaign: 'ask-a-vet' }));
    }
    const link = config.constants.APP_URL + path;
    const mail = { subject, body: t('share.mail.body', { url: link }) };
    this.own(new ShareContentView({ ...shared, el: this.$('.module__shareContent'), link, mail }));
    const el = this.$('.module__contentDetail__header');
    this.own(new ExpertSignatureComponent({ model: this.record['expert'], el })).render();
  }

  /** What search engines show as questions and answers; false when there are none. */
  getFAQSchema(): object | false {
    const entries: { question: string; answer: string }[] = this.record['questions_and_answers'] ?? [];
    if (!entries.length) return false;
    const mainEntity = entries.map(({ question, answer }) => ({
      '@type': 'Question',
      name: question,
      acceptedAnswer: { '@type': 'Answer', text: answer },
    }));
    return { '@context': 'https://schema.org', '@type': 'FAQPage', mainEntity };
  }

  /** The same for the page's markup. No question or answer can end its element. */
  protected faqScript(): string {
    const faq = this.getFAQSchema();
    if (!faq) return '';
    return `<script type="application/ld+json">${JSON.stringify(faq).replaceAll('<', '\\u003c')}</script>`;
  }

  goTop(event: JQuery.Event): void {
    event.preventDefault();
    // With whatever stands above the content.
    scrollPageTo(this.$content[0]!, window.innerHeight);
  }

  toggleAnswer({ currentTarget }: JQuery.TriggeredEvent): void {
    const isOpen = $(currentTarget).toggleClass('active').hasClass('active');
    $(currentTarget).attr('aria-expanded', String(isOpen)).next().toggleClass('open', isOpen);
  }
}
