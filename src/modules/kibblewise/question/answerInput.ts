import type { View } from '@/lib/framework';
import { QuestionnaireAgeFormComponent } from '@/shared/views/questionnaireAgeFormComponent/QuestionnaireAgeFormComponent';
import { QuestionnaireBreedWeightFormComponent } from '@/shared/views/questionnaireBreedWeightFormComponent/QuestionnaireBreedWeightFormComponent';
import { QuestionnaireOptionListComponent } from '@/shared/views/questionnaireOptionListComponent/QuestionnaireOptionListComponent';
import { QuestionnaireSingleFieldComponent } from '@/shared/views/questionnaireSingleFieldComponent/QuestionnaireSingleFieldComponent';
import { PhraseManager } from '@/util/PhraseManager';
import { FilterManager } from '../results/utils/FilterManager';
import type { Question, QuestionSection } from '../shared/collections/QuestionCollection';
import { MAX_TEXT_LENGTH, QuestionnaireModel, STEPS } from '../shared/models/QuestionnaireModel';
import { MultiselectOptionListComponent } from './components/multiselectOptionListComponent/MultiselectOptionListComponent';

interface AnswerInput {
  view: View;
  isValid(): boolean;
  /** Returns the answer in the form that `saveLocalQuestionnaireAnswer` takes. */
  getAnswer(): unknown;
}

interface Options {
  el: JQuery;
  question: Question;
  onFieldChange(): void;
  /** Called when people choose an answer to a question that takes only one. */
  onChoice(): void;
}

/** Returns the widget in which owners answer the question. It contains their earlier answer, if there is one. */
export function answerInput({ el, question, onFieldChange, onChoice }: Options): AnswerInput {
  const phrases = `kibblewise.questions.question${question.id}`;
  const phrase = (key: string) => PhraseManager.getPhrase(`${phrases}.${key}`, undefined);
  const questionnaire = new QuestionnaireModel();
  const answers = questionnaire.getLocalQuestionnaireAnswers();

  if (question.question_type === 'single_field') {
    const view = new QuestionnaireSingleFieldComponent({
      el,
      minTextSize: 1,
      maxTextSize: MAX_TEXT_LENGTH,
      value: answers.pet_name,
      onFieldChange,
    }).render();
    view.$('input').attr('placeholder', phrase('placeholder') ?? '');
    return { view, isValid: () => view.isValid(), getAnswer: () => view.getFieldValue().value };
  }

  if (question.question_type === 'options') {
    const options = (question.options as { value: string; icon?: string }[]).map((option) => ({
      ...option,
      option_label: phrase(`options.${option.value}`) ?? option.value,
      option_subtitle: phrase(`optionsDesc.${option.value}`),
    }));
    const answer = options.find(({ value }) => questionnaire.isAnswered(question.step, value))?.value;
    const view = new QuestionnaireOptionListComponent({
      el,
      options,
      answer,
      onOptionClick: onChoice,
    }).render();
    return { view, isValid: () => view.isValid(), getAnswer: () => view.getSelectedOption() };
  }

  if (question.question_type === 'multiselect_options') {
    const options = question.options as QuestionSection[];
    const answer = FilterManager.getCurrentFilter(answers);
    const view = new MultiselectOptionListComponent({ el, currentQuestionId: question.id, options, answer });
    return { view, isValid: () => true, getAnswer: () => view.getAnswer() };
  }

  if (question.step === STEPS.PET_AGE) {
    const { pet_birth_year: year, pet_birth_month: month } = answers;
    const birthday = year && `${year}-${Number(month) + 1}`;
    const view = new QuestionnaireAgeFormComponent({ el, onFieldChange, phrases, birthday }).render();
    return { view, isValid: () => view.isValid(), getAnswer: () => view.getFieldValue() };
  }

  const petTypeId = sessionStorage.getItem('petType') === 'dog' ? 2 : 1;
  const { pet_breed_pgr_id: breed, pet_weight: weight } = answers;
  const view = new QuestionnaireBreedWeightFormComponent({
    el,
    petTypeId,
    breed,
    weight,
    onFieldChange,
  }).render();
  return {
    view,
    isValid: () => view.isValid(),
    getAnswer: () => ({ breedPgrId: view.breed?.get('pgr_id'), weight: view.getFieldValue()?.weight }),
  };
}
