import type { Sponsor } from '@/records/sponsor';
import type { Members, World } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    sponsors: KeptSponsor[];
  }
}

export const members: Members = {
  sponsors: createSponsors,
};

/** A sponsor as the services keep it. `logo` is the id of its picture in `world.uploads`. */
type KeptSponsor = Omit<Sponsor, 'image'> & { logo?: number };

const fernhillLogo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 60" width="400" height="120">
  <path d="M8 28h44l-6 20H14z" fill="#f7a212"/><path d="M12 28c1-10 8-14 18-14s17 4 18 14z" fill="#8a4b24"/>
  <text x="64" y="41" font-family="system-ui, sans-serif" font-size="28" font-weight="700" fill="#123f37">Fernhill</text></svg>`;

/** Creates the sponsor Fernhill, a maker of dog food, who pays for one question and one article about a dog's weight. */
function createSponsors({ uploads }: World): KeptSponsor[] {
  return [
    {
      name: 'Fernhill',
      logo: uploads.keep(new Blob([fernhillLogo], { type: 'image/svg+xml' })),
      disclaimer: 'Sponsored by Fernhill. Our experts write their answers on their own.',
      show_disclaimer: true,
      disclaimer_footer: 'Fernhill did not see this answer before you did.',
      show_disclaimer_footer: true,
      question: { id: 201 },
      article: { id: 602 },
    },
  ];
}
