import { Collection, Model } from '@/lib/framework';
import questions from '../data/kibblewiseQuestionList.json';
import type { PetKind } from '../models/QuestionnaireModel';

export interface QuestionSection {
  section: 'form' | 'proteins' | 'special_needs' | 'dietary_preferences';
  section_options: string[];
}

/** Its texts are the phrases below `kibblewise.questions.question` and its id. */
export interface Question {
  id: number;
  step: number;
  /** Whom it is about; without it, any pet. */
  flowSelector: PetKind | null;
  question_type: 'single_field' | 'options' | 'custom' | 'multiselect_options';
  /** The answers to choose from, or sections of them. */
  options?: { value: string; icon?: string }[] | QuestionSection[];
  video_url?: string;
}

/** What the food tool asks. */
export class QuestionCollection extends Collection<Model<Question>> {
  constructor() {
    super((questions as Question[]).map((question) => new Model(question)));
  }

  getQuestion(step: number, petKind?: string | null): Question | null {
    const isAsked = ({ flowSelector }: Question) => !flowSelector || flowSelector === petKind;
    const found = this.find(({ attributes }) => attributes.step === step && isAsked(attributes as Question));
    return (found?.attributes as Question) ?? null;
  }
}
