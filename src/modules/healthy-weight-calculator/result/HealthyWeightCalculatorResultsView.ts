import { PageView } from '@/lib/PageView';
import type { HealthyWeightCalculatorPet } from '@/shared/models/HealthyWeightCalculatorPet';
import type { HealthyWeightCalculatorQuestions } from '@/shared/models/HealthyWeightCalculatorQuestions';
import {
  type CalculationInputs,
  HealthyWeightCalculatorResults,
} from '@/shared/models/HealthyWeightCalculatorResults';
import { AskAVetWidgetView } from '@/views/AskAVetWidgetView';
import toolHeader from '../shared/toolHeader.html?template';
import { CalculatorFeedback } from './CalculatorFeedback';
import template from './healthyWeightCalculatorResults.html?template';
import { relatedArticles } from './relatedArticles';
import '../shared/weightCalculator.scss';
import './results.scss';

/** The calculator's result: what the service says about the pet's weight, with advice and related articles. */
export class HealthyWeightCalculatorResultsView extends PageView {
  private readonly results = new HealthyWeightCalculatorResults();

  constructor(
    private readonly pet: HealthyWeightCalculatorPet,
    private readonly questions: HealthyWeightCalculatorQuestions,
  ) {
    super();
  }

  override preinitialize(): void {
    this.className = 'weightCalculator';
    this.events = { 'click #try-again': this.tryAgain };
  }

  override async load(): Promise<void> {
    if (await this.hasLoaded(this.results.calculate(this.inputs()))) this.show();
  }

  private inputs(): CalculationInputs {
    const { pet_name, pet_type, weight, neutered, activity_level } = this.pet.attributes;
    const [answer_one, answer_two, answer_three] = this.questions.answers.map(({ id }) => id) as [
      number,
      number,
      number,
    ];
    return { pet_name, pet_type, weight, neutered, activity_level, answer_one, answer_two, answer_three };
  }

  private show(): void {
    const { typeWord } = this.pet;
    const content = template({
      ...this.results.for_template(),
      typeWord,
      petName: this.pet.get('pet_name'),
      answers: this.questions.answers,
      articles: relatedArticles,
    });
    this.fill(toolHeader({ typeWord, step: 4 }) + content);
    this.own(
      new CalculatorFeedback(this.$('.e-feedback'), this.results, this.questions.get('count_helpful')),
    );
    this.own(
      new AskAVetWidgetView({
        el: this.$('.askNewQuestionWidget'),
        medium: 'healthy-weight-calculator-results-page-widget',
        campaign: 'ask-a-vet',
      }),
    );
  }

  private tryAgain(): void {
    this.pet.destroy();
    this.questions.destroy();
    app.navigate('/healthy-weight-calculator/');
  }
}
