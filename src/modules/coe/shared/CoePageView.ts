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

/** A section of a page: the class of its grid, and the highest number of cards in it. */
export type Section = [Grid: GridClass, count: number, options?: SectionOptions];

/**
 * The base class of the educational center's home page, categories and subcategories. "coe" stands for "center of
 * excellence". The pages have a featured article, sections with cards, and a text about the page.
 */
export abstract class CoePageView extends ReadingPageView {
  constructor(override coePageModel: CoePageModel) {
    super();
  }

  override preinitialize(): void {
    this.className = 'coePage';
  }

  /** Adds the breadcrumbs, and the sections between the featured article and the text about the page. */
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

  /** Adds a section. `head` is the HTML of its heading. Returns the element for the content of the section. */
  protected addSection(head?: string): JQuery {
    const section = $('<section class="coeSection wrap"></section>').appendTo(this.$('.coePage__sections'));
    if (head) section.append(`<div class="section-head">${head}</div>`);
    return $('<div></div>').appendTo(section);
  }

  protected addGrid(el: JQuery, Grid: GridClass, templateData: GridData): void {
    this.own(new Grid({ el, templateData })).render();
  }

  /** Adds a section for the cards of one category or subcategory. The first card provides the name for the heading. */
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
