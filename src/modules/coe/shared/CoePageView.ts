import $ from 'jquery';
import { BreadcrumbsComponent, type Trail } from '@/modules/coe/shared/components/BreadcrumbsComponent';
import { ReadingPageView } from '@/modules/content/ReadingPageView';
import { SeoManager } from '@/util/SeoManager';
import page from './coePage.html?template';
import type { GridClass, GridData } from './components/CoeGridComponent';
import { HeaderComponent } from './components/HeaderComponent';
import { HeroCarouselComponent } from './components/HeroCarouselComponent';
import { WideTextComponent } from './components/WideTextComponent';
import type { CoeContentItem, CoePageModel } from './models/CoePageModel';
import './coePage.scss';

export interface SectionOptions extends Omit<GridData, 'data'> {
  showPetText?: boolean;
}

/** A section of a page: how it shows its cards, and how many of them. */
export type Section = [Grid: GridClass, count: number, options?: SectionOptions];

/** A page of the educational centre that its editors lay out: something at the top, cards to read, what it is about. */
export abstract class CoePageView extends ReadingPageView {
  constructor(override coePageModel: CoePageModel) {
    super();
  }

  override preinitialize(): void {
    this.className = 'coePage';
  }

  /** Adds what this kind of page has between its head and its end. */
  protected abstract addSections(): void;

  override async load(): Promise<void> {
    const { coePageModel: model } = this;
    const answer = model.fetch();
    if (!(await this.hasLoaded(answer))) return;
    this.$content.html(page());
    this.own(new HeroCarouselComponent({ el: this.$('.coePage__hero'), model })).render();
    this.own(new WideTextComponent({ el: this.$('.coePage__about > div'), model })).render();
    this.addSections();
    this.writeHead(model.get('title'));
    this.announce();
  }

  protected writeHead(title?: string): void {
    SeoManager.setTitle(title);
    SeoManager.setDescription(this.coePageModel.get('description'));
    SeoManager.indexPage(true, true);
  }

  protected addBreadcrumbs(templateData: Trail): void {
    this.own(new BreadcrumbsComponent({ el: this.$('.breadcrumbs'), templateData })).render();
  }

  /** The place for the content of a new section, below its heading. */
  protected addSection(head?: string): JQuery {
    const section = $('<section class="coeSection wrap"></section>').appendTo(this.$('.coePage__sections'));
    if (head) section.append(`<div class="section-head">${head}</div>`);
    return $('<div></div>').appendTo(section);
  }

  protected addGrid(el: JQuery, Grid: GridClass, templateData: GridData): void {
    this.own(new Grid({ el, templateData })).render();
  }

  /** Cards of one category or subcategory, headed by its name as the first of them writes it. */
  protected addGroup(
    cards: CoeContentItem[] | undefined,
    [Grid, count, options]: Section,
    showCategory = false,
  ): void {
    if (!cards) return;
    const { category = '', subcategory = '' } = cards[0]!;
    const body = this.addSection(' ');
    const el = body.prev();
    this.own(
      new HeaderComponent({ el, templateData: { category, subcategory, showCategory, ...options } }),
    ).render();
    this.addGrid(body, Grid, { data: cards.slice(0, count), ...options });
  }
}
