import { UserManager } from '@/util/UserManager';
import type { ChoiceField } from './filterRecord';

/** The parts of `EducationalCenterView` that the filter panel and the lists use. */
interface CenterPage {
  readonly isCurrent: boolean;
  /** Loads the content for the address and the stored filters. Returns whether that succeeded. */
  load(): Promise<boolean>;
  renderFilterTags(): void;
  /** Selects the option with this name in the filter panel, or removes its selection. */
  toggleFilter(field: ChoiceField, name: string): void;
}

declare global {
  /** The search or landing page of the educational center that people see, or have seen last. */
  var educationalCenterView: CenterPage | undefined;
}

const address =
  /^\/?educational-center\/(questions|articles|dog|cat|canigive|experts|conditions|medications|breed)\b/;

/** The parts of the educational center that have their own address. All other addresses are a search in all parts. */
export type Center =
  'questions' | 'articles' | 'dog' | 'cat' | 'canigive' | 'experts' | 'conditions' | 'medications' | 'breed';

/** The parts with a landing page. It is shown until people search or use a filter. */
const landings = ['questions', 'articles', 'dog', 'cat', 'canigive', 'breed'] as const;
export type Landing = (typeof landings)[number];

/** Finds out from the current address which part of the educational center people see. */
export const EducationalCenterManager = {
  getCenter: (): Center | undefined => address.exec(app.history.getFragment())?.[1] as Center | undefined,

  getLanding(): Landing | undefined {
    const center = EducationalCenterManager.getCenter();
    const { isQuestionsCenterAndNotExpertUser, isQuestionsSearch } = EducationalCenterManager;
    if (center === 'questions' && (!isQuestionsCenterAndNotExpertUser() || isQuestionsSearch())) return;
    return landings.find((landing) => landing === center);
  },

  isContentCenter(): boolean {
    const center = EducationalCenterManager.getCenter();
    return !!center && center !== 'conditions' && center !== 'medications';
  },

  isMyQuestions: (): boolean => app.history.getFragment().includes('owner=yours'),

  /**
   * Returns whether the address shows the questions of all people to an owner or visitor. Experts get a search for
   * unanswered questions instead.
   */
  isQuestionsCenterAndNotExpertUser: (): boolean =>
    EducationalCenterManager.getCenter() === 'questions' &&
    !UserManager.isExpert() &&
    !EducationalCenterManager.isMyQuestions(),

  isQuestionsSearch: (): boolean =>
    EducationalCenterManager.getCenter() === 'questions' && /[?&]query=/.test(app.history.getFragment()),

  /**
   * Call it when people change a filter. If the page shows one part, such as the articles, it becomes a general search.
   */
  changePageIfIsContentCenter(): void {
    if (EducationalCenterManager.isContentCenter()) EducationalCenterManager.openSearchAddress();
  },

  /**
   * Changes the address to that of the educational center's home page, without opening that page. The history entry
   * gets `isSearch`, so that people find the search again when they reload the page.
   */
  openSearchAddress(): void {
    app.navigate('/educational-center/', { trigger: false, replace: true });
    app.history.note({ isSearch: true });
    // Without this call, a link to the home page would do nothing, because the address is already the same.
    app.history.forgetAddress();
  },
};
