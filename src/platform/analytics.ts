import { config } from '@/config';
import { reportAsJson } from '@/lib/addresses';

export type Hit =
  | { type: 'pageview'; page: string }
  | { type: 'pageview'; dimension2: string | null; dimension3: string | null; dimension4: string }
  | { type: 'event'; category: string; action: string; label?: string; value?: number };

const fields: Record<string, unknown> = {};

/** The web-analytics tracker. Fields that are set once are sent with every hit. */
export const tracker = {
  create(trackingId: string, own: object): void {
    Object.assign(fields, { trackingId, ...own });
  },

  set(name: string, value: unknown): void {
    fields[name] = value;
  },

  send(hit: Hit): void {
    post('', { ...fields, ...hit });
  },
};

/** The fraud-detection beacon. Each command is a list of a name and a value. */
export const beacon = {
  push: ([command, value]: [command: string, value?: string]): void => post('/beacon', { command, value }),
};

/** Sends a report and ignores failures. The referrer is only the origin, because addresses can contain secrets. */
function post(path: string, report: object): void {
  fetch(config.urls.analytics + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: reportAsJson(report),
    keepalive: true,
    referrerPolicy: 'origin',
  }).catch(() => {});
}
