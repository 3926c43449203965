import { type Call, routes } from '../http.ts';
import type { Practice } from '../own-api/practices/state.ts';
import { drawTile } from './tiles.ts';

/** The map service. It serves the pictures of the map, and finds the places of the practices. */
export const maps = routes();

maps.get('/tiles/:z/:x/:y', (c) =>
  c.body(drawTile(Number(c.req.param('x')), Number(c.req.param('y'))), 200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': 'max-age=86400',
  }),
);

maps.get('/lookup', (c) => places(c, ({ id }) => placeId(id) === c.req.query('osm_ids')));

maps.get('/search', (c) => places(c, ({ address }) => address === c.req.query('q')));

/** Returns the id that the map service uses for the place of a practice. */
const placeId = (practice: number): string => `N${1000 + practice}`;

function places(c: Call, isMeant: (practice: Practice) => boolean) {
  const known = c.var.world.practices.list.filter((one) => one.latitude && isMeant(one));
  return c.json(
    known.map(({ latitude, longitude, address }) => ({
      lat: String(latitude),
      lon: String(longitude),
      display_name: address,
    })),
  );
}
