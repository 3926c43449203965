import $ from 'jquery';
import _ from 'underscore';
import { Breeds } from '@/collections/breeds';
import { Collection, View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { ADAManager } from '@/util/ADAManager';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { UserManager } from '@/util/UserManager';
import partFailure from '@/views/partFailure.html?template';
import petIcon from '@/views/petIcon.html?template';
import { SuggestedList } from '@/views/SuggestedList';
import { EducationalCenterManager } from '../utils/EducationalCenterManager';
import { choiceFields, type FilterRecord, fromStart, keepFilters, readFilters } from '../utils/filterRecord';
import { clear, countOf, isApplicable, isChosen, toggle, typesOfBreeds } from './filters/choices';
import panel from './filters/filters.html?template';
import { fetchLists } from './filters/lists';
import { hiddenSections, type Option, optionsOf, type Section, sectionsOf } from './filters/sections';
import './filters/filters.scss';

/** A selected filter. The page shows it above the results, with a button that removes it. */
export interface FilterTag {
  text: string;
  /** Returns the filters without this one. */
  remove(filters: FilterRecord): FilterRecord;
}

const pause = 800;

/**
 * The filter panel of the educational center. All pages share one panel. In wide windows it is in the aside, and every
 * selection changes the results at once. In narrow windows it is in a sheet over the page, and the results change when
 * people press "Apply".
 */
export class EducationalCenterFiltersView extends View {
  /** The stored filters, plus the selections that aren't stored yet. */
  private choices: FilterRecord = {};
  private sections: Section[] = [];
  options: Option[] = [];
  private breeds = new Collection();
  private picker?: SuggestedList;
  private isWide = false;
  private fetchSoon = _.debounce(() => {
    if (globalThis.educationalCenterView?.isCurrent) globalThis.educationalCenterView.load();
  }, pause);

  override preinitialize(): void {
    this.className = 'centerFilters';
    this.events = {
      'click .e-toggle-section': this.toggleSection,
      'click .e-clear-section': this.clearSection,
      'click .e-option': this.toggleOption,
      'click .e-only-mine': this.toggleOnlyMyQuestions,
      'change .suggestedInput': this.clearBreed,
      'click .notice .btn': this.render,
    };
  }

  override render(): this {
    this.isWide = DeviceDetectionManager.getScreenDeviceType() === 'desktopDevice';
    const place = this.isWide ? $('#page-container > .page-aside') : activePage.find('.filterMenu__panel');
    place.append(this.el);
    // This element lost its event handlers when the aside was emptied, so they are added again.
    this.delegateEvents();
    this.fill();
    return this;
  }

  private async fill(): Promise<void> {
    try {
      this.sections = sectionsOf(await fetchLists(), UserManager.isExpert());
    } catch {
      this.$el.html(partFailure({ text: t('educationalCenterFilters.failure') }));
      return;
    }
    this.options = this.sections.flatMap(optionsOf);
    const kind = UserManager.getKind();
    const askPage = AskAVetNavigationHelper.getEntryPage();
    this.$el.html(panel({ sections: this.sections, isWide: this.isWide, kind, askPage, petIcon }));
    this.picker = new SuggestedList({
      container: this.$('.w-suggestion'),
      onSelect: ({ id }) => this.chooseBreed(id),
    });
    this.restoreFilters();
  }

  /** Shows the stored filters, and drops selections that aren't stored. */
  restoreFilters(): void {
    this.choices = readFilters();
    this.showChoices();
  }

  /**
   * Stores the selected filters, and loads the results after a short pause. With `normalFetch`, it loads them at once
   * and returns whether that succeeded.
   */
  async applyFilters({ normalFetch = false } = {}): Promise<boolean> {
    const lists = Object.fromEntries(choiceFields.map((field) => [field, this.choices[field] ?? []]));
    const { owner, breed = '' } = this.choices;
    keepFilters(fromStart({ ...readFilters(), ...lists, breeds: [], owner: !!owner, breed }));
    this.report();
    if (normalFetch) return globalThis.educationalCenterView!.load();
    this.fetchSoon();
    return true;
  }

  /** The stored filters as tags, in the order of the panel. */
  get tags(): FilterTag[] {
    const filters = readFilters();
    const breed = filters.breed && this.breeds.get(filters.breed)?.get('name');
    return [
      ...this.options
        .filter((option) => isChosen(filters, option))
        .map((option) => ({
          text: option.tag.replaceAll('_', ' '),
          remove: (all: FilterRecord) => toggle(all, option),
        })),
      ...(breed ? [{ text: breed, remove: (all: FilterRecord) => ({ ...all, breed: '' }) }] : []),
      ...(filters.owner
        ? [{ text: 'Only my questions', remove: (all: FilterRecord) => ({ ...all, owner: false }) }]
        : []),
    ];
  }

  toggleSection({ currentTarget }: JQuery.TriggeredEvent): void {
    ADAManager.toogleAriaExpand(currentTarget);
    $(currentTarget).closest('.centerFilters__section').toggleClass('active');
  }

  toggleOption({ currentTarget }: JQuery.TriggeredEvent): void {
    this.change(toggle(this.choices, this.options[currentTarget.dataset.index]!));
  }

  toggleOnlyMyQuestions(): void {
    this.change({ ...this.choices, owner: !this.choices.owner });
  }

  clearSection({ currentTarget }: JQuery.TriggeredEvent): void {
    this.change(clear(this.choices, this.sections[currentTarget.dataset.index]!));
  }

  clearBreed({ currentTarget }: JQuery.TriggeredEvent): void {
    if (!currentTarget.value && this.choices.breed) this.chooseBreed('');
  }

  private chooseBreed(id: number | string): void {
    this.change({ ...this.choices, breed: String(id) });
  }

  private change(choices: FilterRecord): void {
    this.choices = choices;
    this.showChoices();
    if (!this.isWide) return;
    EducationalCenterManager.changePageIfIsContentCenter();
    this.applyFilters();
  }

  private showChoices(): void {
    const { choices } = this;
    const hidden = hiddenSections();
    for (const [index, section] of this.sections.entries()) {
      const count = countOf(choices, section);
      const block = this.$('.centerFilters__section').eq(index).prop('hidden', hidden.includes(section.name));
      block.find('fieldset').prop('disabled', !isApplicable(choices, section.name));
      block.find('.centerFilters__count').text(count ? `(${count})` : '');
      block.find('.e-clear-section').prop('hidden', !count);
    }
    for (const button of this.$('.e-option')) {
      const option = this.options[Number(button.dataset['index'])]!;
      button.setAttribute('aria-pressed', String(isChosen(choices, option)));
    }
    this.$('.e-only-mine')
      .attr('aria-pressed', String(!!choices.owner))
      .prop('disabled', !isApplicable(choices, 'experts'));
    this.$('[data-tag="Juvenile"] span').first().text(wordForYoung(choices));
    this.offerBreeds();
  }

  /** Loads the breeds of the selected pet types, so that people can choose one in the breed field. */
  private async offerBreeds(): Promise<void> {
    const types = typesOfBreeds(this.choices);
    const lists = types.map((petTypeId) => Object.assign(new Breeds(), { petTypeId }));
    try {
      await Promise.all(lists.map((list) => list.fetch()));
    } catch {
      return;
    }
    // People may have selected other pet types in the meantime.
    if (String(types) !== String(typesOfBreeds(this.choices))) return;
    this.breeds = new Collection(lists.flatMap(({ models }) => models));
    this.picker?.setCollection(this.breeds);
    const { breed = '' } = this.choices;
    this.$('.suggestedContentValue').val(breed);
    this.$('.suggestedInput')
      .val(this.breeds.get(breed)?.get('name') ?? '')
      .prop('disabled', !this.breeds.length);
    globalThis.educationalCenterView?.renderFilterTags();
  }

  private report(): void {
    for (const section of this.sections) {
      const chosen = optionsOf(section).filter((option) => section.event && isChosen(this.choices, option));
      for (const { tag } of chosen) {
        AnalyticsManager.trackEvent({ name: section.event, category: 'Filter', label: tag, value: 1 });
      }
    }
  }
}

/** Returns the word for young animals of the selected pet type, such as "Puppy". */
function wordForYoung({ petTypes = [] }: FilterRecord): string {
  const type = petTypes.length === 1 ? petTypes[0]!.value : undefined;
  if (type === 2) return t('educationalCenterFilters.characteristics.puppy');
  if (type === 1) return t('educationalCenterFilters.characteristics.kitten');
  return t('educationalCenterFilters.characteristics.juvenile');
}
