export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Returns the date of a time in milliseconds since 1970, such as "2027-03-01". */
export const isoDay = (time: number): string => new Date(time).toISOString().slice(0, 10);

/** The clock of the services: the real time, plus what a test adds with `world.clock.advance(3 * DAY)`. */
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

  /** Returns the date in this many days. Negative `days` are in the past. */
  dayIn(days: number): string {
    return isoDay(this.now + days * DAY);
  }

  advance(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  /** Returns the time this many milliseconds before the clock was created. The sample data gets its dates from it. */
  ago(milliseconds: number): number {
    return this.start - milliseconds;
  }

  /** Like `ago()`, but in seconds since 1970, as Brindlo's own API writes times. */
  secondsAgo(milliseconds: number): number {
    return Math.floor(this.ago(milliseconds) / 1000);
  }
}
