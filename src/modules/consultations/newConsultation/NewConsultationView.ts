import { ConsultationPhotos } from '@/collections/consultationPhotos';
import { api, segment, send } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { Message } from '@/models/message';
import { Thread } from '@/models/thread';
import { dropPendingQuestion, readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { PaymentService } from '@/util/PaymentManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import { growWithText } from '@/views/growWithText';
import { PhotosField } from '@/views/PhotosField';
import { TextareaInputView } from '@/views/textareaInputView';
import page from './newConsultation.html?template';
import '@/shared/views/newAskAVetQuestionComponent/questionForm.scss';
import './newConsultation.scss';

/** The server finds an expert. */
const DEFAULT_ASSIGMENT_TYPE = 2;
/** The consultation goes to the expert whom the address names. */
const UNSELECTED_ASSIGMENT_TYPE = 1;
const mostPhotos = 3;

interface Options {
  collection: ConsultationPhotos;
  expert?: number | string;
  assignmentType?: number | string;
}

/** Where an owner tells a vet what is wrong. */
export class NewConsultationView extends PageView {
  declare collection: ConsultationPhotos;
  private readonly expert?: number | string;
  private readonly assignmentType: number;
  /** What the form has made. */
  private thread?: Thread;

  constructor({ collection, expert, assignmentType }: Options) {
    super({ collection });
    this.expert = expert;
    this.assignmentType = Number(assignmentType) || DEFAULT_ASSIGMENT_TYPE;
  }

  override preinitialize(): void {
    this.events = { 'submit form': this.save };
  }

  override load(): void {
    this.fill(page({ assignmentType: this.assignmentType }));
    this.own(new TextareaInputView({ element: this.$('.e-message-el') }));
    const question = sessionStorage.getItem('questionMessage') || readPendingQuestion().question || '';
    this.$('.e-message-textarea').val(question).trigger('keyup');
    const el = this.$('.e-photos');
    this.own(new PhotosField({ el, photos: this.collection, most: mostPhotos }));
    const carriedOver = globalThis.questionPictures?.map((photo) => photo.pick('uri', 'file')) ?? [];
    this.collection.add(carriedOver.map((photo) => ({ ...photo, page: el })));
    growWithText(this, '.e-message-textarea');
  }

  /** Shown again: whoever has paid meanwhile isn't asked to send, and pay, once more. */
  override async onEnter(): Promise<void> {
    if (!this.thread) return;
    await this.when(this.thread.fetch({ cache: false, quiet: true })).catch(() => {});
    if (this.thread.get('status') > Thread.STATUS_CREATED) app.navigate('/consultations/', { replace: true });
  }

  save(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: (fields) => this.create(fields),
      done: (address) => address && app.navigate(address),
    });
  }

  /** The address of the page that follows; none when a photo could not be sent, which people are told. */
  private async create({ title, description, assignment_type }: Attributes): Promise<string | undefined> {
    const { data } = await send(api`/api/users/me/threads.json`, {
      title,
      description,
      expiration_time: '',
      uniqHash: new Message().getUniqHash(),
      assignment_type: Number(assignment_type),
      ...(this.assignmentType === UNSELECTED_ASSIGMENT_TYPE && { expert_id: this.expert }),
    });
    this.thread = new Thread({ id: data.id });
    // Copies: a next try makes another consultation, which needs all of them.
    const photos = new ConsultationPhotos(this.collection.map(({ attributes }) => attributes));
    const path = `/api/users/me/threads/${segment(data.id)}/images.json`;
    const hasPhotos = await FileUploadManager.uploadPictures(photos, path).then(
      () => true,
      () => false,
    );
    if (!hasPhotos) return;
    AnalyticsManager.event('chat-consultation', 'created', '');
    if (data.thread_price !== 0 && !UserManager.hasHollenbyInsurance()) {
      return `/consultation/payment/?id=${data.id}`;
    }
    await new PaymentService().chargeForService(data.id, undefined, 'consultation');
    dropPendingQuestion();
    AnalyticsManager.event('chat-consultation', 'paid', 'free-advice');
    return `/consultation/?reload=true&id=${data.id}`;
  }

  override onExit(): void {
    sessionStorage.removeItem('questionMessage');
  }
}
