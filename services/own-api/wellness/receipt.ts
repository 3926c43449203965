import type { Claim } from './state.ts';

const line = (y: number, left: string, right: string) =>
  `<text x="36" y="${y}">${left}</text><text x="264" y="${y}" text-anchor="end">${right}</text>`;

/** Draws a picture of a vet's receipt. */
export function receipt(day: string, services: Claim['services']): Blob {
  const total = services.reduce((sum, { cost }) => sum + cost, 0);
  const lines = services.map(({ benefit, cost }, index) =>
    line(130 + 26 * index, benefit.service.slice(0, 24), cost.toFixed(2)),
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 400" width="600" height="800">
    <rect width="300" height="400" fill="#c9a27a"/><path d="M16 14h268v370l-22-12-23 12-22-12-23 12-22-12-23 12-22-12-23 12-22-12-23 12-22-12-21 12z" fill="#fffdf8"/>
    <g font-family="monospace" font-size="13" fill="#2b2b2b">
      <text x="150" y="52" text-anchor="middle" font-size="17" font-weight="700">Cedar Lake Veterinary</text>
      <text x="150" y="76" text-anchor="middle">${day}</text><path d="M36 94h228" stroke="#2b2b2b" stroke-dasharray="4 4"/>
      ${lines.join('')}
      <path d="M36 ${126 + 26 * services.length}h228" stroke="#2b2b2b" stroke-dasharray="4 4"/>
      <g font-weight="700">${line(154 + 26 * services.length, 'TOTAL', total.toFixed(2))}</g>
    </g></svg>`;
  return new Blob([svg], { type: 'image/svg+xml' });
}
