import { type PageModule, PageView } from '@/lib/PageView';
import thankYou from './thankYou.html?template';

export default {
  onCreate({ id }) {
    if (String(id) === sessionStorage.getItem('sentClaim'))
      return new PageView().open().fill(thankYou({ id }));
    app.navigate('/hollenby-pet-wellness-plan/dashboard/', { replace: true });
    return undefined;
  },
} satisfies PageModule;
