import { type Collection, type ItemView, View } from '@/lib/framework';
import strip from './tileStrip.html?template';
import './tileStrip.scss';

export interface StripOptions {
  title: string;
  collection: Collection;
  itemView: ItemView;
  /** True if the tiles are pet types, see `CategoryItemComponent`. */
  isPetCategory?: boolean;
}

/** A row of tiles with a heading. Customers swipe or use the arrows to see tiles that don't fit into the window. */
export class TileStrip extends View {
  private sizes?: ResizeObserver;

  constructor(protected readonly options: StripOptions) {
    super({ collection: options.collection });
  }

  override preinitialize(): void {
    this.tagName = 'section';
    this.className = 'tileStrip';
    this.events = {
      'click .e-strip-left': () => this.move(-1),
      'click .e-strip-right': () => this.move(1),
    };
  }

  override render(): this {
    this.$el.html(strip({ title: this.options.title }));
    this.$('ul').append(this.renderTiles());
    this.watchSize();
    return this;
  }

  protected renderTiles(): HTMLElement[] {
    const { collection, itemView, isPetCategory } = this.options;
    return this.renderItems(collection, itemView, { isPetCategory });
  }

  /** Scrolls the row by the width of one tile. */
  move(direction: 1 | -1): void {
    const list = this.$('ul');
    const tile = list.children().first();
    const gap = Number.parseFloat(list.css('column-gap')) || 0;
    const scrollLeft = (list.scrollLeft() ?? 0) + direction * ((tile.outerWidth() ?? 0) + gap);
    list.stop(true, true).animate({ scrollLeft }, 250);
  }

  /** Shows the arrows only when some tiles don't fit. */
  private watchSize(): void {
    const list = this.$('ul')[0]!;
    this.sizes?.disconnect();
    const sizes = new ResizeObserver(() =>
      this.$('.tileStrip__arrows').toggleClass('is-needed', list.scrollWidth > list.clientWidth),
    );
    sizes.observe(list);
    this.sizes = sizes;
    this.onRemove(() => sizes.disconnect());
  }
}
