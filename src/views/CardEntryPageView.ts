import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { type CardSession, openCardSession, saveCard } from '@/shared/utils/cardSession';
import { ErrorManager } from '@/util/ErrorManager';
import { CardFrame } from '@/views/CardFrame';
import page from './cardEntryPage.html?template';

/** If the browser hasn't gone back after this time, `leave` opens another page instead. In milliseconds. */
const timeToGoBack = 1000;

/**
 * The base of the pages on which people enter a card. A subclass defines what happens with the saved card, in `useCard`.
 * It can also override `openSession`, to open another kind of card session, and `$framePlace`, to put the card frame into
 * another element:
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

  /** The element that holds the card frame. */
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
    // Listens only once, because the frame loads again if people go back while the card is being saved.
    this.listenToOnce(frame, 'entered', () => {
      frame.$el.hide();
      ErrorManager.clearErrors();
      this.finish(frame.session.SessionId);
    });
    const isReady = new Promise<void>((ready) => this.listenToOnce(frame, 'ready', ready));
    this.$framePlace.append(frame.el);
    await whileLoading(isReady);
    // `leave` needs the number of history entries before this page. It is stored in the history, because people may
    // reload the page. Before the frame has loaded, browsers can still report a length without this page.
    if (this.isCurrent && !history.state.lengthBefore) app.history.note({ lengthBefore: history.length - 1 });
  }

  /** Opens a new card session when people come back to this page, because the old frame loads from the start. */
  override onEnter(): void {
    this.loadAll();
  }

  /** Saves the entered card in the wallet, and then calls `useCard` with its id. */
  async finish(sessionId: string): Promise<void> {
    let card: { id: number };
    try {
      card = await whileLoading(saveCard(sessionId));
    } catch (failure) {
      if (!this.isCurrent) return;
      this.explainFailure(failure);
      return this.initIframe();
    }
    // `useCard` may pay with the card, so it isn't called after people have left the page.
    if (this.isCurrent) await this.useCard(card.id);
  }

  /** Tells people that the card couldn't be saved. A subclass can also show the reason. */
  explainFailure(_failure: unknown): void {
    ErrorManager.renderModalError(t('global.error.unknown'));
  }

  /**
   * Goes back to the previous page. Also skips the history entries that the card frame has added, because older
   * browsers keep them. If the browser's history is full, these entries can't be counted, and the browser may stay on
   * this page. In this case, opens `route` instead.
   */
  leave(route = '/profile/'): void {
    const { place } = app;
    // People are already on their way to another page. They may still come back to this one.
    if (app.actualPage?.place !== place)
      return void this.later(timeToGoBack, () => this.isCurrent && this.leave(route));
    this.frame?.$el.hide();
    const { lengthBefore = history.length - 1 } = history.state;
    app.goBackOr(route, Math.max(1, history.length - lengthBefore));
    this.later(timeToGoBack, () => {
      if (app.place === place) app.navigate(route, { replace: true });
    });
  }
}
