import { videoCover } from '@/views/videoCover';
import type { Section } from './SectionsView';

/** Returns the section that invites people to the membership, with a video about it. */
export const membershipSection = (name: string, link: string): Section => ({
  name,
  link,
  title: 'Become a Member',
  text: [
    'One monthly price for all pets of your household, however many there are: lower prices in our stores, and vets to ask at any hour.',
  ],
  actions: [
    {
      label: 'Learn More About Membership',
      address: '/membership/',
      report: 'Learn More About Membership',
      interest: true,
    },
  ],
  media: videoCover({
    video: 'https://www.youtube.com/watch?v=brindlo-membership',
    picture: `${assets_url}images/services/cat-and-dog.svg`,
    about: 'Become a Member',
  }),
});
