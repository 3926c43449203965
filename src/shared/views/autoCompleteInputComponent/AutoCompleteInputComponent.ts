import $ from 'jquery';
import type { Collection } from '@/lib/framework';
import { enterPressed } from '@/lib/utilities';
import { SuggestedList } from '@/views/SuggestedList';
import field from './autoCompleteInput.html?template';

interface Options {
  collection: Collection;
  /** The container whose content the field replaces. */
  renderElement: HTMLElement | JQuery;
  /** Gets the field's value at every change. */
  onFieldChange?(value: string): void;
}

/** A type-ahead field of its own, for forms that ask for one of a list's names; other text counts as no answer. */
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
      // People who return to the field see what else there is.
      'focus .suggestedInput': () => this.loadList(''),
      'change .suggestedInput': this.finishName,
    };
  }

  /** Writes a text into the field; without one, the same as `getValue`. */
  val(text?: string): string | null {
    if (!text) return this.getValue();
    this.$('.suggestedInput').val(text);
    this.callFieldChange();
    return null;
  }

  /** The text when it is a name of the list, else an empty one. */
  getValue(): string {
    const text = String(this.$('.suggestedInput').val());
    return this.collection.some((entry) => entry.get('name') === text) ? text : '';
  }

  /** Enter takes what is marked; after a few letters that is the first name with them. */
  private markFirst(): void {
    if (!this.$('.suggestedInput').val() || this.getValue() || this.$('li.active').length) return;
    this.suggest();
    this.$('li').first().addClass('active');
  }

  /** A name typed in full is as good as a tap on it, whatever its capitals. */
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
