import type { PageModule } from '@/lib/PageView';
import { ArticleModel } from '@/shared/models/ArticleModel';
import { ArticleView } from './ArticleView';

export default {
  onCreate: ({ id = false, slug = false, slide, fullview, quiz }) => {
    const currentslide = Math.trunc(Number(slide)) || 0;
    const model = new ArticleModel({ id, slug, currentslide });
    return new ArticleView({ model, fullView: !!fullview, quiz }).renderPage();
  },
} satisfies PageModule;
