import $ from 'jquery';
import type { Collection } from '@/lib/framework';
import { enterPressed } from '@/lib/utilities';
import { SuggestedList } from '@/views/SuggestedList';
import field from './autoCompleteInput.html?template';

interface Options {
  collection: Collection;
  /** The element that gets the field. Its previous content is removed. */
  renderElement: HTMLElement | JQuery;
  /** Receives the value after every change. */
  onFieldChange?(value: string): void;
}

/**
 * A text field that suggests names from a list while people type. Its value is a name from the list; any other text
 * counts as empty.
 */
export class AutoCompleteInputComponent extends SuggestedList {
  private onFieldChange?: Options['onFieldChange'];

  constructor({ collection, renderElement, onFieldChange }: Options) {
    const container = $(field());
    $(renderElement).empty().append(container);
    super({ container, collection });
    this.onFieldChange = onFieldChange;
  }

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as object),
      // People who return to the field see the whole list again, not only the names that match the text.
      'focus .suggestedInput': () => this.loadList(''),
      'change .suggestedInput': this.finishName,
    };
  }

  /** Sets the text of the field and returns null. Without a text, returns the value instead. */
  val(text?: string): string | null {
    if (!text) return this.getValue();
    this.$('.suggestedInput').val(text);
    this.callFieldChange();
    return null;
  }

  /** Returns the text if it is a name from the list, or else an empty string. */
  getValue(): string {
    const text = String(this.$('.suggestedInput').val());
    return this.collection.some((entry) => entry.get('name') === text) ? text : '';
  }

  /** Highlights the first suggestion if people have typed a part of a name. Enter then selects the highlighted name. */
  private markFirst(): void {
    if (!this.$('.suggestedInput').val() || this.getValue() || this.$('li.active').length) return;
    this.suggest();
    this.$('li').first().addClass('active');
  }

  /** Accepts a complete name that people have typed instead of selected, and corrects its capital letters. */
  private finishName(): void {
    const typed = String(this.$('.suggestedInput').val()).trim().toLowerCase();
    const named = this.collection.find((entry) => entry.get('name').toLowerCase() === typed);
    if (named) this.$('.suggestedInput').val(named.get('name'));
    this.callFieldChange();
  }

  callFieldChange(): void {
    this.onFieldChange?.(this.getValue());
  }

  override loadList(search: string, keepClosed?: boolean): void {
    super.loadList(search, keepClosed);
    const list = this.$('.suggestedContent');
    if (list.children().length) return;
    list.append('<li role="option" aria-disabled="true">No Results</li>');
    if (!keepClosed) this.showList();
  }

  override handleKey(event: JQuery.TriggeredEvent): void {
    if (enterPressed(event)) this.markFirst();
    super.handleKey(event);
    if (enterPressed(event)) this.hideList();
    this.callFieldChange();
  }

  override choose(event: JQuery.TriggeredEvent): void {
    super.choose(event);
    this.callFieldChange();
  }
}
