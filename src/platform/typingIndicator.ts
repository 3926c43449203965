import type { Room } from '@/platform/messaging';

/** Tells a room when this person begins and stops to type. */
export class TypingIndicator {
  static readonly START = '$typingIndicator.startTyping';
  static readonly STOP = '$typingIndicator.stopTyping';
  private pause?: number;

  /** Who presses no key for `timeout` milliseconds has stopped. */
  constructor(
    private room: Room,
    private timeout: number,
  ) {}

  startTyping(): void {
    if (!this.pause) this.room.emit(TypingIndicator.START);
    window.clearTimeout(this.pause);
    this.pause = window.setTimeout(() => this.stopTyping(), this.timeout);
  }

  stopTyping(): void {
    if (!this.pause) return;
    window.clearTimeout(this.pause);
    this.pause = undefined;
    this.room.emit(TypingIndicator.STOP);
  }
}
