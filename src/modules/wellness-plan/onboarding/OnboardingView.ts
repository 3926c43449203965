import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { phrases, t } from '@/lib/phrases';
import { catchSecondTap } from '@/navigation/secondTap';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { QuestionnaireOptionListComponent } from '@/shared/views/questionnaireOptionListComponent/QuestionnaireOptionListComponent';
import { sendForm } from '@/views/forms';
import { BannerComponent } from '../shared/components/bannerComponent/BannerComponent';
import { OnboardingReviewComponent } from './components/OnboardingReviewComponent';
import { PetSelectorComponent } from './components/PetSelectorComponent';
import { inputs, type SetupInput } from './inputs';
import { STEPS, OnboardingQuestionnaireModel as setup } from './models/OnboardingQuestionnaireModel';
import { PetCountModel } from './models/PetCountModel';
import { numberWord } from './numberWord';
import page from './onboarding.html?template';
import { type NextStep, saveStep } from './saveStep';
import './onboarding.scss';

export interface SetupQuestion {
  /** The question's texts are in phrases.json, with this number in their keys. */
  id: number;
  step: number;
  question_type: string;
  class: string;
  options?: { value: number | string; icon?: string; option_subtitle?: string }[];
}

const goTo = (step: number | string): unknown =>
  app.navigate(`/hollenby-pet-wellness-plan/onboarding/${step}`);

/** A page with one step of the setup of a new member's plan. */
export class OnboardingView extends PageView {
  private input?: SetupInput;
  private pets = new PetsCollection();
  private petCount = new PetCountModel();
  private wasRefused = false;
  /** The step's pet: the name of a new pet, or the id of an edited one. Undefined until a new pet has a name. */
  private pet?: string | number;

  constructor(private readonly question: SetupQuestion) {
    super();
    if (question.step !== STEPS.PET_NAME) this.pet = setup.petOf(question.step);
  }

  override preinitialize(): void {
    this.className = 'setup';
    this.events = { 'submit form': this.onContinue, 'click .e-next-pet': () => goTo(STEPS.PET_NAME) };
  }

  override async load(): Promise<void> {
    const { step } = this.question;
    if (step === STEPS.PET_SELECTOR) {
      if (!(await this.hasLoaded(this.pets.fetch(), this.petCount.fetch()))) return;
      setup.change({ maxPetCount: this.petCount.get('petCount'), petCount: this.pets.length });
    }
    this.input?.remove();
    this.fill(page({ question: this.question, ...this.getSectionTexts() }));
    new BannerComponent({ el: this.$('.e-banner') }).render().animateBar((step - 1) * 10, step * 10);
    this.input = this.own(this.makeInput()).render();
    this.onFieldChange();
  }

  /** Loads a page again if it is outdated: the review always, and other steps if they were made for another pet. */
  override onEnter(): void {
    const { step } = this.question;
    const pet = setup.petOf(step);
    if (step === STEPS.REVIEW_SETUP || pet !== this.pet) {
      this.pet = pet;
      this.load();
    } else super.onEnter();
  }

  private getSectionTexts() {
    const { currentPet, maxPetCount, planId } = setup.read();
    const values = {
      pet_name: currentPet?.name ?? '',
      num_pets: numberWord(maxPetCount),
      policy: planId ?? '',
    };
    const key = `${this.phrases}.description`;
    const description = phrases.has(key) ? t(key, { ...values, smart_count: maxPetCount }) : '';
    return { values, title: t(`${this.phrases}.title`, values), description };
  }

  private get phrases(): string {
    return `wellnessPlan.onboarding.questions.question${this.question.id}`;
  }

  private makeInput(): SetupInput {
    const el = this.$('.e-input');
    const onFieldChange = () => this.onFieldChange();
    switch (this.question.question_type) {
      case 'pet_selector_field':
        return new PetSelectorComponent({
          el,
          collection: this.pets,
          maxPets: this.petCount.get('petCount')!,
          onFieldChange,
          onNewPetClick: () => goTo(STEPS.PET_NAME),
        });
      case 'review_screen':
        return new OnboardingReviewComponent({ el, onReviewEdit });
      case 'options':
        return this.makeOptions(el);
      default:
        return inputs[this.question.question_type]!({ el, onFieldChange, name: this.pet as string });
    }
  }

  /** Makes a list of answers. A tap on an answer saves it and opens the next step. */
  private makeOptions(el: JQuery): SetupInput {
    const options = this.question.options!.map((option) => ({
      ...option,
      option_label: t(`${this.phrases}.options.${option.value}`),
    }));
    const list = new QuestionnaireOptionListComponent({
      el,
      options,
      onOptionClick: () => this.$('form').trigger('submit'),
    });
    return Object.assign(list, { getFieldValue: () => ({ value: list.getSelectedOption() }) });
  }

  /** The continue button only looks disabled while the answer isn't valid: a press on it shows what is missing. */
  private onFieldChange(): void {
    const isReady = this.input?.isValid() || (this.input?.allowShowError && !this.wasRefused);
    this.$('.e-continue').attr('aria-disabled', String(!isReady));
  }

  private onContinue(event: JQuery.TriggeredEvent): Promise<void> | undefined {
    const input = this.input!;
    if (!input.isValid()) {
      event.preventDefault();
      this.wasRefused = true;
      input.allowShowError?.();
      this.$('[aria-invalid="true"]').first().trigger('focus');
      this.onFieldChange();
      return;
    }
    return sendForm(event, {
      send: () => this.save(input.getFieldValue()!),
      done: (next) => this.goOn(next),
      refused: input.setErrorTooltips && ((meta) => input.setErrorTooltips!(meta)),
    });
  }

  private save(answer: Attributes): Promise<NextStep> {
    const { step } = this.question;
    return saveStep(step, answer, step === STEPS.PET_NAME && !this.pet);
  }

  private goOn(next: NextStep): void {
    if (next !== 'anotherPet') goTo(next);
    else {
      catchSecondTap(this.el);
      this.$('form').prop('hidden', true);
      this.$('.e-pet-done').prop('hidden', false).find('h1').trigger('focus');
    }
  }
}

function onReviewEdit(step: number): void {
  setup.change({ isEditing: true });
  goTo(step);
}
