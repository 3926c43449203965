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

/** The data for the share buttons. `path` is the path of the page, and `subject` is the subject of the email. */
interface Shared extends Pick<SharedContent, 'name' | 'type' | 'slug' | 'picture' | 'description'> {
  path: string;
  subject: string;
}

/**
 * The base class of pages about one record of the educational center, such as an article, a breed or a medication. They
 * have share buttons, the signature of an expert, and a box for asking a vet.
 */
export abstract class ContentDetailView<M extends Model = Model> extends ReadingPageView<M> {
  override preinitialize(): void {
    this.handleGaBehavior = true;
    this.events = { 'click .e-navigate-top': this.goTop, 'click .e-toggle-answer': this.toggleAnswer };
  }

  /** The data of the record. Most models have it in their attribute `data`. Pages for other models override this. */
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

  /**
   * Shows the content, and starts the views that all these pages have. Analytics reports `medium` as the origin of
   * questions from this page.
   */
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

  /** Returns the questions and answers in the format for search engines, or false if the record has none. */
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

  /** Returns the questions and answers as a `script` element. "<" is escaped, so that no text can close the element. */
  protected faqScript(): string {
    const faq = this.getFAQSchema();
    if (!faq) return '';
    return `<script type="application/ld+json">${JSON.stringify(faq).replaceAll('<', '\\u003c')}</script>`;
  }

  goTop(event: JQuery.Event): void {
    event.preventDefault();
    // The height of the window is added, so that the page scrolls to its very top, and not only to the content.
    scrollPageTo(this.$content[0]!, window.innerHeight);
  }

  toggleAnswer({ currentTarget }: JQuery.TriggeredEvent): void {
    const isOpen = $(currentTarget).toggleClass('active').hasClass('active');
    $(currentTarget).attr('aria-expanded', String(isOpen)).next().toggleClass('open', isOpen);
  }
}
