import { config } from '@/config';
import { noteDialog } from '@/lib/dialogs';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { AskAVetComponent } from '@/shared/views/askAVetComponent/AskAVetComponent';
import { FeedbackComponent } from '@/shared/views/feedbackComponent/FeedbackComponent';
import type { FilterData } from '@/shared/views/filterAsideComponent/FilterAsideComponent';
import { ShareContentComponent } from '@/shared/views/shareContentComponent/ShareContentComponent';
import { EventsManager } from '@/util/EventsManager';
import { PageManager } from '@/util/PageManager';
import { QuestionnaireModel } from '../shared/models/QuestionnaireModel';
import toolHeader from '../shared/toolHeader.html?template';
import { KibblewiseProductsCollection } from './collections/KibblewiseProductsCollection';
import { CompareResultsView } from './components/compareResultsComponent/CompareResultsView';
import { PetInfoComponent } from './components/petInfoComponent/PetInfoComponent';
import { ResultsProductListComponent } from './components/resultsProductListComponent/ResultsProductListComponent';
import { KibblewiseHelpfulModel } from './models/KibblewiseHelpfulModel';
import template from './results.html?template';
import { FilterManager, type FoodFilter } from './utils/FilterManager';
import '../shared/foodTool.scss';
import './results.scss';

const isWide = (): boolean => document.body.classList.contains('desktopDevice');

/** The results of the food tool: how much the pet should eat and weigh, and the foods that suit it best. */
export class KibblewiseResultsView extends PageView {
  private readonly products = new KibblewiseProductsCollection();
  private list!: ResultsProductListComponent;
  private compareResults?: CompareResultsView;
  private filter!: FoodFilter;
  private defaultFilter!: FoodFilter;
  /** True when no food meets all of the owner's wishes. The list then shows foods for the pet's type and age. */
  private isFallback = false;
  private wasWide?: boolean;
  private filterPanel = { hide: () => this.toggleFilters() };

  override preinitialize(): void {
    this.className = 'foodResults';
    this.events = { 'click .e-filter-results': this.toggleFilters };
  }

  override load(): void {
    this.fill(template({ toolHeader, pet_name: QuestionnaireModel.petName }));
    const el = this.$('.foodResults__foods');
    this.list = this.own(new ResultsProductListComponent({ el, productList: this.products }));
    this.listenTo(this.products, 'sync', this.showAnswer);
    this.listenTo(PageManager, 'onResize:adjustMenu', this.moveFilters);
    this.own(new PetInfoComponent({ el: this.$('.foodResults__pet'), onReady: () => this.findFoods() }));
    this.addWidgets();
  }

  private addWidgets(): void {
    const text = (key: string) => t(`kibblewise.results.${key}`);
    const texts = {
      askAVetTitle: text('askAVet.title'),
      askAVetSubtitle: text('askAVet.subtitle'),
      askAVetPlaceholder: text('askAVet.inputPlaceholder'),
      askAVetConfirmButton: text('askAVet.confirmButton'),
      wasHelpfulSocialNetwork: text('shareContentTitle'),
    };
    const name = text('kibblewiseShareName');
    const url = `${config.constants.APP_URL}/kibblewise/`;
    this.own(new AskAVetComponent({ el: this.$('.foodResults__vet'), texts }));
    this.own(
      new FeedbackComponent({
        el: this.$('.foodResults__feedback'),
        model: new KibblewiseHelpfulModel(),
        isMarked: KibblewiseHelpfulModel.isMarked,
        shareName: name,
        shareUrl: url,
      }),
    );
    this.own(new ShareContentComponent({ el: this.$('.foodResults__share'), name, url, picture: '', texts }));
  }

  /** Loads the foods and shows the filters. `PetInfoComponent` calls this when the pet's needs are known. */
  private findFoods(): void {
    this.filter = FilterManager.getCurrentFilter(new QuestionnaireModel().getLocalQuestionnaireAnswers());
    this.defaultFilter = FilterManager.getDefaultFilter(this.filter.pet_type, this.filter.lifestage);
    this.ask(this.filter);
    this.compareResults = this.own(new CompareResultsView(this.filter.pet_type)).render();
    this.onEnter();
  }

  private ask(filter: FoodFilter, isFallback = false): void {
    this.isFallback = isFallback;
    this.products.getProducts({ filter });
  }

  private showAnswer(): void {
    if (!this.products.length && !this.isFallback) {
      this.ask(this.defaultFilter, true);
      return;
    }
    this.$el.toggleClass('foodResults--fallback', this.isFallback);
    this.list.render();
  }

  /** Shows the comparison bar and the filters, which stand outside this page's element. `onExit` removes the bar. */
  override onEnter(): void {
    this.compareResults?.show();
    if (this.compareResults) this.fillAside();
  }

  override onExit(): void {
    this.compareResults?.empty();
  }

  private async fillAside(): Promise<void> {
    const brands = await this.when(this.products.getBrands(this.filter.pet_type));
    this.wasWide = isWide();
    const filters: FilterData = {
      filterSectionList: FilterManager.getSections(this.filter, brands),
      onFilter: (pick) => this.change(FilterManager.getAsideFilter(this.filter, pick)),
      onResetFilter: (section) =>
        this.change(FilterManager.getAsideResetFilter(this.defaultFilter, this.filter, section)),
    };
    EventsManager.trigger('fillFilterItems', filters);
    this.labelFilters();
  }

  private change(filter: FoodFilter): void {
    PageManager.scrollTo();
    this.filter = filter;
    this.labelFilters();
    this.ask(filter);
  }

  private labelFilters(): void {
    const isOpen = this.$('.filters__mobilePlaceholder').hasClass('active');
    const count = FilterManager.countWishes(this.filter);
    const label = t(`kibblewise.results.${isOpen ? 'showResults' : 'filterResults'}`);
    this.$('.e-filter-results span').text(count ? `${label} (${count})` : label);
  }

  /**
   * Moves the filters when the window becomes wide or narrow. In wide windows they are beside the page, else inside it.
   */
  private moveFilters(): void {
    if (this.isCurrent && this.compareResults && this.wasWide !== isWide()) this.fillAside();
  }

  private toggleFilters(): void {
    const isOpen = this.$('.filters__mobilePlaceholder').toggleClass('active').hasClass('active');
    noteDialog(this.filterPanel, isOpen);
    this.$('.e-filter-results').attr('aria-expanded', String(isOpen));
    this.labelFilters();
  }
}
