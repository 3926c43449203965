import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';

/** The counts that screen readers hear; the others would only disturb. */
const announced = [500, 450, 400, 350, 300, 250, 200, 150, 100, 50, 10, 5, 0];

/** Counts the characters that a text area still takes. */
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
    // Some platforms ignore the limit of a text area.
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
