/** The sponsors' campaigns, with everything that their banners show. */
export const campaigns = {
  fernhill: {
    name: 'Fernhill',
    line: 'Real food for good dogs',
    colours: { ground: '#1d5248', text: '#ffffff', spot: '#ffb534' },
    // A full bowl.
    drawing:
      '<path d="M14 52h72l-9 30H23z" fill="#ffb534"/><path d="M20 52c2-16 14-24 30-24s28 8 30 24z" fill="#8a4b24"/><g fill="#c77a3c"><circle cx="38" cy="42" r="6"/><circle cx="54" cy="36" r="6"/><circle cx="65" cy="46" r="6"/></g>',
  },
  cloverline: {
    name: 'Cloverline',
    line: 'Cat trees that fit your home',
    colours: { ground: '#fff2d8', text: '#16302b', spot: '#1b6b43' },
    // A cat on its perch.
    drawing:
      '<path d="M18 74h64v10H18zM44 84h12v16H44z" fill="#1b6b43"/><path d="M34 74c-2-16 2-26 8-30l-3-16 11 8 11-8-3 16c8 5 12 14 10 30z" fill="#16302b"/><path d="M68 70c14 2 16-10 12-20" fill="none" stroke="#16302b" stroke-width="5" stroke-linecap="round"/><g fill="#ffb534"><circle cx="45" cy="42" r="2.500"/><circle cx="55" cy="42" r="2.500"/></g>',
  },
} as const;

export type Campaign = keyof typeof campaigns;

export const sizes = {
  wide: { width: 728, height: 90 },
  box: { width: 300, height: 250 },
  small: { width: 320, height: 100 },
} as const;

export type Size = keyof typeof sizes;

/** Draws a banner as SVG: the campaign's drawing, name and line, and a button where there is room for it. */
export function drawBanner(campaign: Campaign, size: Size): string {
  const { name, line, colours, drawing } = campaigns[campaign];
  const { width, height } = sizes[size];
  const isBox = size === 'box';
  const text = (x: number, y: number, points: number, words: string, more = '') =>
    `<text x="${x}" y="${y}" font-size="${points}" fill="${colours.text}" ${more}>${words}</text>`;
  const words = isBox
    ? text(24, 160, 30, name, 'font-weight="700"') + text(24, 188, 18, line)
    : text(height + 12, height / 2 - 2, 24, name, 'font-weight="700"') +
      text(height + 12, height / 2 + 22, size === 'small' ? 14 : 18, line);
  const place = isBox ? 'translate(90 10) scale(1.200)' : `translate(6 0) scale(${height / 104})`;
  const button = `<g transform="translate(${isBox ? 24 : width - 132} ${isBox ? 204 : height / 2 - 17})"><rect width="108" height="34" rx="17" fill="${colours.spot}"/><text x="54" y="22" font-size="15" font-weight="700" text-anchor="middle" fill="${colours.ground}">See more</text></g>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" font-family="system-ui, sans-serif"><rect width="${width}" height="${height}" fill="${colours.ground}"/><g transform="${place}">${drawing}</g>${words}${size === 'small' ? '' : button}</svg>`;
}
