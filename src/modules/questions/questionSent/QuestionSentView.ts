import _ from 'underscore';
import { config } from '@/config';
import { api, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { ResponseCache } from '@/lib/responseCache';
import { AskAnExpertConfig } from '@/shared/models/AskAnExpertConfig';
import type { PendingQuestion } from '@/shared/utils/pendingQuestion';
import { CacheManager } from '@/util/CacheManager';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import { QuestionPromotionsCollection } from '../shared/collections/QuestionPromotionsCollection';
import { QuestionPromotionView } from './QuestionPromotionView';
import page from './questionSent.html?template';
import './questionSent.scss';

interface Sent {
  questionId: number | string;
  /** The fields that `closeQuestion` has kept of the question. Empty after a reload. */
  record: PendingQuestion;
}

/** The page after a question was published. */
export class QuestionSentView extends PageView {
  private promotions: QuestionPromotionsCollection;

  constructor(private sent: Sent) {
    super();
    this.promotions = new QuestionPromotionsCollection(sent);
  }

  override preinitialize(): void {
    this.events = { 'submit form': this.updateEmail };
  }

  /** Shows the page at once. The promotions come later, and it is no error if they can't be loaded. */
  override load(): void {
    const { questionId, record } = this.sent;
    ResponseCache.removeBelow(config.urls.search.list);
    this.fill(
      page({
        isUrgent: record.option === AskAnExpertConfig.QUESTION_TYPE_URGENT,
        questionId,
        noticeTo: noticeTo(UserManager.getUser().email),
        config,
      }),
    );
    this.promotions.fetch().then(
      () =>
        this.$('.questionSent__promotions').append(this.renderItems(this.promotions, QuestionPromotionView)),
      () => {},
    );
  }

  private updateEmail(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async ({ email }) => {
        await send(api`/api/users/me/email/change.json`, { email });
        CacheManager.updateCache();
        return email as string;
      },
      done: (email) => {
        ErrorManager.renderModalSuccess(t('askanexpert-sent.emailupdated'));
        this.$('.e-updateEmail-p').html(noticeTo(email));
      },
    });
  }
}

/** Returns the HTML that says to which email address the answer will be sent. */
const noticeTo = (email = ''): string => t('askanexpert-sent.email.p', { email: _.escape(email) });
