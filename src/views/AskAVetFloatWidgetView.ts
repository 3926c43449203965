import $ from 'jquery';
import { QuestionPhotos } from '@/collections/questionPhotos';
import { t } from '@/lib/phrases';
import { NewAskAVetQuestionComponent } from '@/shared/views/newAskAVetQuestionComponent/NewAskAVetQuestionComponent';
import widget from '@/templates/widgets/askAVetFloatWidget.html?template';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { UrlManager } from '@/util/UrlManager';
import { UserManager } from '@/util/UserManager';
import { TextareaInputView } from '@/views/textareaInputView';
import './askAVetFloatWidget.scss';

/**
 * The floating panel for asking a vet, on content pages. All pages use the same container outside the page: a page
 * draws its panel there when it is shown, and removes it when people leave the page.
 */
export class AskAVetFloatWidget extends NewAskAVetQuestionComponent {
  private startClosed: boolean;
  private counter?: TextareaInputView;

  constructor({ startClosed = false } = {}) {
    const place = $('.floatWidget__placeholder').off().empty();
    super({ el: place[0], collection: new QuestionPhotos() });
    this.startClosed = startClosed;
  }

  override preinitialize(): void {
    this.template = widget;
    this.events = {
      'click .e-toggle-floatingWidget': this.toggleFloatingWidget,
      'submit form': this.sendWidgetQuestion,
    };
  }

  override initialize(): void {
    this.source = null;
  }

  override render(): this {
    if (UserManager.isExpert() || DeviceDetectionManager.isNativeApp()) return this;
    this.empty();
    this.delegateEvents();
    this.$el.html(this.template!());
    this.counter = this.own(new TextareaInputView({ element: this.$('.module__floatingWidget') }));
    if (!this.startClosed) this.openFloatingWidget();
    document.addEventListener('focusin', this.makeRoom);
    return this;
  }

  /** Opens the panel in wide windows. In narrow ones, it would cover the content of the page. */
  openFloatingWidget(): void {
    if (DeviceDetectionManager.isSmallScreen()) return;
    this.$('.module__floatingWidget').addClass('open');
    reportOpening();
  }

  toggleFloatingWidget(event: JQuery.Event): void {
    event.preventDefault();
    event.stopPropagation();
    const isOpen = this.$('.module__floatingWidget').toggleClass('open').hasClass('open');
    if (isOpen) reportOpening();
    this.$(isOpen ? '.e-message-textarea' : '.floatingWidget__open').trigger('focus');
  }

  sendWidgetQuestion(event: JQuery.Event): void {
    event.preventDefault();
    const question = String(this.$('.e-message-textarea').val());
    if (question.trim().length >= 3) {
      if (isOnQuestionPage()) AnalyticsManager.trackAskVetWidgetSent();
      this.sendForm(question);
      return;
    }
    const widgetQuestion = t('askanexpert.error.question');
    ErrorManager.renderErrors({ code: 400, errors: { widgetQuestion } }, { container: this.el });
  }

  /**
   * Closes the panel if it covers the element that has just got the focus. Otherwise, people who use the keyboard
   * couldn't see that element. The panel stays open if it contains the text of a question.
   */
  private makeRoom = ({ target }: FocusEvent): void => {
    const focused = target as Element;
    const panel = this.$('.floatingWidget__panel')[0];
    if (!panel || this.el.contains(focused) || this.$('.e-message-textarea').val()) return;
    // Waits until the browser has scrolled the element into view.
    this.later(0, () => {
      const [below, above] = [focused.getBoundingClientRect(), panel.getBoundingClientRect()];
      const isCovered = below.right > above.left && below.bottom > above.top && below.top < above.bottom;
      if (isCovered) this.$('.module__floatingWidget').removeClass('open');
    });
  };

  /** Removes this panel, but nothing else in the container: it may already contain the panel of the next page. */
  empty(): void {
    document.removeEventListener('focusin', this.makeRoom);
    this.undelegateEvents();
    this.counter?.remove();
  }

  /** The framework calls this to remove the element of the view. Here, that is the container, which has to stay. */
  override _removeElement(): void {
    this.empty();
  }
}

const isOnQuestionPage = (): boolean => UrlManager.getPathUrl() === '/question/';

function reportOpening(): void {
  const id = new URLSearchParams(location.search).get('id');
  if (id && isOnQuestionPage()) AnalyticsManager.trackAskVetWidgetOpened(id);
}
