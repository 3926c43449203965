import $ from 'jquery';
import _ from 'underscore';
import { type Collection, type Model, View } from '@/lib/framework';
import { enterPressed } from '@/lib/utilities';
import './SuggestedList.scss';

export interface Suggestion {
  id: number | string;
  name: string;
}

export interface SuggestedListOptions {
  /** True if the input is in the aside, and not in the page. */
  aside?: boolean;
  /** The element `.w-suggestion` that contains the input and its list. The default is the first one in the page. */
  container?: HTMLElement | JQuery;
  collection?: Collection;
  /** Items that people have selected before. Their names aren't suggested again. */
  existingCollection?: Collection | Model[];
  onSelect?(chosen: Suggestion): void;
}

const ESCAPE = 27;
const moves: Record<number, 'next' | 'prev'> = { 38: 'prev', 40: 'next' };

function blockOf({ aside, container }: SuggestedListOptions): HTMLElement {
  if (container && !aside) return $(container)[0]!;
  return (aside ? $('.page-aside') : activePage).find('.w-suggestion')[0]!;
}

/** Adds suggestions to a text input that is already in the page. People select one of several items, such as breeds. */
export class SuggestedList extends View {
  private options: SuggestedListOptions;
  private cancelClosing?: () => void;

  constructor(options: SuggestedListOptions = {}) {
    super({ el: blockOf(options) });
    this.options = options;
    const id = _.uniqueId('suggestions-');
    this.$list.attr({ id, role: 'listbox' });
    this.$input.attr({
      role: 'combobox',
      autocomplete: 'off',
      'aria-controls': id,
      'aria-expanded': 'false',
    });
    if (options.collection) this.setCollection(options.collection);
  }

  override preinitialize(): void {
    this.events = {
      'click .suggestedContent li': this.choose,
      // Keeps the focus in the input. Otherwise, the list would close during a long press on an item.
      'mousedown .suggestedContent': (event: JQuery.Event) => event.preventDefault(),
      'focus .suggestedInput': this.suggest,
      'blur .suggestedInput': this.hideList,
      'keydown .suggestedInput': this.keepDialog,
      'keyup .suggestedInput': this.handleKey,
      'keypress .suggestedInput': this.keepForm,
    };
  }

  private get $input(): JQuery {
    return this.$('.suggestedInput');
  }

  private get $list(): JQuery {
    return this.$('.suggestedContent');
  }

  setCollection(items: Collection): void {
    this.collection = items;
    this.loadList('', true);
  }

  /** Lists the items whose names contain the search text. */
  loadList(search: string, keepClosed = false): void {
    const sought = plain(search);
    const excluded = this.options.existingCollection ?? [];
    const taken = new Set(
      ('models' in excluded ? excluded.models : excluded).map((model) => model.get('name')),
    );
    const found = (this.collection?.models ?? []).filter((model) => {
      const name: string = model.get('name');
      return plain(name).toLowerCase().includes(sought.toLowerCase()) && !taken.has(name);
    });
    this.$list.empty().append(found.map((model) => itemOf(model, sought)));
    this.$input.removeAttr('aria-activedescendant');
    if (found.length && !keepClosed) this.showList();
    else this.hideList();
  }

  showList(): void {
    this.cancelClosing?.();
    this.toggle(true);
  }

  /** Closes the list after a short time, so that a click on an item still works. */
  hideList(): void {
    this.cancelClosing?.();
    this.cancelClosing = this.later(300, () => this.toggle(false));
  }

  suggest(): void {
    this.loadList(String(this.$input.val()));
  }

  handleKey(event: JQuery.TriggeredEvent): void {
    const move = moves[event.keyCode!];
    if (move) this.moveTo(move);
    else if (enterPressed(event)) this.$('li.active').first().trigger('click');
    else if (event.keyCode === ESCAPE) this.toggle(false);
    else this.suggest();
  }

  /** Keeps the dialog around the input open when Escape closes the list. */
  keepDialog(event: JQuery.TriggeredEvent): void {
    if (event.keyCode === ESCAPE && this.$list.is('.show:not(:empty)')) event.stopPropagation();
  }

  keepForm(event: JQuery.TriggeredEvent): void {
    if (enterPressed(event)) event.preventDefault();
  }

  choose({ currentTarget, originalEvent }: JQuery.TriggeredEvent): void {
    const id = currentTarget.getAttribute('data-id') ?? '';
    const name = currentTarget.getAttribute('data-value');
    if (!/\d/.test(id)) return;
    this.$('.suggestedContentValue').val(id);
    this.$input.val(name);
    // After a real click, the input loses the focus, which closes the keyboard of a phone. After Enter, it keeps the
    // focus.
    if (originalEvent) this.$input.trigger('blur');
    this.toggle(false);
    this.options.onSelect?.({ id: /^\d+$/.test(id) ? Number(id) : id, name });
  }

  private moveTo(move: 'next' | 'prev'): void {
    const current = this.$('li.active').first();
    const target = current.length ? current[move]() : this.$('.suggestedContent li').first();
    if (!target.length) return;
    current.removeClass('active').attr('aria-selected', 'false');
    target.addClass('active').attr('aria-selected', 'true');
    // The focus stays in the input, which handles the keys. This attribute tells screen readers which item is
    // highlighted.
    this.$input.attr('aria-activedescendant', target[0]!.id);
    target[0]!.scrollIntoView?.({ block: 'nearest' });
  }

  private toggle(isOpen: boolean): void {
    this.$list.toggleClass('show', isOpen);
    this.$input.attr('aria-expanded', String(isOpen));
  }
}

/** Removes the punctuation, so that both "st bernard" and "St. B" find "St. Bernard". */
const plain = (text: string): string => text.replace(/[^\w\s]/g, '');

function itemOf(model: Model, sought: string): HTMLElement {
  const name: string = model.get('name');
  const parts = sought ? name.split(new RegExp(`(${sought})`, 'i')) : [name];
  const link = document.createElement('a');
  link.append(...parts.map((part, index) => (index % 2 ? $('<mark>').text(part)[0]! : part)));
  return $('<li>')
    .attr({
      id: _.uniqueId('suggestion-'),
      role: 'option',
      'aria-label': name,
      'data-id': model.id ?? null,
      'data-value': name,
    })
    .append(link)[0]!;
}
