import type { CoeContentItem } from '../models/CoePageModel';
import { CoeComponent } from './CoeComponent';
import grid from './grid.html?template';
import './grid.scss';

export interface GridData {
  data: CoeContentItem[];
  showDescription?: boolean;
  isAnswersPage?: boolean;
  /** True for small cards, with the picture beside the text. */
  isCompact?: boolean;
}

/** How a grid shows its cards. `index` is the position of a card: in some layouts, the first card is different. */
interface Layout {
  name: 'inline' | 'texts' | 'compact' | 'mainLeft' | 'mainTop' | 'twoColumns';
  label(card: CoeContentItem): string | undefined;
  isShort?: boolean;
  hasExcerpt(index: number): boolean;
  /** Returns whether a card without a picture gets a placeholder. By default, all cards do. */
  hasPlaceholder?(index: number): boolean;
}

const always = () => true;
const subcategoryOf = ({ subcategory }: CoeContentItem) => subcategory;

/**
 * The base class of grids with cards. Each subclass has another layout. If there are no cards, the element stays empty.
 */
abstract class CoeGridComponent extends CoeComponent<GridData> {
  protected abstract get layout(): Layout;

  override render(): this {
    const { data } = this.templateData!;
    const { name, label, isShort, hasExcerpt, hasPlaceholder = always } = this.layout;
    const cards = data.map((card, index) => ({
      ...card,
      label: label(card),
      excerpt: hasExcerpt(index) ? card.excerpt : '',
      image: card.image || (hasPlaceholder(index) ? `${assets_url}images/article-wo-photo.jpg` : ''),
    }));
    this.$el.html(cards.length ? grid({ name, cards, isShort }) : '');
    return this;
  }
}

export type GridClass = new (options: { el: JQuery; templateData: GridData }) => CoeGridComponent;

export class CoeGridInlineComponent extends CoeGridComponent {
  protected get layout(): Layout {
    const { showDescription, isAnswersPage, isCompact } = this.templateData!;
    const name = showDescription ? 'texts' : 'inline';
    return {
      name: isCompact ? 'compact' : name,
      label: isAnswersPage ? subcategoryOf : ({ content_type }) => content_type,
      isShort: true,
      hasExcerpt: () => !!showDescription,
    };
  }
}

/** One large card beside a column of small ones. */
export class CoeGridMainLeftComponent extends CoeGridComponent {
  protected layout = { name: 'mainLeft', label: subcategoryOf, hasExcerpt: always } as const;
}

/** One large card above a row of small ones. */
export class CoeGridMainTopComponent extends CoeGridComponent {
  protected layout = {
    name: 'mainTop',
    label: subcategoryOf,
    hasExcerpt: (index: number) => index === 0,
    hasPlaceholder: (index: number) => index === 0,
  } as const;
}

export class CoeGridTwoColumnsComponent extends CoeGridComponent {
  protected layout = { name: 'twoColumns', label: subcategoryOf, hasExcerpt: () => false } as const;
}
