import type { Attributes } from '@/lib/framework';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

/** A step of an article that is read step by step. */
export interface Slide {
  /** 0 is the opening, one more than there are slides the end. */
  currentslide: number;
  totalslides: number;
  title?: string;
  text?: string;
  image?: string;
  caption?: string;
}

/** What a reader could do after the last slide; only analytics makes a difference. */
function closingType(): 'share' | 'download' | 'subscribe' {
  if (localStorage.getItem('access_token')) return 'share';
  const isPhone = DeviceDetectionManager.isAndroid() || DeviceDetectionManager.isIOS();
  return isPhone && !DeviceDetectionManager.isNativeApp() ? 'download' : 'subscribe';
}

/** An article in steps: the opening text, its slides, and an end that asks what the reader thinks. */
export const ArticleManager = {
  /** The last step there is: an article without slides has only one. */
  lastSlide: ({ slides }: Attributes): number => (slides?.length ? slides.length + 1 : 0),

  getSlide(article: Attributes, index: number, picture?: string): Slide {
    const { slides = [], description } = article;
    const place = { currentslide: index, totalslides: slides.length };
    if (index === 0) return { ...place, text: description, image: picture };
    if (index > slides.length) return ArticleManager.getExtraSlide(article);
    const { title, text, caption, image_path } = slides[index - 1];
    return { ...place, title, text, caption, image: image_path?.thumbnails?.normal };
  },

  /** The end, which is reported whenever someone reaches it. */
  getExtraSlide({ title, slides }: Attributes): Slide {
    AnalyticsManager.event(`article-${closingType()}-slide`, 'render', '');
    return { title, currentslide: slides.length + 1, totalslides: slides.length };
  },
};
