import { answer, named, signedInRoutes } from '../../http.ts';
import { picture } from '../../uploads/index.ts';

export const signedIn = signedInRoutes();

signedIn.get('/api/forum/questions/:id/promotions', (c) => {
  named(c, c.var.world.questions);
  const list = c.var.world.promotions.map(({ picture: kept, ...promotion }) => ({
    ...promotion,
    image_path: kept && picture(c, kept),
  }));
  return answer(c, list);
});
