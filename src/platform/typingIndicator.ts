import type { Room } from '@/platform/messaging';

/** Tells the others in a room when this person starts and stops typing. */
export class TypingIndicator {
  static readonly START = '$typingIndicator.startTyping';
  static readonly STOP = '$typingIndicator.stopTyping';
  private pause?: number;

  /** A person who presses no key for `timeout` milliseconds has stopped typing. */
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
