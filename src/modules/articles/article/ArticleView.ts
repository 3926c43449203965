import $ from 'jquery';
import { linkAmpPage } from '@/lib/ampLink';
import { segment } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { goToPart } from '@/lib/scrolling';
import { BreadcrumbsComponent } from '@/modules/coe/shared/components/BreadcrumbsComponent';
import { ContentDetailView } from '@/modules/content/ContentDetailView';
import type { ArticleModel } from '@/shared/models/ArticleModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ArticleManager } from '@/util/ArticleManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { PageManager } from '@/util/PageManager';
import { SeoManager } from '@/util/SeoManager';
import { SponsorManager } from '@/util/sponsorManager';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import { ArticleFeedback } from './ArticleFeedback';
import page from './article.html?template';
import articleContents from './articleContents.html?template';
import articleSlide from './articleSlide.html?template';
import { ProductCarousel } from './productCarousel/ProductCarousel';
import './article.scss';

/** An article gets a table of contents if it has at least this many headings. */
const minHeadings = 3;

interface Options {
  model: ArticleModel;
  /** True to show the whole article on one page, and false to show one slide after another. */
  fullView: boolean;
  /** Set if the reader comes from a quiz: 1 after a correct answer, another value after a wrong one. */
  quiz?: string | number;
}

/** The page of an article. It shows the article as a whole or slide by slide. */
export class ArticleView extends ContentDetailView<ArticleModel> {
  private options: Options;

  constructor(options: Options) {
    super({ model: options.model });
    this.options = options;
  }

  override preinitialize(): void {
    super.preinitialize();
    this.className = 'articleDetail';
    this.events = {
      ...this.events,
      'click .e-previous': this.previous,
      'click .e-next': this.next,
      'click .e-start': this.start,
      'click .articleContents button': this.goToHeading,
      'click .e-get-your-answer': this.askWithoutText,
    };
  }

  override initialize(): void {
    super.initialize();
    this.own(new ArticleFeedback({ el: this.el, model: this.model }));
  }

  protected override get record(): Attributes {
    return this.model.attributes;
  }

  private get fullView(): boolean {
    return this.options.fullView || !this.record['slides']?.length;
  }

  override render(): this {
    const { model, record, fullView } = this;
    const { id, title, slug, category } = record;
    const lastSlide = ArticleManager.lastSlide(record);
    model.set({ currentslide: Math.min(Math.max(record['currentslide'], 0), lastSlide) });
    this.describe();
    const data = {
      ...model.for_template(),
      fullView,
      quiz: this.options.quiz,
      // `this.getSlide` isn't used, because it shows a placeholder if the article has no picture.
      slide: ArticleManager.getSlide(
        record,
        fullView ? 0 : record['currentslide'],
        record['image_path']?.thumbnails?.normal,
      ),
      getSlide: this.getSlide,
      sponsor: SponsorManager.getArticleSponsor(id),
      faqScript: this.faqScript(),
    };
    this.show(page(data), 'widget', {
      name: title,
      type: 'article',
      slug,
      picture: model.image(),
      path: `/article/${segment(slug)}/`,
      subject: t('share.mail.title', { title }),
    });
    this.own(new PhotoViewerView({ scope: this.$('.articleDetail__text') }));
    if (category?.name) {
      const templateData = {
        categorySlug: category.parent?.name,
        subcategorySlug: category.name,
        showSubcategoryLink: true,
      };
      this.own(new BreadcrumbsComponent({ el: this.$('.breadcrumbs'), templateData })).render();
    }
    if (fullView) this.finishFullView();
    this.linkAmp();
    return this;
  }

  private getSlide = (index: number) => ArticleManager.getSlide(this.record, index, this.model.image());

  /**
   * Adds the table of contents and the products. Call it after the breadcrumbs are drawn, because they determine the
   * products.
   */
  private finishFullView(): void {
    const headings = this.headings.map((heading) => heading.textContent);
    // On phones, the table of contents is closed at first, so that people see the text without scrolling.
    const isOpen = DeviceDetectionManager.getScreenDeviceType() !== 'phoneDevice';
    if (headings.length >= minHeadings)
      this.$('.articleDetail__text').before(articleContents({ headings, isOpen }));
    this.own(new ProductCarousel({ el: this.$('.productCarousel'), page: this.$el })).render();
  }

  private get headings(): HTMLElement[] {
    return this.$('.articleDetail__text h2').get();
  }

  /** Sets the title, the description and the picture for search engines and link previews. */
  private describe(): void {
    const { title, slug, description, meta_title, meta_description, robots } = this.record;
    const picture = this.model.image();
    SeoManager.setTitle(meta_title || title);
    SeoManager.setDescription(meta_description || description);
    SeoManager.setImage(picture);
    SeoManager.setImageMeta(this.model.getImageMeta(picture));
    if ([0, 1, 2, 3].includes(robots)) SeoManager.indexPage(robots < 2, robots % 2 === 0);
    SeoManager.setCanonicalUrl(`${location.origin}/article/${segment(slug)}/`);
  }

  previous(): void {
    this.moveTo(this.record['currentslide'] - 1);
  }

  next(): void {
    this.moveTo(this.record['currentslide'] + 1);
  }

  start(): void {
    this.model.set({ currentslide: 0 });
    this.next();
  }

  /**
   * Shows another slide. The address gets its number, so that people find the same slide when they reload the page. The
   * Back button still leaves the article, because no new history entry is added.
   */
  private moveTo(currentslide: number): void {
    this.model.set({ currentslide });
    const address = `/article/${segment(this.record['slug'])}/${currentslide}`;
    app.navigate(address, { trigger: false, replace: true });
    this.renderSlide();
  }

  renderSlide(): void {
    const { slug, currentslide } = this.record;
    PageManager.scrollTopArticles();
    const slide = this.getSlide(currentslide);
    AnalyticsManager.changePage(`/article/${slug}/${currentslide}`);
    this.$('.articleDetail__text')
      .html(articleSlide({ ...this.record, slide, hasControls: true }))
      .trigger('focus');
  }

  goToHeading({ currentTarget }: JQuery.TriggeredEvent): void {
    goToPart(this.headings[$(currentTarget).closest('li').index()]!, 10);
  }

  /** Opens the page for new questions if the box for asking a vet is empty. Otherwise, `AskAVetWidgetView` opens it. */
  askWithoutText(): void {
    if (this.$('.askNewQuestionWidget .e-message-textarea').val()) return;
    app.navigate('/question/new/?utm_source=brindlo&utm_medium=widget&utm_campaign=ask-a-vet&question=');
  }

  private linkAmp(): void {
    linkAmpPage(`/amp/article/${segment(this.record['slug'])}`);
  }

  override onEnter(): void {
    super.onEnter();
    if (this.isRendered) this.linkAmp();
  }

  override onExit(): void {
    super.onExit();
    linkAmpPage();
  }
}
