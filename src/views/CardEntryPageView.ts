import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { type CardSession, openCardSession, saveCard } from '@/shared/utils/cardSession';
import { ErrorManager } from '@/util/ErrorManager';
import { CardFrame } from '@/views/CardFrame';
import page from './cardEntryPage.html?template';

/**
 * A page on which people enter a card. A subclass says what the card is for (`useCard`), and perhaps which session it
 * needs and where its frame stands:
 *
 *     export class NewCardView extends CardEntryPageView {
 *       async useCard(id: number) { … this.leave('/profile/'); }
 *     }
 */
export abstract class CardEntryPageView extends PageView {
  private frame?: CardFrame;

  abstract useCard(id: number): unknown;

  openSession(): PromiseLike<CardSession> {
    return openCardSession();
  }

  /** Where the frame goes. */
  get $framePlace(): JQuery {
    return this.$content;
  }

  override load(): Promise<void> {
    this.fill(page());
    return this.initIframe();
  }

  async initIframe(): Promise<void> {
    const request = this.openSession();
    if (!(await this.hasLoaded(request))) return;
    this.frame?.remove();
    const frame = this.own(new CardFrame(await request));
    this.frame = frame;
    this.listenTo(frame, 'cancelled', () => this.leave());
    this.listenTo(frame, 'entered', () => {
      frame.$el.hide();
      this.finish(frame.session.SessionId);
    });
    const isReady = new Promise<void>((ready) => this.listenToOnce(frame, 'ready', ready));
    this.$framePlace.append(frame.el);
    await whileLoading(isReady);
  }

  /** Each showing has a session of its own: a frame that left the document starts over. */
  override onEnter(): void {
    this.loadAll();
  }

  /** The card is entered: it goes into the wallet, and then wherever the page wants it. */
  async finish(sessionId: string): Promise<void> {
    let card: { id: number };
    try {
      card = await whileLoading(saveCard(sessionId));
    } catch (failure) {
      if (!this.isCurrent) return;
      this.explainFailure(failure);
      return this.initIframe();
    }
    // Whoever has left meanwhile finds the card in the wallet: nothing is paid with it unseen.
    if (this.isCurrent) await this.useCard(card.id);
  }

  /** Says why the card couldn't be saved. */
  explainFailure(_failure: unknown): void {
    ErrorManager.renderModalError(t('global.error.unknown'));
  }

  /** Back to the page before, over the entries that the frame has put into the browser's history. */
  leave(route = '/profile/'): void {
    this.frame?.$el.hide();
    app.goBackOr(route, this.frame?.loads);
  }
}
