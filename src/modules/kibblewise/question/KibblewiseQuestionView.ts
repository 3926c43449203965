import { PageView } from '@/lib/PageView';
import { FullScreenVideoManager } from '@/util/FullScreenVideoManager';
import { PhraseManager } from '@/util/PhraseManager';
import { sendForm } from '@/views/forms';
import type { Question } from '../shared/collections/QuestionCollection';
import { LAST_STEP, QuestionnaireModel } from '../shared/models/QuestionnaireModel';
import toolHeader from '../shared/toolHeader.html?template';
import { answerInput } from './answerInput';
import template from './question.html?template';
import '../shared/foodTool.scss';
import './question.scss';

/** The page of one question of the food tool. */
export class KibblewiseQuestionView extends PageView {
  private readonly questionnaire = new QuestionnaireModel();
  private input!: ReturnType<typeof answerInput>;

  constructor(private readonly question: Question) {
    super();
  }

  override preinitialize(): void {
    this.className = 'foodQuestion';
    this.events = {
      'submit form': this.saveAnswer,
      'click .e-play-video': FullScreenVideoManager.playVideo,
    };
  }

  override load(): void {
    const { question } = this;
    const { id, step } = question;
    const phrase = (key: string) =>
      PhraseManager.getPhrase(`kibblewise.questions.question${id}.${key}`, '', {
        pet_name: QuestionnaireModel.petName,
      });
    const texts = { title: phrase('title'), description: phrase('description') };
    this.fill(template({ ...question, ...texts, toolHeader }));
    this.input = answerInput({
      el: this.$('.foodQuestion__answer'),
      question,
      onFieldChange: () => this.checkValid(),
      onChoice: () => this.saveAnswer(),
    });
    this.own(this.input.view);
    this.checkValid();
    // The template shows the progress of the previous question; changing it afterwards animates the bar.
    this.later(1, () => this.$('progress').val(step));
  }

  private checkValid(): void {
    this.$('.e-answer').prop('disabled', !this.input.isValid());
  }

  private saveAnswer(event?: JQuery.TriggeredEvent): unknown {
    event?.preventDefault();
    if (!this.input.isValid()) return;
    const { step } = this.question;
    this.questionnaire.saveLocalQuestionnaireAnswer(step, this.input.getAnswer());
    if (step < LAST_STEP) return app.navigate(`/kibblewise/question/${step + 1}`);
    return sendForm(event!, {
      send: () => this.questionnaire.submit(),
      done: () => app.navigate('/kibblewise/results/'),
    });
  }
}
