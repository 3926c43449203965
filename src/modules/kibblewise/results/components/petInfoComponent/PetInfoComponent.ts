import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { HealthyWeightCalculatorResults } from '@/shared/models/HealthyWeightCalculatorResults';
import { ErrorManager } from '@/util/ErrorManager';
import { PhraseManager } from '@/util/PhraseManager';
import { InfoModal } from '@/views/InfoModal';
import partFailure from '@/views/partFailure.html?template';
import { QuestionnaireModel } from '../../../shared/models/QuestionnaireModel';
import { ResultsManager } from '../../utils/ResultsManager';
import template from './petInfo.html?template';

interface Options {
  el: HTMLElement | JQuery;
  /** Called when the pet's needs have been calculated, so that the foods can be loaded. */
  onReady(): void;
}

/** Shows how much the pet should weigh and eat. */
export class PetInfoComponent extends View {
  private onReady: () => void;

  constructor({ el, onReady }: Options) {
    super({ el });
    this.onReady = onReady;
    this.calculate();
  }

  override preinitialize(): void {
    this.events = { 'click .e-about': this.explain, 'click .notice button': this.calculateAgain };
  }

  private calculateAgain(): void {
    ErrorManager.clearBanner();
    this.calculate();
  }

  private async calculate(): Promise<void> {
    const inputs = ResultsManager.getHealthyWeightData(
      new QuestionnaireModel().getLocalQuestionnaireAnswers(),
    );
    try {
      const { data } = await this.when(whileLoading(new HealthyWeightCalculatorResults().calculate(inputs)));
      ResultsManager.savePetInfo(data);
      const title = PhraseManager.getPhrase(
        `kibblewise.results.petInfoTitle.${data.assessment.assessment}`,
        'no text',
        { pet_name: QuestionnaireModel.petName },
      );
      this.$el.html(template({ ...data, title }));
    } catch {
      ErrorManager.renderModalError(t('global.error.unknown'));
      const { petName: pet_name } = QuestionnaireModel;
      this.$el.html(partFailure({ text: t('kibblewise.results.petInfoFailure', { pet_name }) }));
      return;
    }
    this.onReady();
  }

  private explain({ currentTarget }: JQuery.TriggeredEvent): void {
    const key = `kibblewise.results.petInfoTooltip.${currentTarget.dataset.figure}`;
    new InfoModal({ title: t(`${key}Title`), description: t(key) }).show();
  }
}
