import type { FilterSection } from '@/shared/views/filterAsideComponent/FilterAsideComponent';
import { PhraseManager } from '@/util/PhraseManager';
import { QuestionCollection, type QuestionSection } from '../../shared/collections/QuestionCollection';
import type { FoodAnswers, PetKind } from '../../shared/models/QuestionnaireModel';

/** The filters of a food search, in the order in which the request sends them. */
export interface FoodFilter {
  pet_type: PetKind;
  lifestage: 'puppy_kitten' | 'adult' | 'senior';
  form: string;
  proteins: string[];
  dietary_preferences: string[];
  special_needs: string;
  breed?: number;
  ordering?: string;
  /** The name of a brand. */
  search?: string;
}

const ASIDE_SORT_OPTIONS = [
  { label: 'Score', value: '-score' },
  { label: 'Price low to high', value: 'guest_price' },
  { label: 'Price high to low', value: '-guest_price' },
];
/** The ids of the questions about the owner's wishes. The results page shows these questions again as filters. */
const wishQuestions = [15, 16];
const SINGLE_OPTION_SECTIONS = ['form', 'special_needs'];

const list = (text?: string): string[] => (text ? text.split(',') : []);

/** Makes the filter of a food search from the owner's answers, and changes it when they select other filters. */
export const FilterManager = {
  getCurrentFilter(answers: FoodAnswers): FoodFilter {
    return {
      pet_type: answers.pet_type_id === 1 ? 'cat' : 'dog',
      lifestage: FilterManager.getLifeStage(answers.pet_birth_month, answers.pet_birth_year),
      form: answers.food_form ?? '',
      proteins: list(answers.food_main_proteins),
      dietary_preferences: list(answers.pet_dietary_preferences),
      special_needs: answers.pet_special_needs ?? '',
      breed: answers.pet_breed_pgr_id,
    };
  },

  getDefaultFilter(pet_type: PetKind, lifestage: FoodFilter['lifestage']): FoodFilter {
    return { pet_type, lifestage, form: '', proteins: [], dietary_preferences: [], special_needs: '' };
  },

  getLifeStage(month?: string, year?: string): FoodFilter['lifestage'] {
    const now = new Date();
    const age = 12 * (now.getFullYear() - Number(year)) + now.getMonth() - (Number(month) + 1);
    if (age < 12) return 'puppy_kitten';
    return age < 84 ? 'adult' : 'senior';
  },

  /**
   * Returns the filter after a pick on the results page. In a section that allows several values, picking a chosen value
   * again removes it.
   */
  getAsideFilter(filter: FoodFilter, { section, value }: { section: string; value: string }): FoodFilter {
    if (section === 'ordering') return { ...filter, ordering: value === '-score' ? '-score,rank' : value };
    if (section === 'brand') return { ...filter, search: value };
    const wishes = filter[section as keyof FoodFilter];
    if (!Array.isArray(wishes)) return { ...filter, [section]: value };
    const others = wishes.filter((wish) => wish !== value);
    return { ...filter, [section]: others.length < wishes.length ? others : [...wishes, value] };
  },

  /** Returns the filter after the owner has reset one section, or "all". */
  getAsideResetFilter(defaultFilter: FoodFilter, filter: FoodFilter, section: string): FoodFilter {
    if (section === 'all') return defaultFilter;
    const field = (section === 'brand' ? 'search' : section) as keyof FoodFilter;
    return { ...filter, [field]: defaultFilter[field] };
  },

  /** Returns the number of filters that the owner has chosen. The pet's type, age and breed don't count. */
  countWishes: ({ form, special_needs, proteins, dietary_preferences, search }: FoodFilter): number =>
    [form, special_needs, search, ...proteins, ...dietary_preferences].filter(Boolean).length,

  /** Returns the sections of the filter panel, with the values of `filter` selected. */
  getSections(filter: FoodFilter, brands: string[] = []): FilterSection[] {
    const ordering = filter.ordering?.split(',')[0] ?? '-score';
    const questions = new QuestionCollection();
    return [
      {
        title: 'Sort by',
        id: 'ordering',
        multiple: false,
        isOrder: true,
        items: ASIDE_SORT_OPTIONS.map((item) => ({ ...item, isSelected: item.value === ordering })),
      },
      ...wishQuestions.flatMap((id) =>
        (questions.get(id)!.get('options') as QuestionSection[]).map((section) =>
          wishSection(section, id, filter),
        ),
      ),
      {
        title: 'Filter by brand',
        id: 'brand',
        multiple: false,
        opened: false,
        items: brands.map((name) => ({ label: name, value: name, isSelected: name === filter.search })),
      },
    ];
  },
};

function wishSection(
  { section, section_options }: QuestionSection,
  questionId: number,
  filter: FoodFilter,
): FilterSection {
  const phrases = `kibblewise.questions.question${questionId}.options.${section}`;
  const chosen = [filter[section]].flat();
  return {
    id: section,
    title: PhraseManager.getPhrase(`${phrases}.title`, 'no text'),
    multiple: !SINGLE_OPTION_SECTIONS.includes(section),
    opened: false,
    items: section_options.map((value) => ({
      value,
      label: PhraseManager.getPhrase(`${phrases}.options.${value}`, 'no text'),
      isSelected: chosen.includes(value),
    })),
  };
}
