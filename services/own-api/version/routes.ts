import { answer, routes } from '../../http.ts';

export const open = routes().get('/api/version/:version/check', (c) => answer(c, c.var.world.appUpdate));
