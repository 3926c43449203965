import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';

/** The numbers of remaining characters that screen readers announce. To announce every number would disturb people. */
const announced = [500, 450, 400, 350, 300, 250, 200, 150, 100, 50, 10, 5, 0];

/** Shows how many more characters people can type into a text area. */
export class TextareaInputView extends View {
  private maxlength: number;

  constructor({ element }: { element: HTMLElement | JQuery }) {
    super({ el: element });
    this.maxlength = Number(this.$('.e-message-textarea').attr('maxlength'));
  }

  override preinitialize(): void {
    this.events = {
      'input .e-message-textarea': this.updateCounter,
      'keyup .e-message-textarea': this.updateCounter,
    };
  }

  updateCounter(): void {
    const field = this.$('.e-message-textarea');
    const text = String(field.val());
    // Some platforms ignore the `maxlength` of a text area.
    if (text.length > this.maxlength) field.val(text.slice(0, this.maxlength));
    const remaining = Math.max(this.maxlength - text.length, 0);
    this.$('.e-char-counter').text(remaining);
    this.updateAriaLive(remaining);
  }

  updateAriaLive(remaining: number): void {
    if (!announced.includes(remaining)) return;
    this.$('.e-char-counte-aria-live').text(t('question.characters', { count: remaining }));
  }
}
