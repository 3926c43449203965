import { type Attributes, Collection, type ItemView, Model, View } from '@/lib/framework';
import { Question } from '@/models/question';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { TextareaInputView } from '@/views/textareaInputView';
import type { EducationalCenterModel } from '../shared/models/EducationalCenterModel';
import type { Landing } from '../shared/utils/EducationalCenterManager';
import { NewBreedView } from '../shared/views/contentCards';
import type { ItemModel } from '../shared/views/PagedListView';
import { RecentsListView } from '../shared/views/RecentsListView';
import { RelatedExpertView } from '../shared/views/RelatedExpertView';
import { RelatedQuestionView } from '../shared/views/RelatedQuestionView';
import landing from './landing.html?template';
import { landings } from './landings';

/**
 * A landing page of the educational center, with featured, recommended and trending content, and a list of the newest
 * content.
 */
export class LandingView extends View<EducationalCenterModel> {
  constructor(
    private name: Landing,
    model: EducationalCenterModel,
  ) {
    super({ model });
  }

  override preinitialize(): void {
    this.className = 'centerLanding';
    this.events = { 'click .e-get-your-answer': this.getYourAnswer };
  }

  override render(): this {
    const { title, featured, animal, recents } = landings[this.name];
    const { attributes } = this.model;
    const { must_read, trends, recents_breeds, top_experts } = attributes;
    const isForum = this.name === 'questions';
    const first = attributes['featured'];
    this.$el.html(
      landing({
        title: title(),
        featured: first && featured(first),
        animal,
        isForum,
      }),
    );
    const { itemView, model } = recents;
    this.list('mustRead', animal ? must_read.articles : must_read, itemView, model);
    this.list('mustReadQuestions', animal && must_read.questions, RelatedQuestionView, Question);
    this.list('trends', trends, itemView, model);
    this.list('newBreeds', recents_breeds?.pagination.items, NewBreedView);
    this.list('experts', top_experts, RelatedExpertView);
    this.listRecents();
    if (isForum) this.own(new TextareaInputView({ element: this.$('.centerLanding__ask') }));
    return this;
  }

  /** Fills a section of the page. If there are no items for the section, removes it. */
  private list(part: string, items: Attributes[] = [], itemView: ItemView, model: ItemModel = Model): void {
    const section = this.$(`.centerLanding__${part}`);
    if (!items.length) section.remove();
    const collection = new Collection(items.map((item) => new model(item)));
    section.find('ul').append(this.renderItems(collection, itemView));
  }

  private listRecents(): void {
    const { recents } = landings[this.name];
    const { pagination } = this.model.get('recents_articles') ?? this.model.get('recents') ?? {};
    if (!pagination?.items?.length) return;
    const list = new RecentsListView({ ...recents, source: this.model, items: pagination.items, pagination });
    this.$el.append(this.own(list).render().el);
  }

  getYourAnswer(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    AnalyticsManager.trackEvent({ name: 'Get Your Answer', category: 'Raz i Zoz', value: 2 });
    const question = encodeURIComponent(String(this.$('.e-message-textarea').val()));
    const origin = 'utm_source=brindlo&utm_medium=widget&utm_campaign=ask-a-vet';
    app.navigate(`/question/new/?${origin}&question=${question}`);
  }
}
