import { config } from '@/config';
import { reportAsJson } from '@/lib/addresses';

const gatheringTime = 500;

let source: { token: string; tag: string } | undefined;
let waiting: object[] = [];

/** The client of the log-collection service. It collects records for a moment and sends them together. */
export const logClient = {
  /** Sets the account of the log service. From then on, waiting records are also sent when people leave the page. */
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
  // A failure is ignored, because the log must never disturb the app.
  const report = { method: 'POST', headers, body, keepalive: true, referrerPolicy: 'origin' } as const;
  fetch(config.urls.logs, report).catch(() => {});
}
