import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { EducationalCenterManager, type Landing } from '../../utils/EducationalCenterManager';
import { type Choice, type ChoiceField, contentTypes } from '../../utils/filterRecord';

export interface Option extends Choice {
  field: ChoiceField;
  /** The name of the option in analytics and above the results, where "_" is shown as a space. */
  tag: string;
  label?: string;
  detail?: string;
  /** The slug of the record. For a pet type, it determines the icon. */
  slug?: string;
}

export interface Section {
  name:
    | 'experts'
    | 'types'
    | 'characteristics'
    | 'breedCharacteristics'
    | 'breedGroups'
    | 'content'
    | 'categories';
  title: string;
  /** What the button of the section does, for screen readers. */
  label: string;
  rows: { title?: string; options: Option[] }[];
  /** The name of the analytics event for the selected options. Without it, they aren't reported. */
  event?: string;
}

/** The lists from Brindlo's own API that contain options of the panel. */
export type ReferenceLists = Record<
  'petTypes' | 'contentTypes' | 'breedCharacteristics' | 'breedGroups' | 'specialties',
  Attributes[]
>;

const option = (
  field: ChoiceField,
  value: number | string,
  tag: string,
  more: Partial<Option> = {},
): Option => ({
  field,
  value,
  tag,
  ...more,
});

export const optionsOf = ({ rows }: Section): Option[] => rows.flatMap(({ options }) => options);

/** Turns a list into options. Leaves out the entry "all", because it means the same as no selection. */
const optionsFrom = (field: ChoiceField, list: Attributes[]): Option[] =>
  list
    .filter(({ slug }) => slug !== 'all')
    .map(({ id, name, title, slug }) => option(field, id, name ?? title, { slug }));

const size = (x: number, y: number) => t('educationalCenterFilters.characteristics.size', { x, y });
const age = (x: number, y: number) => t('educationalCenterFilters.characteristics.age', { x, y });

const characteristics = (): Section['rows'] => [
  {
    options: [
      option('weights', 0, 'Small_size', {
        label: t('educationalCenterFilters.characteristics.small'),
        detail: size(0, 20),
      }),
      option('weights', 1, 'Medium_size', {
        label: t('educationalCenterFilters.characteristics.medium'),
        detail: size(20, 50),
      }),
      option('weights', 2, 'Big_size', {
        label: t('educationalCenterFilters.characteristics.big'),
        detail: t('educationalCenterFilters.characteristics.bigSize', { x: 50 }),
      }),
    ],
  },
  {
    options: [
      option('ages', 0, 'Juvenile', {
        label: t('educationalCenterFilters.characteristics.juvenile'),
        detail: age(0, 1),
      }),
      option('ages', 1, 'Adult', {
        label: t('educationalCenterFilters.characteristics.adult'),
        detail: age(1, 7),
      }),
      option('ages', 2, 'Senior', {
        label: t('educationalCenterFilters.characteristics.senior'),
        detail: t('educationalCenterFilters.characteristics.seniorAge', { x: 7 }),
      }),
    ],
  },
  {
    options: [
      option('genders', 0, 'Male', { label: t('educationalCenterFilters.characteristics.male') }),
      option('genders', 1, 'Female', { label: t('educationalCenterFilters.characteristics.female') }),
    ],
  },
  {
    options: [
      option('neutereds', 1, 'Spayed/Neutered', {
        label: t('educationalCenterFilters.characteristics.spayed'),
      }),
      option('neutereds', 0, 'Intact', { label: t('educationalCenterFilters.characteristics.intact') }),
    ],
  },
];

/** Returns all sections of the panel, from top to bottom. */
export const sectionsOf = (lists: ReferenceLists, isExpert: boolean): Section[] => [
  ...(isExpert
    ? [
        {
          name: 'experts' as const,
          title: t('educationalCenterFilters.expertFilters'),
          label: 'Show or hide expert filters',
          rows: [
            {
              options: [
                option('filters', 'answered', 'Answered', { label: t('educationalCenterFilters.answered') }),
                option('filters', 'unanswered', 'Unanswered', {
                  label: t('educationalCenterFilters.unanswered'),
                }),
              ],
            },
          ],
        },
      ]
    : []),
  {
    name: 'types',
    title: t('educationalCenterFilters.typeAndBreed'),
    label: 'Show or hide type and breed filters',
    rows: [{ options: optionsFrom('petTypes', lists.petTypes) }],
    event: 'Type and Breed',
  },
  {
    name: 'characteristics',
    title: t('educationalCenterFilters.characteristics'),
    label: 'Show or hide characteristics filters',
    rows: characteristics(),
    event: 'Characteristics',
  },
  {
    name: 'breedCharacteristics',
    title: t('educationalCenterFilters.breedCharacteristics'),
    label: 'Show or hide characteristics filters',
    rows: lists.breedCharacteristics.map(({ id, name, low_legend, high_legend }) => ({
      title: name,
      options: [
        option('breedCharacteristics', 0, low_legend, { id }),
        option('breedCharacteristics', 1, high_legend, { id }),
      ],
    })),
  },
  {
    name: 'breedGroups',
    title: t('educationalCenterFilters.breedGroups'),
    label: 'Show or hide categories filters',
    rows: [{ options: optionsFrom('breedGroups', lists.breedGroups) }],
  },
  {
    name: 'content',
    title: t('educationalCenterFilters.typeOfContent'),
    label: 'Show or hide type of content filters',
    rows: [{ options: optionsFrom('contentTypes', lists.contentTypes) }],
  },
  {
    name: 'categories',
    title: t('educationalCenterFilters.categories'),
    label: 'Show or hide categories filters',
    rows: [{ options: optionsFrom('specialties', lists.specialties) }],
    event: 'Categories',
  },
];

type Name = Section['name'];

/** The sections that are hidden on each landing page. */
const hiddenOn: Record<Landing, Name[]> = {
  articles: ['content', 'characteristics', 'breedCharacteristics', 'breedGroups'],
  breed: ['content', 'characteristics', 'categories'],
  canigive: ['content', 'characteristics', 'breedCharacteristics', 'breedGroups', 'categories'],
  dog: ['content', 'breedCharacteristics', 'breedGroups'],
  cat: ['content', 'breedCharacteristics', 'breedGroups'],
  questions: ['content', 'breedCharacteristics', 'breedGroups'],
};

export function hiddenSections(): Name[] {
  const landing = EducationalCenterManager.getLanding();
  if (landing) return hiddenOn[landing];
  return EducationalCenterManager.isContentCenter() ? ['breedCharacteristics', 'breedGroups'] : [];
}

const { articles, breeds, experts, questions } = contentTypes;

/** The types of content that a section applies to. A section without an entry applies to all of them. */
export const applicableTypes: Partial<Record<Name, number[]>> = {
  experts: [questions],
  characteristics: [questions],
  breedCharacteristics: [breeds],
  breedGroups: [breeds],
  categories: [questions, articles, experts],
};
