let timer: number | undefined;

/** The app's one countdown; starting it stops the one before. */
export const countdown = {
  start(tick: () => void): void {
    countdown.stop();
    timer = window.setInterval(tick, 1000);
  },

  stop(): void {
    window.clearInterval(timer);
  },
};
