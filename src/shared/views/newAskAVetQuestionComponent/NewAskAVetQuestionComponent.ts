import { QuestionPhotos } from '@/collections/questionPhotos';
import { Specialties } from '@/collections/specialties';
import { eventBus } from '@/lib/eventBus';
import { whileLoading } from '@/lib/loading';
import { type PageParams, PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { CovendaProfile } from '@/models/covendaProfile';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import {
  asNewQuestion,
  carryText,
  isPhotoLost,
  isSettled,
  type PendingQuestion,
  readPendingQuestion,
  storePendingQuestion,
} from '@/shared/utils/pendingQuestion';
import { ADAManager } from '@/util/ADAManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { onDemand } from '@/util/onDemand';
import { sendForm as sendOnce } from '@/views/forms';
import { growWithText } from '@/views/growWithText';
import { PhotosField } from '@/views/PhotosField';
import { TextareaInputView } from '@/views/textareaInputView';
import './questionForm.scss';

const NOT_CHOSEN = -2;

/**
 * The base of all pages with a question form, such as `new NewQuestionView({ collection: new QuestionPhotos() })`. In
 * `renderPage`, a subclass draws its template with `questionForm` in it, and then calls `super.renderPage(params)`.
 */
export class NewAskAVetQuestionComponent extends PageView {
  declare collection: QuestionPhotos;
  /** The campaign that the question comes from. */
  source!: string | null;
  /** The encoded message in the partner insurer's link. It contains the person's email address. */
  message!: string;
  specialties!: Specialties;
  /**
   * The text of the pending question when this form last read or stored it. If that text has changed since then, another
   * form has stored a different question.
   */
  private pendingText?: string;

  override preinitialize(): void {
    this.events = {
      'submit .questionForm': this.getData,
      'click #showDisclaimerModal': this.showDisclaimerModal,
      'click .module__attachMedia .triggerButton': this.togglePictures,
      'click .module__attachMedia .closeButton': this.closePictures,
    };
  }

  override initialize(): void {
    this.source = null;
    this.message = '';
    this.specialties = new Specialties();
    this.listenTo(this.collection, 'add remove', () => this.render());
    this.listenTo(eventBus, 'questionDropped', this.forget);
  }

  /** Fills in the form and adds its behavior. Call it when the template is in the document. */
  override renderPage(params: PageParams): this {
    this.own(new TextareaInputView({ element: this.$('.e-message-el') }));
    this.own(new PhotosField({ el: this.$('.e-attached'), photos: this.collection, most: 1 }));
    this.fillIn(params);
    growWithText(this, '.e-message-textarea');
    return this;
  }

  /** Empties the form, when it still holds the text of a question that is sent or given up. */
  private forget(question: string): void {
    const text = this.$('.e-message-textarea');
    if (!question || text.val() !== question) return;
    text.prop('defaultValue', '');
    this.write('');
    this.collection.remove(this.collection.models);
  }

  /**
   * Fills in the text at once, and the specialty when the list of specialties has loaded. People can send the form without
   * the list. If the page's address contains both a question and a specialty, the question is sent at once.
   */
  private async fillIn(params: PageParams): Promise<void> {
    const { question, specialty } = this.restoreData(params);
    const hasList = await this.when(this.specialties.fetch()).then(Boolean, () => false);
    if (!hasList) return;
    this.offerSpecialties(specialty);
    if (params.question && params.specialty) this.sendForm(String(question), specialty);
  }

  private offerSpecialties(chosen?: number | string): void {
    const offered = this.specialties.filter((specialty) => specialty.get('slug') !== 'all');
    const list = this.$('#tessaron_form_specialty');
    const options = offered.map((specialty) => new Option(specialty.get('name'), String(specialty.id)));
    list.find('option').first().after(options);
    const known = list.find('option').filter((_index, option) => option.value === String(chosen));
    if (Number(list.val()) === NOT_CHOSEN) known.first().prop('selected', true);
  }

  /** Fills in the question from the page's address, or else the pending question. */
  protected restoreData(params: PageParams): PendingQuestion {
    if (params.utm_source) {
      this.source = String(params.utm_source);
      this.message = String(params.message ?? '');
    }
    if (params.question || params.specialty) {
      const { question = '', specialty } = params;
      this.write(String(question));
      return { question: String(question), specialty };
    }
    const { question, specialty } = readPendingQuestion();
    if (question) {
      this.pendingText = question;
      this.write(question);
      this.attachPictures();
    }
    return { question, specialty };
  }

  protected write(question: string): void {
    this.$('.e-message-textarea').val(question).trigger('keyup');
  }

  /** Shows the photos of the pending question. */
  protected attachPictures(): void {
    if (isPhotoLost(readPendingQuestion())) ErrorManager.renderModalError(t('askanexpert.photo-lost'));
    if (!globalThis.questionPictures?.length) return;
    this.collection.add(globalThis.questionPictures.models);
    this.togglePictures();
  }

  getData(event: JQuery.TriggeredEvent): Promise<void> {
    const question = String(this.$('.e-message-textarea').val());
    const specialty = this.$('#tessaron_form_specialty').val() as string;
    return sendOnce(event, { send: () => this.sendForm(question, specialty) });
  }

  /** Stores the pending question and opens the next page. `specialty` is missing if the form has no list of specialties. */
  async sendForm(question: string, specialty?: number | string): Promise<void> {
    const errors = {
      ...(question.trim().length < 3 && {
        question: t('askanexpert.error.question'),
      }),
      ...(Number(specialty) === NOT_CHOSEN && { specialty: t('askanexpert.error.category') }),
    };
    if (Object.keys(errors).length) {
      ErrorManager.renderErrors({ code: 400, errors });
      return;
    }
    const record: PendingQuestion = {
      ...this.recordToExtend(question),
      question,
      specialty,
      source: this.source,
    };
    if (this.source === 'covenda') {
      try {
        record.email = await this.when(whileLoading(CovendaProfile.validate(this.message)));
      } catch (failure) {
        this.startWithoutPartner(question, failure);
        return;
      }
    }
    storePendingQuestion(record);
    this.pendingText = question;
    // The text is stored now. As the default value of the field, it doesn't count as unsaved text any more.
    this.$('.e-message-textarea').prop('defaultValue', question);
    this.$('option:selected').prop('defaultSelected', true);
    // After a reload, the question can have a photo that the form can't show. The next try has to know this, too.
    const isReloaded = record.photo && !this.collection.length;
    if (!isReloaded) globalThis.questionPictures = new QuestionPhotos(this.collection.models);
    AskAVetNavigationHelper.nextStepFromNewQuestion();
  }

  /** Returns the fields that this form's question takes over from the pending question. */
  private recordToExtend(question: string): PendingQuestion {
    const pending = readPendingQuestion();
    const photo = this.collection.length ? 'chosen' : undefined;
    const isEdited = this.pendingText === pending.question && !isSettled(pending.questionId);
    if (pending.question && pending.question !== question && !isEdited) {
      // A different question may be about another pet: without a plan, the next page asks for the pet.
      const { plan, ...others } = asNewQuestion(pending);
      return { ...others, photo };
    }
    if (pending.photo !== 'sent') return { ...pending, photo };
    // After a reload, the form can't show the sent photo, but the saved question keeps it. For a different text, the photo
    // is lost, and people are told before the question is sent.
    const isReloaded = !globalThis.questionPictures && !this.collection.length;
    if (isReloaded) return question === pending.question ? pending : asNewQuestion(pending);
    // Brindlo's own API can't remove the photo of a saved question, so the text without the photo becomes a new question.
    const hasSentPhoto = this.collection.some((one) => one.get('questionId') === pending.questionId);
    return hasSentPhoto ? pending : { ...asNewQuestion(pending), photo };
  }

  /** Opens the ordinary form with the same text and photos, when the service refuses the partner's link. */
  private startWithoutPartner(text: string, failure: unknown): void {
    ErrorManager.renderModalError(metaOf(failure)?.message ?? t('http.error'));
    carryText(text);
    globalThis.questionPictures = new QuestionPhotos(this.collection.models);
    app.navigate('/question/new');
  }

  /** Shows on the photo button whether there is a photo, because the panel may be closed. */
  override render(): this {
    const label = this.collection.length ? 'landing.form.pictures.attached' : 'landing.form.pictures.label';
    this.$('.triggerButton span').text(t(label));
    return this;
  }

  togglePictures(event?: JQuery.Event): void {
    event?.preventDefault();
    const panel = this.$('.module__attachMedia').toggleClass('open');
    ADAManager.toogleAriaExpand(panel.find('.triggerButton'));
  }

  closePictures(event?: JQuery.Event): void {
    this.togglePictures(event);
    this.$('#tessaron_form_specialty').trigger('focus');
  }

  async showDisclaimerModal(event: JQuery.Event): Promise<void> {
    event.preventDefault();
    const { DisclaimerModal } = await this.when(onDemand(() => import('./DisclaimerModal')));
    new DisclaimerModal().show();
  }
}
