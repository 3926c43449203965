import { View, type ViewOptions } from '@/lib/framework';
import { type CardSession, returnPage } from '@/shared/utils/cardSession';

const cancelled = '201';

/**
 * The card page of a session, in a frame. It says "ready" when people can type, then "entered" or "cancelled":
 *
 *     const frame = this.own(new CardFrame(await openCardSession()));
 *     this.listenTo(frame, 'entered', () => …);
 *     this.$content.append(frame.el);
 */
export class CardFrame extends View {
  /** How often it loaded. Each load after the first has put an entry into the browser's history. */
  loads = 0;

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

  /** A refused card makes the card page load once more: only the return page tells that it is done. */
  followLoad(): void {
    this.loads += 1;
    const query = this.readReturnPage();
    if (query === undefined) this.trigger('ready');
    else this.trigger(this.isCancellation(query) ? 'cancelled' : 'entered');
  }

  private isCancellation(query: string): boolean {
    return new URLSearchParams(query).getAll('statusCode').at(-1) === cancelled;
  }

  /** The query of the return page once the frame shows it; the card page itself can't be read. */
  private readReturnPage(): string | undefined {
    try {
      const { href, search } = (this.el as HTMLIFrameElement).contentWindow!.location;
      return href.startsWith(returnPage) ? search : undefined;
    } catch {
      return undefined;
    }
  }
}
