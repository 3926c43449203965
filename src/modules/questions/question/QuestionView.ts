import $ from 'jquery';
import { config } from '@/config';
import { whileLoading } from '@/lib/loading';
import { type PageParams, PageView } from '@/lib/PageView';
import { declarePartial } from '@/lib/partials';
import { ResponseCache, staleWith } from '@/lib/responseCache';
import type { Question } from '@/models/question';
import type { Sponsor } from '@/records/sponsor';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { onDemand } from '@/util/onDemand';
import { PetManager } from '@/util/PetManager';
import { SponsorManager } from '@/util/sponsorManager';
import { startMarkdown } from '@/util/startMarkdown';
import { UserManager } from '@/util/UserManager';
import { AskAVetFloatWidget } from '@/views/AskAVetFloatWidgetView';
import { AskAVetWidgetView } from '@/views/AskAVetWidgetView';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import { AnswerFeedback } from './AnswerFeedback';
import type { AnswerFormView } from './answerForm/AnswerFormView';
import breedCard from './cards/breed.html?template';
import petConditionCard from './cards/condition.html?template';
import medicationCard from './cards/medication.html?template';
import { attachedPhotos, editorialPhoto } from './photos';
import { QuestionModeration } from './QuestionModeration';
import { mailAddress, QuestionSharing } from './QuestionSharing';
import page from './question.html?template';
import questionAnswers from './questionAnswers.html?template';
import { describeQuestion, enterQuestionHead, leaveQuestionHead } from './questionHead';
import questionHead from './questionHead.html?template';
import questionPhotos from './questionPhotos.html?template';
import { RelatedProductsView } from './RelatedProductsView';
import { RelatedQuestionsBlock } from './RelatedQuestionsBlock';
import '@/templates/openforum/answer.scss';
import './question.scss';

/** The page of a public question, with the answers of the experts. */
export class QuestionView extends PageView<Question> {
  /** Decides at random whether the link below an answer leads to its expert, or to the search for a vet. */
  readonly isLayoutTestA = Math.random() < 0.5;
  private answerForm?: AnswerFormView;
  private floatWidget?: AskAVetFloatWidget;
  /** The views inside the content. `render` replaces them. */
  private parts: { remove(): unknown }[] = [];

  override preinitialize(): void {
    this.handleGaBehavior = true;
    this.events = {
      'click .triggerButton': this.togglePictures,
      'click .overview__button': this.toggleExpertDetails,
      'click .upgradeAnswer': this.testAB,
    };
  }

  override initialize(): void {
    declarePartial('breedCard', breedCard);
    declarePartial('medicationCard', medicationCard);
    declarePartial('petConditionCard', petConditionCard);
    const { el, model } = this;
    if (UserManager.isExpert()) this.own(new QuestionModeration({ el, model }));
    else {
      this.own(new AnswerFeedback({ el, model }));
      this.own(new QuestionSharing({ el, model }));
    }
    // `load` draws the page the first time. Later changes of the question draw it again.
    this.listenTo(model, 'change', () => this.isRendered && this.render());
  }

  override renderPage({ redirect }: PageParams): this {
    if (redirect) AnalyticsManager.event('email', 'click', 'read-my-answer');
    return super.renderPage();
  }

  override open(): this {
    super.open().$content.addClass('questionDetail');
    this.own(new PhotoViewerView({ scope: this.$content }));
    return this;
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.getQuestion()))) return;
    this.render();
    enterQuestionHead(this.model.id);
    this.announce();
  }

  private async getQuestion(): Promise<void> {
    await this.model.fetch();
    const isEdited = this.model
      .get('answers')
      .some(({ editorial }: { editorial?: number }) => editorial === 1);
    if (isEdited) await startMarkdown();
  }

  override render(): this {
    const { model, isLayoutTestA, sponsor } = this;
    for (const part of this.parts.splice(0)) part.remove();
    if (this.isCurrent) describeQuestion(model);
    const photos = model.get('question_photos');
    const data = {
      ...model.for_template(),
      ...attachedPhotos(photos),
      editorialPhoto: editorialPhoto(photos),
      mail: mailAddress(model),
      isLayoutTestA,
      sponsor,
      getPetInfo: PetManager.getPetInfo,
      questionHead,
      questionPhotos,
      questionAnswers,
    };
    this.$content.html(page(data));
    this.reportRendering();
    this.drawParts();
    return this;
  }

  private draw<T extends { remove(): unknown }>(part: T): T {
    this.parts.push(this.own(part));
    return part;
  }

  private drawParts(): void {
    for (const el of this.$('.relatedProducts').get()) this.draw(new RelatedProductsView({ el }));
    const [widget] = this.$('.askNewQuestionWidget').get();
    if (widget)
      this.draw(new AskAVetWidgetView({ el: widget, medium: 'question-page-widget', campaign: 'ask-a-vet' }));
    const [related] = this.$('.relatedQuestions').get();
    if (related)
      this.draw(
        new RelatedQuestionsBlock({
          el: related,
          questionId: this.model.id,
          banner: this.$('.module__inHouseBanner'),
        }),
      );
    if (UserManager.isExpert()) this.showAnswerForm();
  }

  /** Loads the code of the form only now, because most readers aren't experts. */
  private async showAnswerForm(): Promise<void> {
    const place = this.$('.questionDetail__expertForm');
    const { AnswerFormView } = await this.when(
      whileLoading(onDemand(() => import('./answerForm/AnswerFormView'))),
    );
    // `render` may have replaced the content while the code was loading.
    if (!this.el.contains(place[0]!)) return;
    this.answerForm = this.draw(new AnswerFormView({ parentView: this }));
    place.html(this.answerForm.render().el);
    this.answerForm.lock();
  }

  private reportRendering(): void {
    const isOwner = UserManager.getKind() === config.constants.USER_KIND;
    if (isOwner && this.model.get('answers').length) AnalyticsManager.event(this.upgrade, 'render', '');
    this.reportSponsor();
    AnalyticsManager.event('petInsuranceQuotes', 'render', 'questionPage');
  }

  private reportSponsor(): void {
    const { sponsor } = this;
    if (sponsor) AnalyticsManager.event(sponsor.name, 'render', `question-id-${sponsor.question!.id}`);
  }

  private get sponsor(): Sponsor | undefined {
    return SponsorManager.getQuestionSponsor(Number(this.model.id));
  }

  private get upgrade(): string {
    return this.isLayoutTestA ? 'start-a-consultation' : 'find-a-vet';
  }

  /** Reports a click on the link below an answer. */
  testAB(): void {
    AnalyticsManager.event(this.upgrade, 'click', '');
  }

  /** Removes the question, and the lists that contain it, from the response cache. */
  clearCache(): void {
    ResponseCache.removeBelow(...staleWith(this.model));
  }

  togglePictures(): void {
    const block = this.$('.module__attachedMedia').toggleClass('open');
    const isOpen = block.hasClass('open');
    block.find('.triggerButton').attr('aria-expanded', String(isOpen));
    block.find('ul').attr({ 'aria-hidden': String(!isOpen), 'aria-disabled': String(!isOpen) });
  }

  toggleExpertDetails({ currentTarget }: JQuery.TriggeredEvent): void {
    const expert = $(currentTarget).closest('.module__expert').toggleClass('active');
    $(currentTarget).attr('aria-expanded', String(expert.hasClass('active')));
  }

  override onPageCreate(): void {
    this.floatWidget = new AskAVetFloatWidget().render();
    enterQuestionHead(this.isRendered ? this.model.id : undefined);
  }

  override onEnter(): void {
    super.onEnter();
    if (!this.isRendered) return;
    this.reportSponsor();
    if (!this.model.get('answers')?.length) this.answerForm?.lock();
  }

  override onExit(): void {
    this.answerForm?.clearTimers();
    this.floatWidget?.empty();
    leaveQuestionHead();
  }
}
