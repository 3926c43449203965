import { PageView } from '@/lib/PageView';
import { HealthyWeightCalculatorPet } from '@/shared/models/HealthyWeightCalculatorPet';
import { HealthyWeightCalculatorQuestions } from '@/shared/models/HealthyWeightCalculatorQuestions';
import { sendForm } from '@/views/forms';
import { helpfulLine } from '../shared/helpfulLine';
import template from './healthyWeightCalculator.html?template';
import '../shared/weightCalculator.scss';

/** The first page of the healthy-weight calculator: a form about the pet. */
export class HealthyWeightCalculatorView extends PageView {
  /** When `isShownAgain` is true, people have come back to this page, and the form shows the stored pet. */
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

  /**
   * Shows how many people found the calculator helpful. `cache: false` loads the current number, even if an older
   * response is in the cache. If the request fails, the form works without the number.
   */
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
        // The stored answers are about the previous pet.
        new HealthyWeightCalculatorQuestions().destroy();
        pet.store(data);
      },
      done: () => app.navigate('/healthy-weight-calculator/question/1/'),
    });
  }
}
