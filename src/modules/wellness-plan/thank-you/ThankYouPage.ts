import { type PageParams, PageView } from '@/lib/PageView';
import thankYou from './thankYou.html?template';

export default ({ id }: PageParams) => {
  if (String(id) === sessionStorage.getItem('sentClaim'))
    return Object.assign(new PageView(), { template: () => thankYou({ id }) });
  app.navigate('/hollenby-pet-wellness-plan/dashboard/', { replace: true });
  return undefined;
};
