import { UserManager } from '@/util/UserManager';
import type { ChoiceField } from './filterRecord';

/** What lists and filters need of the page that they belong to. */
interface CenterPage {
  readonly isCurrent: boolean;
  /** Shows what the stored filters ask for; false when it can't be had. */
  load(): Promise<boolean>;
  renderFilterTags(): void;
  /** Flips the option that the filters panel offers under this name. */
  toggleFilter(field: ChoiceField, name: string): void;
}

declare global {
  /** The page of the educational centre that people see, or saw last. */
  var educationalCenterView: CenterPage | undefined;
}

const address =
  /^\/?educational-center\/(questions|articles|dog|cat|canigive|experts|conditions|medications|breed)\b/;

/** Which part of the educational centre an address shows. Any other address is a plain search. */
export type Center =
  'questions' | 'articles' | 'dog' | 'cat' | 'canigive' | 'experts' | 'conditions' | 'medications' | 'breed';

/** The parts that have a page made by editors, as long as nobody searches or filters there. */
const landings = ['questions', 'articles', 'dog', 'cat', 'canigive', 'breed'] as const;
export type Landing = (typeof landings)[number];

/** The mode of the centre: never stored, always read from the address on screen. */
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

  /** Owners and visitors read the forum's front page, experts look for what isn't answered yet. */
  isQuestionsCenterAndNotExpertUser: (): boolean =>
    EducationalCenterManager.getCenter() === 'questions' &&
    !UserManager.isExpert() &&
    !EducationalCenterManager.isMyQuestions(),

  isQuestionsSearch: (): boolean =>
    EducationalCenterManager.getCenter() === 'questions' && /[?&]query=/.test(app.history.getFragment()),

  /** Who narrows down a listing goes on in a search, on the same page. */
  changePageIfIsContentCenter(): void {
    if (EducationalCenterManager.isContentCenter()) EducationalCenterManager.openSearchAddress();
  },

  /** The editors' home has this address, too: the entry in the browser's history tells the two apart. */
  openSearchAddress(): void {
    app.navigate('/educational-center/', { trigger: false, replace: true });
    app.history.note({ isSearch: true });
    // A link to that home still leads there.
    app.history.forgetAddress();
  },
};
