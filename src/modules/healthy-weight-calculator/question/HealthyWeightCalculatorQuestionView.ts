import { PageView } from '@/lib/PageView';
import type { HealthyWeightCalculatorPet } from '@/shared/models/HealthyWeightCalculatorPet';
import {
  type BodyQuestion,
  HealthyWeightCalculatorQuestions,
} from '@/shared/models/HealthyWeightCalculatorQuestions';
import { QuestionnaireOptionListComponent } from '@/shared/views/questionnaireOptionListComponent/QuestionnaireOptionListComponent';
import { startOver } from '../shared/startOver';
import toolHeader from '../shared/toolHeader.html?template';
import { bodyPictures } from './bodyPictures';
import template from './healthyWeightCalculatorQuestion.html?template';
import '../shared/weightCalculator.scss';

const questionCount = 3;

/**
 * One of the three questions about the pet's body, with a video that shows how to look, and a picture for each answer.
 */
export class HealthyWeightCalculatorQuestionView extends PageView {
  private readonly questions = new HealthyWeightCalculatorQuestions();

  constructor(
    private readonly pet: HealthyWeightCalculatorPet,
    private readonly number: number,
    /** True when people come back to this question: their earlier answer is marked. */
    private readonly isShownAgain: boolean,
  ) {
    super();
  }

  override preinitialize(): void {
    this.className = 'weightCalculator';
    this.events = {
      'click .e-read-more': () => this.showTranscription(true),
      'click .e-hide-transcription': () => this.showTranscription(false),
    };
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.questions.fetch()))) return;
    const question = this.questions.question(this.pet.get('pet_type'), this.number);
    if (question) this.show(question);
    else startOver();
  }

  private show(question: BodyQuestion): void {
    const { typeWord } = this.pet;
    this.fill(
      toolHeader({ typeWord, step: this.number }) +
        template({ question, number: this.number, video: playerAddress(question.video_link) }),
    );
    const pictures = bodyPictures(typeWord, this.number);
    const options = question.hwt_answers.map(({ answer }, value) => ({
      value,
      option_label: answer,
      ...pictures[value],
    }));
    const onOptionClick = (index: number) => {
      // People may have gone back to this question after they had described another pet.
      this.pet.store(this.pet.attributes);
      this.questions.saveAnswer({ ...question.hwt_answers[index]!, index }, this.number);
      const isLast = this.number === questionCount;
      app.navigate(`/healthy-weight-calculator/${isLast ? 'results' : `question/${this.number + 1}`}/`);
    };
    const el = this.$('.weightCalculator__answers');
    const answer = this.isShownAgain ? this.questions.answerTo(question, this.number)?.index : undefined;
    this.own(new QuestionnaireOptionListComponent({ el, options, answer, onOptionClick })).render();
  }

  private showTranscription(isOpen: boolean): void {
    this.$('.e-read-more').prop('hidden', isOpen);
    this.$('.weightCalculator__transcription').prop('hidden', !isOpen);
    this.$(isOpen ? '.e-hide-transcription' : '.e-read-more').trigger('focus');
  }

  override onExit(): void {
    const player = this.$('#hwtPlayer')[0] as HTMLIFrameElement | undefined;
    player?.contentWindow?.postMessage(
      JSON.stringify({ event: 'command', func: 'stopVideo', args: '' }),
      '*',
    );
  }
}

/** Returns the address of the video with the settings of its player. `enablejsapi` lets this page stop the video. */
function playerAddress(video: string): string {
  const settings = `rel=0&modestbranding=1&controls=1&showinfo=0&enablejsapi=1&origin=${location.origin}&cc_load_policy=1`;
  return `${video}?${settings}`;
}
