import type { PageParams } from '@/lib/PageView';
import { ArticleModel } from '@/shared/models/ArticleModel';
import { ArticleView } from './ArticleView';

export default ({ id, slug, slide, fullview, quiz }: PageParams) => {
  const currentslide = Math.trunc(Number(slide)) || 0;
  const model = new ArticleModel({ id, slug, currentslide });
  return new ArticleView({ model, fullView: !!fullview, quiz });
};
