let timer: number | undefined;

/** Calls `tick` every second. The app has only one countdown, so `start` stops an earlier one. */
export const countdown = {
  start(tick: () => void): void {
    countdown.stop();
    timer = window.setInterval(tick, 1000);
  },

  stop(): void {
    window.clearInterval(timer);
  },
};
