export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The time in a world. Tests move it: `world.clock.advance(3 * DAY)`. */
export class Clock {
  private readonly start = Date.now();
  private ahead = 0;

  /** Milliseconds since 1970. */
  get now(): number {
    return Date.now() + this.ahead;
  }

  /** Seconds since 1970. */
  get seconds(): number {
    return Math.floor(this.now / 1000);
  }

  advance(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  /** A time before this world began, for what it knows from the start: `clock.ago(12 * DAY)`. */
  ago(milliseconds: number): number {
    return this.start - milliseconds;
  }

  /** The same as the own API says it, in seconds. */
  secondsAgo(milliseconds: number): number {
    return Math.floor(this.ago(milliseconds) / 1000);
  }
}
