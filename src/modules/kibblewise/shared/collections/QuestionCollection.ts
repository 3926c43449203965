import { Collection, Model } from '@/lib/framework';
import questions from '../data/kibblewiseQuestionList.json';
import type { PetKind } from '../models/QuestionnaireModel';

export interface QuestionSection {
  section: 'form' | 'proteins' | 'special_needs' | 'dietary_preferences';
  section_options: string[];
}

/** A question of the food tool. Its texts are in phrases.json, as `kibblewise.questions.question<id>`. */
export interface Question {
  id: number;
  step: number;
  /** The kind of pet that the question is for; null for every kind. */
  flowSelector: PetKind | null;
  question_type: 'single_field' | 'options' | 'custom' | 'multiselect_options';
  /** The answers to choose from, or sections of answers. */
  options?: { value: string; icon?: string }[] | QuestionSection[];
  video_url?: string;
}

/** All questions of the food tool. */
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
