import { type Call, routes } from '../http.ts';
import { type Campaign, campaigns, drawBanner, type Size, sizes } from './pictures.ts';
import type { AdReport } from './state.ts';

/** The ads gateway, the pictures of its banners, and the sponsors' sites that the banners link to. */
export const ads = routes();

/** The banner for each place on a page. The id of an ad slot ends with the name of its place, such as "-top". */
const places: [ending: string, member: string, layout: 'desktop' | 'mobile', Campaign, Size][] = [
  ['-top', 'top', 'desktop', 'fernhill', 'wide'],
  ['-bottom', 'bottom', 'desktop', 'cloverline', 'wide'],
  ['-aside', 'aside', 'desktop', 'cloverline', 'box'],
  ['-mobile', 'mobileTop', 'mobile', 'cloverline', 'small'],
  ['-mobile-small', 'mobileBottom', 'mobile', 'fernhill', 'small'],
];

function banner(c: Call, campaign: Campaign, size: Size) {
  const site = `${new URL(c.req.url).origin}/-/ads`;
  const { name, line } = campaigns[campaign];
  return {
    id: `${campaign}-${size}`,
    linkUrl: `${site}/sponsors/${campaign}`,
    imageUrl: `${site}/pictures/${campaign}/${size}`,
    size: sizes[size],
    altText: `${name}: ${line}`,
  };
}

ads.post('/prod/banners', (c) => {
  const { bannerSlotIds } = c.var.call.body.data as { bannerSlotIds: Record<string, string | null> };
  const slots = Object.values(bannerSlotIds);
  const booked = places.filter(([ending]) => slots.some((slot) => slot?.endsWith(ending)));
  const composeBanners = Object.fromEntries(
    booked.map(([, member, layout, campaign, size]) => [member, { [layout]: banner(c, campaign, size) }]),
  );
  return c.json({ composeBanners });
});

ads.post('/prod/impressions', (c) => {
  c.var.world.ads.impressions.push(c.var.call.body as unknown as AdReport);
  return c.json({});
});

ads.post('/prod/clicks', (c) => {
  c.var.world.ads.clicks.push(c.var.call.body as unknown as AdReport);
  return c.json({});
});

ads.get('/pictures/:campaign/:size', (c) => {
  const { campaign, size } = c.req.param();
  if (!(campaign in campaigns && size in sizes)) return c.notFound();
  return c.body(drawBanner(campaign as Campaign, size as Size), 200, { 'Content-Type': 'image/svg+xml' });
});

ads.get('/sponsors/:campaign', (c) => {
  const sponsor = campaigns[c.req.param('campaign') as Campaign];
  return sponsor
    ? c.html(`<title>${sponsor.name}</title><h1>${sponsor.name}</h1><p>${sponsor.line}</p>`)
    : c.notFound();
});
