import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { withCommas } from '@/lib/utilities';
import { Question } from '@/models/question';
import { UserManager } from '@/util/UserManager';
import type { EducationalCenterModel } from '../models/EducationalCenterModel';
import { EducationalCenterManager } from '../utils/EducationalCenterManager';
import {
  RelatedArticleView,
  RelatedBreedView,
  RelatedCanIGiveItemView,
  RelatedConditionView,
  RelatedMedicationView,
} from './contentCards';
import { type ListKind, PagedListView } from './PagedListView';
import { RelatedExpertView } from './RelatedExpertView';
import { RelatedQuestionView } from './RelatedQuestionView';

interface Count {
  smart_count: number;
  /** The number with thousands separators, or empty if it isn't known. */
  count: string;
}

interface Block extends ListKind {
  title(count: Count): string;
}

/** The types of content that a search finds, in the order of their lists on the page. */
export const resultBlocks = {
  articles: {
    title: (count) => t('educationalCenter.related.articles.title', count),
    itemView: RelatedArticleView,
    word: 'articles',
    pageKey: 'articlePage',
    address: '/educational-center/articles/',
  },
  pet_conditions: {
    title: (count) => t('educationalCenter.related.conditions.title', count),
    itemView: RelatedConditionView,
    word: 'conditions',
    pageKey: 'conditionPage',
  },
  medications: {
    title: (count) => t('educationalCenter.related.medications.title', count),
    itemView: RelatedMedicationView,
    word: 'medications',
    pageKey: 'medicationPage',
  },
  breeds: {
    title: (count) => t('educationalCenter.related.breeds.title', count),
    itemView: RelatedBreedView,
    word: 'breeds',
    pageKey: 'breedPage',
    address: '/educational-center/breed/',
  },
  questions: {
    title: (count) => t('educationalCenter.related.questions.title', count),
    itemView: RelatedQuestionView,
    model: Question,
    word: 'questions',
    pageKey: 'questionPage',
    address: '/educational-center/questions/',
  },
  can_i_give: {
    title: (count) => t('educationalCenter.related.canIGive.title', count),
    itemView: RelatedCanIGiveItemView,
    word: '',
    pageKey: 'canIGivePage',
  },
  experts: {
    title: (count) => t('educationalCenter.related.experts.title', count),
    itemView: RelatedExpertView,
    word: 'experts',
    pageKey: 'expertPage',
    address: '/educational-center/experts/',
    classes: 'cards',
  },
} satisfies Record<string, Block>;

type BlockName = keyof typeof resultBlocks;

/** The search results of one type of content. The title of the list contains their number. */
export class ResultBlockView extends PagedListView {
  constructor(
    private name: BlockName,
    source: EducationalCenterModel,
  ) {
    const { data, pagination } = source.get(name);
    super({ ...resultBlocks[name], source, items: data, pagination });
  }

  get title(): string {
    const { total_items } = this.pagination;
    // If the total isn't known, the title is in the plural and has no number.
    const count = total_items == null ? '' : withCommas(total_items);
    return resultBlocks[this.name].title({ smart_count: total_items ?? 2, count }).trim();
  }

  protected get movesAddress(): boolean {
    return (
      this.name === 'experts' && !UserManager.isExpert() && EducationalCenterManager.getCenter() === 'experts'
    );
  }

  protected itemsOf(answer: EducationalCenterModel): Attributes[] {
    return answer.get(this.name)?.data ?? [];
  }
}
