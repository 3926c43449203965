import type { Attributes } from '@/lib/framework';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

/** One step of an article that people read step by step. */
export interface Slide {
  /** 0 for the opening text, 1 to `totalslides` for the slides, and `totalslides` + 1 for the last step. */
  currentslide: number;
  totalslides: number;
  title?: string;
  text?: string;
  image?: string;
  caption?: string;
}

/** Returns the middle of the analytics event's name, such as "share" in "article-share-slide". */
function closingType(): 'share' | 'download' | 'subscribe' {
  if (localStorage.getItem('access_token')) return 'share';
  const isPhone = DeviceDetectionManager.isAndroid() || DeviceDetectionManager.isIOS();
  return isPhone && !DeviceDetectionManager.isNativeApp() ? 'download' : 'subscribe';
}

/** The steps of an article: the opening text, the slides, and a last step that asks for the reader's opinion. */
export const ArticleManager = {
  /** Returns the number of the last step. An article without slides has only step 0. */
  lastSlide: ({ slides }: Attributes): number => (slides?.length ? slides.length + 1 : 0),

  getSlide(article: Attributes, index: number, picture?: string): Slide {
    const { slides = [], description } = article;
    const place = { currentslide: index, totalslides: slides.length };
    if (index === 0) return { ...place, text: description, image: picture };
    if (index > slides.length) return ArticleManager.getExtraSlide(article);
    const { title, text, caption, image_path } = slides[index - 1];
    return { ...place, title, text, caption, image: image_path?.thumbnails?.normal };
  },

  /** Returns the last step, and reports to analytics that a reader has reached it. */
  getExtraSlide({ title, slides }: Attributes): Slide {
    AnalyticsManager.event(`article-${closingType()}-slide`, 'render', '');
    return { title, currentslide: slides.length + 1, totalslides: slides.length };
  },
};
