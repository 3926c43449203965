import { type PageModule, PageView } from '@/lib/PageView';
import thankYou from './thankYou.html?template';

export default {
  onCreate: ({ id }) => new PageView().open().fill(thankYou({ id })),
} satisfies PageModule;
