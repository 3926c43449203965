import type { Pack } from './pictures/packs.ts';

export interface Deal {
  title: string;
  description: string;
  url: string;
  /** The product in the picture. A deal without it has no picture. */
  pack?: Pack;
}

export const deals: Deal[] = [
  {
    title: '20% off your first bag of Fernhill',
    description:
      'For new customers, on every dry food for dogs. The code BRINDLO20 is good until the end of the month.',
    url: 'https://fernhill.example/brindlo',
    pack: { form: 'bag', brand: 'Fernhill', colour: 'pine' },
  },
  {
    title: 'A free toy with every cat tree',
    description: 'Choose a tree by Cloverline, and a feather wand comes along in the parcel.',
    url: 'https://cloverline.example/brindlo',
    pack: { form: 'tower', brand: 'Cloverline', colour: 'lagoon', accent: 'coral' },
  },
  {
    title: 'Two shampoos, one price',
    description: 'Moss & Muddle for muddy dogs: take a second bottle for your bath bag.',
    url: 'https://mossandmuddle.example/brindlo',
    pack: { form: 'bottle', brand: 'Moss & Muddle', colour: 'leaf', accent: 'clay' },
  },
  {
    title: 'First lesson for free',
    description: 'Try an online puppy class with a trainer near you, from your own living room.',
    url: 'https://goodstart.example/brindlo',
  },
];
