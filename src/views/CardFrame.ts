import { View, type ViewOptions } from '@/lib/framework';
import { type CardSession, returnPage } from '@/shared/utils/cardSession';

const cancelled = '201';

/**
 * A frame with the e-commerce service's card page. It triggers "ready" when people can type, and later "entered" or
 * "cancelled":
 *
 *     const frame = this.own(new CardFrame(await openCardSession()));
 *     this.listenTo(frame, 'entered', () => …);
 *     this.$content.append(frame.el);
 */
export class CardFrame extends View {
  constructor(readonly session: CardSession) {
    super({
      tagName: 'iframe',
      attributes: {
        width: '100%',
        height: '600px',
        src: session.RequestURL,
        name: session.SessionId,
        title: 'Card details',
        style: 'max-width: 28rem',
      },
      events: { load: 'followLoad' },
    } as ViewOptions);
  }

  /** The card page loads again when the bank refuses a card, so only the return page means that people are done. */
  followLoad(): void {
    const query = this.readReturnPage();
    if (query === undefined) this.trigger('ready');
    else this.trigger(this.isCancellation(query) ? 'cancelled' : 'entered');
  }

  private isCancellation(query: string): boolean {
    return new URLSearchParams(query).getAll('statusCode').at(-1) === cancelled;
  }

  /** Returns the query of the return page, or undefined while the frame shows the card page, which can't be read. */
  private readReturnPage(): string | undefined {
    try {
      const { href, search } = (this.el as HTMLIFrameElement).contentWindow!.location;
      return href.startsWith(returnPage) ? search : undefined;
    } catch {
      return undefined;
    }
  }
}
