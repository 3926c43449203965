import { answer, named, signedInRoutes } from '../../http.ts';
import { picture } from '../../uploads/index.ts';

/** Veterinary practices. */
export const signedIn = signedInRoutes();

signedIn.get('/api/users/me/practices/match', (c) =>
  answer(c, c.var.world.practices.matching(c.var.account)),
);

signedIn.get('/api/practices/:id/experts', (c) => {
  const practice = named(c, c.var.world.practices);
  const experts = c.var.world.accounts.list.filter(
    (account) => account.kind === 'stylers' && account.practice?.id === practice.id,
  );
  const list = experts.map(({ id, first_name, last_name }) => {
    const { picture: kept, expert } = c.var.world.profiles.of(id);
    const { new_thread_price, stats } = expert;
    const user = { id, first_name, last_name, avatar_image: kept && picture(c, kept) };
    return { id, user, status: 1, new_thread_price, ...stats };
  });
  return answer(c, list);
});
