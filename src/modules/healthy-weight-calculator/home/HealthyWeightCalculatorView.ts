import { PageView } from '@/lib/PageView';
import { HealthyWeightCalculatorPet } from '@/shared/models/HealthyWeightCalculatorPet';
import { HealthyWeightCalculatorQuestions } from '@/shared/models/HealthyWeightCalculatorQuestions';
import { sendForm } from '@/views/forms';
import { helpfulLine } from '../shared/helpfulLine';
import template from './healthyWeightCalculator.html?template';
import '../shared/weightCalculator.scss';

/** The calculator's first page: which pet it is about. */
export class HealthyWeightCalculatorView extends PageView {
  /** Whoever comes back, also after a reload, finds what they told. */
  constructor(private isShownAgain: boolean) {
    super();
  }

  override preinitialize(): void {
    this.className = 'weightCalculator';
    this.template = template;
    this.events = { 'submit form': this.start };
  }

  override renderPage(): this {
    super.renderPage();
    if (this.isShownAgain) this.showStoredPet();
    this.showHelpfulCount();
    return this;
  }

  /** Asks anew, so that the question pages find a fresh answer. The form needs none. */
  private async showHelpfulCount(): Promise<void> {
    const questions = new HealthyWeightCalculatorQuestions();
    try {
      await this.when(questions.fetch({ cache: false, quiet: true }));
    } catch {
      return;
    }
    this.$('.weightCalculator__helpful').text(helpfulLine(questions.get('count_helpful')));
  }

  private showStoredPet(): void {
    const { attributes } = new HealthyWeightCalculatorPet();
    for (const [name, value] of Object.entries(attributes)) this.$(`[name="${name}"]`).val(value);
  }

  private start(event: JQuery.TriggeredEvent): Promise<void> {
    const pet = new HealthyWeightCalculatorPet({});
    return sendForm(event, {
      check: (data) => pet.validate(data)?.errors ?? {},
      send: async (data) => {
        // The answers were about the pet before.
        new HealthyWeightCalculatorQuestions().destroy();
        pet.store(data);
      },
      done: () => app.navigate('/healthy-weight-calculator/question/1/'),
    });
  }
}
