import { t } from '@/lib/phrases';
import { LandingView } from '@/views/LandingView';
import { MAX_TEXT_LENGTH, QuestionnaireModel, STEPS } from '../shared/models/QuestionnaireModel';
import template from './kibblewiseHome.html?template';
import '../shared/foodTool.scss';
import './kibblewiseHome.scss';

/** The landing page of the food tool. Owners can type the pet's name here, or start the questions without it. */
export class KibblewiseHomeView extends LandingView {
  private readonly questionnaire = new QuestionnaireModel();

  override preinitialize(): void {
    this.className = 'foodLanding';
    this.template = template;
    this.askAvetFloatWidget = false;
    this.navLinks = [
      { title: t('kibblewise.landing.whatYouGet'), target: 'whatYouGet', isActive: true },
      { title: t('kibblewise.landing.howItWorks'), target: 'howItWorks' },
      { title: 'FAQ', target: 'FAQ' },
    ];
    this.events = {
      'input .e-petname-field': this.checkValid,
      'submit .e-start-with-name': this.goToPetProfile,
      'click .e-go-to-pet-profile': this.goToPetNameProfile,
      'click .e-learn-more': () => this.navigationToNavLink('whatYouGet'),
    };
  }

  override fill(content?: string, status?: number): this {
    super.fill(content, status);
    this.fadeBlocksIn();
    return this;
  }

  /** Fades in each block of the page when people scroll to it for the first time. */
  private fadeBlocksIn(): void {
    const observer = new IntersectionObserver((entries) => {
      for (const { isIntersecting, target } of entries) if (isIntersecting) target.classList.add('fadeIn');
    });
    for (const block of this.$('.e-module')) observer.observe(block);
    this.onRemove(() => observer.disconnect());
  }

  private get petName(): string {
    return String(this.$('.e-petname-field').val());
  }

  private isValid(): boolean {
    return this.petName.length > 0 && this.petName.length <= MAX_TEXT_LENGTH;
  }

  private checkValid(): void {
    this.$('.e-first-CTA').prop('disabled', !this.isValid());
  }

  /** Starts the questions with the typed name, so the first question, which asks for the name, is skipped. */
  private goToPetProfile(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    if (!this.isValid()) return;
    this.questionnaire.clearQuestionnaireData();
    this.questionnaire.saveLocalQuestionnaireAnswer(STEPS.PET_NAME, this.petName);
    app.navigate('/kibblewise/question/1');
  }

  private goToPetNameProfile(): void {
    this.questionnaire.clearQuestionnaireData();
    app.navigate('/kibblewise/question/0');
  }
}
