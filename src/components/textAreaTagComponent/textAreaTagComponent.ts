import { type Attributes, type Collection, type Model, ViewWith } from '@/lib/framework';
import { enterPressed } from '@/lib/utilities';
import { SuggestedList, type Suggestion } from '@/views/SuggestedList';
import tag from './tagComponentTemplate.html?template';
import input from './textAreaTagComponentTemplate.html?template';
import './textAreaTagComponent.scss';

interface Tag {
  id: Suggestion['id'] | null;
  name: string;
}

interface Options {
  el: HTMLElement | JQuery;
  /** The tags that are already there. With `saveNewTags`, new tags are sent to the `url` of this collection. */
  collection: Collection;
  /** The words that are suggested while a person types. The component fetches them. */
  suggestions?: Collection;
  inputPlaceholder: string;
  /** True to save each typed tag at once. `getValues()` then leaves out tags that could not be saved. */
  saveNewTags?: boolean;
}

/** A field for several words, such as a pet's allergies. People choose suggestions or type their own words. */
export class TextAreaTagComponentView extends ViewWith<Options> {
  declare collection: Collection;
  private suggestionListView?: SuggestedList;
  private saves = new Set<Promise<void>>();

  constructor(options: Options) {
    super(options);
    this.render();
    const { suggestions } = options;
    if (!suggestions) return;
    this.listenTo(suggestions, 'sync', this.renderCollection);
    suggestions.fetch();
  }

  override preinitialize(): void {
    this.template = input;
    this.events = {
      'keyup .suggestedInput': this.typeTag,
      'click .e-add-tag': this.typeTag,
      'click .removeTag': this.removeTag,
    };
  }

  override render(): this {
    super.render({ inputPlaceholder: this.options.inputPlaceholder });
    this.renderTags();
    this.suggestionListView = this.own(
      new SuggestedList({
        container: this.$('.w-suggestion'),
        existingCollection: this.collection,
        onSelect: (chosen) => this.addTag(chosen),
      }),
    );
    return this;
  }

  renderCollection(): void {
    this.suggestionListView?.setCollection(this.options.suggestions!);
  }

  typeTag(event: JQuery.TriggeredEvent): void {
    const name = String(this.$('.suggestedInput').val()).trim();
    if (name && (event.type === 'click' || enterPressed(event))) this.addTag({ id: null, name });
  }

  addTag({ id, name }: Tag): void {
    const isKnown = this.collection.some((known) => lower(known) === name.toLowerCase());
    if (!isKnown) {
      const added = this.collection.add({ id, name });
      if (this.options.saveNewTags && id === null) this.saves.add(this.save(added));
    }
    this.$('.suggestedInput').val('');
    this.suggestionListView?.loadList('', true);
    this.renderTags();
  }

  removeTag({ currentTarget }: JQuery.TriggeredEvent): void {
    const index = currentTarget.closest('[data-index]').dataset.index;
    this.collection.remove(this.collection.at(index));
    this.renderTags();
  }

  renderTags(): void {
    const tags = this.collection.map((model, index) =>
      model.get('name') ? tag({ ...model.attributes, index }) : '',
    );
    const markup = tags.join('');
    this.$('.tagBox__tags').html(markup).toggleClass('hide', !markup);
  }

  /** Returns the tags as plain records, or null when there are none. */
  getValues(): Attributes[] | null {
    const tags = this.collection.toJSON().filter(({ id }: Attributes) => !this.options.saveNewTags || id);
    return tags.length ? tags : null;
  }

  /**
   * Waits until new tags are saved, and returns all tags.
   * First adds the text that is still in the input, because people may save a form without adding it as a tag.
   */
  async settle(): Promise<Attributes[] | null> {
    const name = String(this.$('.suggestedInput').val()).trim();
    if (name) this.addTag({ id: null, name });
    await Promise.all(this.saves);
    return this.getValues();
  }

  private async save(added: Model): Promise<void> {
    // A tag that can't be saved stays on the page, but `getValues()` leaves it out.
    await Promise.resolve(added.save({ dirty: true })).then(
      () => this.renderTags(),
      () => {},
    );
  }
}

const lower = (model: Model): string => String(model.get('name')).toLowerCase();
