import { config } from '@/config';
import { t } from '@/lib/phrases';

export interface FooterLink {
  text: string;
  /** Without an address, the entry is the button for privacy choices. The consent tool handles its clicks. */
  address?: string;
}

export interface FooterGroup {
  title: string;
  address?: string;
  links: FooterLink[];
}

const link = (text: string, address: string): FooterLink => ({ text, address });
const phrase = (name: string, address: string): FooterLink => link(t(`footer.${name}`), address);
const ask = link('Raz i Zoz', '/question/new/');

/** Returns the links in the footer. They depend on the feature toggles and on the kind of account. */
export function footerGroups(isExpert: boolean): FooterGroup[] {
  const { SERVICES, SHOP } = config.toggleConfig;
  const services: FooterGroup = {
    title: 'Services',
    address: '/services/',
    links: [
      ...(isExpert ? [] : [ask]),
      link('House Calls', '/services/house-call-veterinarians/'),
      link('Grooming', '/services/grooming/'),
      link('Vet Services', '/services/vet-services/'),
      link('Dog Training', '/services/dog-training/'),
      link('Day Care', '/services/day-care/'),
    ],
  };
  const shop: FooterGroup = {
    title: 'Shop',
    links: [
      link('Cat', '/shop/categories/cat/5588/'),
      link('Dog', '/shop/categories/dog/5589/'),
      link('Food', '/shop/catalog/?keyword=food'),
      link('Treats', '/shop/catalog/?keyword=treats'),
    ],
  };
  const content: FooterGroup = {
    title: 'Content',
    links: [
      phrase('education-center', '/educational-center/'),
      ...[
        'answers',
        'health',
        'behavior-and-training',
        'nutrition',
        'care',
        'treatments-and-prevention',
        'breeds',
        'news',
      ].map((name) => phrase(name, `/educational-center/${name}/`)),
    ],
  };
  const tools: FooterGroup = {
    title: 'Tools',
    links: [
      ...(SERVICES || isExpert ? [] : [ask]),
      phrase('health-wt', '/healthy-weight-calculator/'),
      phrase('hollenby-insurance', config.constants.HOLLENBY_INSURANCE_HOME_PAGE),
    ],
  };
  const contact = phrase('contact', '/contact-us/');
  const information: FooterGroup = {
    title: 'Information',
    links: [
      ...(SHOP ? [contact] : []),
      phrase('about', '/about/'),
      phrase('advertisers', '/advertisers/'),
      ...(SHOP ? [phrase('faqs', '/faqs/'), phrase('return-policy', '/return-policy/')] : []),
      phrase('privacy-policy', '/privacy-policy/'),
      ...(config.constants.CONSENT_SCRIPT ? [{ text: t('footer.california-residents') }] : []),
      phrase('disclaimer', '/disclaimer/'),
      contact,
    ],
  };
  return [...(SERVICES ? [services] : []), ...(SHOP ? [shop] : []), content, tools, information];
}
