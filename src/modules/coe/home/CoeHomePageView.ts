import { SwiperAdapter } from '@/lib/swiperAdapter';
import { CoePageView, type Section } from '../shared/CoePageView';
import {
  CoeGridInlineComponent,
  CoeGridMainLeftComponent,
  CoeGridMainTopComponent,
  CoeGridTwoColumnsComponent,
} from '../shared/components/CoeGridComponent';
import { QuestionListComponent } from '../shared/components/questionList/QuestionListComponent';
import { TrendingComponent } from '../shared/components/TrendingComponent';
import { CoePageModel } from '../shared/models/CoePageModel';
import answersHead from './answersHead.html?template';

/** The sections by category, in the order of the page. The order in the response doesn't matter. */
const sections: Record<string, Section> = {
  health: [CoeGridInlineComponent, 4, { showPetText: true }],
  'behavior & training': [CoeGridMainLeftComponent, 3],
  nutrition: [CoeGridInlineComponent, 3, { showPetText: true, showDescription: true }],
  care: [CoeGridMainTopComponent, 4, { showPetText: true }],
  'treatments & prevention': [CoeGridInlineComponent, 4],
  breeds: [CoeGridTwoColumnsComponent, 2],
  news: [CoeGridTwoColumnsComponent, 2],
};

/** The home page of the educational center. */
export class CoeHomePageView extends CoePageView {
  constructor() {
    super(new CoePageModel('pet-educational-center'));
  }

  protected addSections(): void {
    const { coePageModel: model } = this;
    this.own(new TrendingComponent({ el: this.addSection(), model })).render();
    SwiperAdapter.apply();
    const groups = model.groupByCategory();
    for (const [name, section] of Object.entries(sections)) {
      if (name === 'care') this.$('.coePage__sections').append('<div class="e-ad-middle wrap"></div>');
      this.addGroup(groups[name], section, true);
    }
    this.own(new QuestionListComponent({ el: this.addSection(answersHead()) })).render();
  }

  protected override writeHead(): void {
    super.writeHead(this.coePageModel.get('hero_title'));
  }
}
