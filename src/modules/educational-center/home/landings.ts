import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { get } from '@/lib/utilities';
import type { Landing } from '../shared/utils/EducationalCenterManager';
import type { ListKind } from '../shared/views/PagedListView';
import { resultBlocks } from '../shared/views/ResultBlockView';

interface Featured {
  href: string;
  title: string;
  picture?: string;
  /** Shown above the title. */
  topic?: string;
  /** Shown below the title. */
  text?: string;
}

interface LandingPage {
  title(): string;
  featured(record: Attributes): Featured | undefined;
  recents: ListKind;
  /** Only for the dog page and the cat page. */
  animal?: 'dog' | 'cat';
}

const article = ({ slug, title, specialty, image_path }: Attributes): Featured => ({
  href: `/article/${encodeURIComponent(slug)}/`,
  title,
  topic: specialty?.name,
  picture: get('thumbnails.normal', image_path) || `${assets_url}images/article-wo-photo.jpg`,
});

const breed = ({ slug, name, breed_image }: Attributes): Featured => ({
  href: `/breed/${encodeURIComponent(slug)}/`,
  title: `Life with a ${name}`,
  picture: breed_image?.file,
});

const canIGive = ({ slug, pet_type, title, sub_title, image }: Attributes): Featured => ({
  href: `/canigive/${encodeURIComponent(pet_type?.slug)}/${encodeURIComponent(slug)}/`,
  title,
  text: sub_title,
  picture: get('thumbnails.medium', image),
});

const question = ({
  id,
  question: title,
  specialty,
  question_photos = [],
}: Attributes): Featured | undefined =>
  title && {
    href: `/question/?id=${encodeURIComponent(id)}`,
    title,
    topic: specialty?.name,
    picture: get(
      'image.thumbnails.normal',
      question_photos.find(({ visibility }: Attributes) => visibility === 3),
    ),
  };

const { articles, breeds, can_i_give, questions } = resultBlocks;

const ofAnimal = (animal: 'dog' | 'cat', title: string): LandingPage => ({
  title: () => title,
  featured: article,
  animal,
  recents: { ...articles, pageKey: `${animal}Page`, address: `/educational-center/${animal}/` },
});

/** The landing pages, by their part of the educational center. */
export const landings: Record<Landing, LandingPage> = {
  questions: { title: () => 'Answers', featured: question, recents: questions },
  articles: { title: () => 'Articles', featured: article, recents: articles },
  breed: { title: () => 'Breeds', featured: breed, recents: breeds },
  canigive: {
    title: () => t('landing.canigive'),
    featured: canIGive,
    recents: { ...can_i_give, address: '/educational-center/canigive/' },
  },
  dog: ofAnimal('dog', 'Dog Center'),
  cat: ofAnimal('cat', 'Cat Center'),
};
