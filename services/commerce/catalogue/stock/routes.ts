/*
 * Answers with the current stock of one product or variant, which drops when an order is placed.
 */
import { named, routes } from '../../../http.ts';

export const open = routes().get('/catalog/inventory/:id', (c) =>
  c.json({ item_quantity: named(c, c.var.world.catalogue).stock }),
);
