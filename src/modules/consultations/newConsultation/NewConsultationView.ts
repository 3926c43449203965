import _ from 'underscore';
import { ConsultationPhotos } from '@/collections/consultationPhotos';
import { onAccountChange } from '@/lib/account';
import { api, segment, send } from '@/lib/api';
import { eventBus } from '@/lib/eventBus';
import type { Attributes, Model } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import type { ConsultationPhoto } from '@/models/consultationPhoto';
import { Message } from '@/models/message';
import { Thread } from '@/models/thread';
import {
  carriedText,
  carryText,
  dropPendingQuestion,
  readPendingQuestion,
} from '@/shared/utils/pendingQuestion';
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

// The values of `assignment_type` in Brindlo's own API. They say who chooses the expert.
const CHOSEN_BY_SERVICE = 2;
const CHOSEN_BY_OWNER = 1;
const mostPhotos = 3;

interface Options {
  collection: ConsultationPhotos;
  expert?: number | string;
  assignmentType?: number | string;
}

/** A form that was sent, and the key by which the service recognizes its consultation. */
interface Attempt {
  title: string;
  description: string;
  photos: ConsultationPhoto[];
  /** The photos of the pending question at that time. The owner may have removed some of them from the form. */
  questionPhotos: Model[];
  /** The texts, the photos and the expert as one string, to find out whether the form has changed. */
  content: string;
  uniqHash: string;
}

/** The last form that was sent. If the owner comes back without having paid, the form is filled in again. */
let attempt: Attempt | undefined;

const forgetAttempt = (): void => {
  attempt = undefined;
};
onAccountChange(forgetAttempt);
// A paid consultation also triggers this event. With the same words, the owner then starts another consultation.
eventBus.on('questionDropped', forgetAttempt);

/** The form in which an owner describes a problem to a vet. */
export class NewConsultationView extends PageView {
  declare collection: ConsultationPhotos;
  private readonly expert?: number | string;
  private readonly assignmentType: number;

  constructor({ collection, expert, assignmentType }: Options) {
    super({ collection });
    this.expert = expert;
    this.assignmentType = Number(assignmentType) || CHOSEN_BY_SERVICE;
  }

  override preinitialize(): void {
    this.events = { 'submit form': this.save };
  }

  override load(): void {
    this.fill(page({ assignmentType: this.assignmentType }));
    this.own(new TextareaInputView({ element: this.$('.e-message-el') }));
    const question = readPendingQuestion().question || carriedText();
    const earlier = question && attempt?.description === question ? attempt : undefined;
    this.$('[name="title"]').val(earlier?.title ?? '');
    this.$('.e-message-textarea').val(question).trigger('keyup');
    const el = this.$('.e-photos');
    this.own(new PhotosField({ el, photos: this.collection, most: mostPhotos }));
    // The owner may have gone back as far as the question, and added or removed a photo there.
    const before = earlier?.questionPhotos ?? [];
    const present = globalThis.questionPictures?.models ?? [];
    const added = _.difference(present, before).map((one) => one.pick('uri', 'file'));
    const removed = _.difference(before, present).map((one) => one.get('uri'));
    const kept = earlier?.photos.filter((one) => !removed.includes(one.get('uri'))) ?? [];
    this.collection.add([...added, ...kept].slice(0, mostPhotos));
    this.collection.invoke('set', { page: el });
    growWithText(this, '.e-message-textarea');
  }

  save(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: (fields) => this.create(fields),
      done: (address) => address,
    });
  }

  /** Returns the address of the next page, or undefined if a photo couldn't be sent. A banner then shows the error. */
  private async create({ title, description, assignment_type }: Attributes): Promise<string | undefined> {
    const consultation = {
      title,
      description,
      expiration_time: '',
      uniqHash: this.attemptOf(title, description).uniqHash,
      assignment_type: Number(assignment_type),
      ...(this.assignmentType === CHOSEN_BY_OWNER && { expert_id: this.expert }),
    };
    // Keeps the text for the app's other question forms, which the owner may open instead of paying. This comes before the
    // request, because during it the owner can begin another question, and the sign-in can expire. An incomplete form is
    // refused, and changes nothing.
    if (title.trim() && description.trim()) carryText(description);
    const { data } = await send(api`/api/users/me/threads.json`, consultation, { repeatable: true });
    const path = `/api/users/me/threads/${segment(data.id)}/images.json`;
    try {
      // An earlier attempt may have sent some of the photos.
      for (const photo of this.collection.slice(data.thread_user_photos?.length ?? 0)) {
        const unsent = new ConsultationPhotos([photo.pick('uri', 'file', 'page')]);
        await FileUploadManager.uploadPictures(unsent, path);
      }
    } catch {
      return;
    }
    AnalyticsManager.event('chat-consultation', 'created', '');
    if (data.thread_price !== 0 && !(await UserManager.isInsured()))
      return `/consultation/payment/?id=${data.id}`;
    // An earlier attempt may have paid already, although its response got lost.
    if (!(data.status > Thread.STATUS_CREATED))
      await new PaymentService().chargeForService(data.id, undefined, 'consultation');
    if (!readPendingQuestion().question) dropPendingQuestion();
    AnalyticsManager.event('chat-consultation', 'paid', 'free-advice');
    return `/consultation/?reload=true&id=${data.id}`;
  }

  /** Returns the last attempt again if the form hasn't changed, so that the service doesn't create a second consultation. */
  private attemptOf(title: string, description: string): Attempt {
    const photos = [...this.collection.models];
    const { expert, assignmentType } = this;
    const content = JSON.stringify([
      title,
      description,
      photos.map(({ cid }) => cid),
      expert,
      assignmentType,
    ]);
    const uniqHash = attempt?.content === content ? attempt.uniqHash : new Message().getUniqHash();
    const questionPhotos = globalThis.questionPictures?.models ?? [];
    attempt = { title, description, photos, questionPhotos, content, uniqHash };
    return attempt;
  }
}
