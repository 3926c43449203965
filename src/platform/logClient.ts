import { config } from '@/config';
import { reportAsJson } from '@/lib/addresses';

const gatheringTime = 500;

let source: { token: string; tag: string } | undefined;
let waiting: object[] = [];

/** The log-collection service's client: takes records one at a time and delivers them together. */
export const logClient = {
  /** Whose records these are. Leaving the page delivers what still waits. */
  start(token: string, tag: string): void {
    source = { token, tag };
    window.addEventListener('pagehide', deliver);
  },

  push(record: object): void {
    waiting.push({ time: new Date().toISOString(), ...record });
    if (waiting.length === 1) window.setTimeout(deliver, gatheringTime);
  },
};

function deliver(): void {
  if (!waiting.length) return;
  const body = reportAsJson({ ...source, records: waiting });
  waiting = [];
  const headers = { 'Content-Type': 'application/json' };
  // A record that can't be delivered is lost: the log must never disturb the app.
  const report = { method: 'POST', headers, body, keepalive: true, referrerPolicy: 'origin' } as const;
  fetch(config.urls.logs, report).catch(() => {});
}
