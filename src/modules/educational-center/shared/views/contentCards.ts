import { type Attributes, View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { ellipses, get } from '@/lib/utilities';
import articleItem from './articleItem.html?template';
import contentCard from './contentCard.html?template';

interface Card {
  href: string;
  title: string;
  picture?: string;
  alt?: string;
  subtitle?: string;
  text?: string;
  facts?: [name: string, value: string][];
  more?: string;
}

const path = (...parts: unknown[]) => `/${parts.map((part) => encodeURIComponent(String(part))).join('/')}/`;

/** Cuts a text after 120 characters. A text of exactly 120 characters gets "..." too, although nothing is cut. */
const short = (text?: string): string =>
  text && text.length >= 120 ? `${text.slice(0, 120)}...` : text || '';

const readMore = () => t('educationalCenter.related.button.readmore');

const breedCard = ({ slug, name, breed_group, description, breed_image }: Attributes): Card => ({
  href: path('breed', slug),
  title: name,
  subtitle: breed_group?.title,
  text: ellipses(description ?? '', 120),
  more: readMore(),
  picture: get('thumbnails.small', breed_image),
  alt: name,
});

const canIGiveCard = ({ slug, pet_type, title, sub_title, image }: Attributes): Card => ({
  href: path('canigive', pet_type?.slug, slug),
  title,
  text: sub_title,
  more: t('canigive.related.readMore'),
  picture: image?.file,
  alt: sub_title,
});

const conditionCard = (condition: Attributes): Card => {
  const { slug, name, pet_type, medical_term, conditions_is_common, severity_summary, image } = condition;
  const facts: [string, string][] = [
    [t('educationalCenter.related.conditions.very.common'), conditions_is_common],
    [t('educationalCenter.related.conditions.severity'), severity_summary],
  ];
  return {
    href: path(pet_type?.slug, 'condition', slug),
    title: name,
    subtitle: medical_term && `${t('educationalCenter.related.conditions.called')} ${medical_term}`,
    text: short(condition['short_description']),
    facts: facts.filter(([, value]) => value),
    more: readMore(),
    picture: get('thumbnails.medium', image),
    alt: name,
  };
};

const medicationCard = ({ slug, name, technical_term, short_description, image }: Attributes): Card => ({
  href: path('pet-medication', slug),
  title: name,
  subtitle: technical_term,
  text: short(short_description),
  more: readMore(),
  picture: get('thumbnails.medium', image),
  alt: name,
});

const newBreedCard = ({ slug, name, breed_image }: Attributes): Card => ({
  href: path('breed', slug),
  title: name,
  picture: get('thumbnails.small', breed_image),
  alt: '',
});

/** Returns the class of a list item that shows a record as a card. */
const entryOf = (cardOf: (record: Attributes) => Card) =>
  class extends View {
    override preinitialize(): void {
      this.tagName = 'li';
      this.template = (record = {}) => contentCard({ card: cardOf(record) });
    }
  };

export const RelatedBreedView = entryOf(breedCard);
export const RelatedCanIGiveItemView = entryOf(canIGiveCard);
export const RelatedConditionView = entryOf(conditionCard);
export const RelatedMedicationView = entryOf(medicationCard);
export const NewBreedView = entryOf(newBreedCard);

export class RelatedArticleView extends View {
  override preinitialize(): void {
    this.tagName = 'li';
    this.template = (article) => articleItem({ article });
  }
}
