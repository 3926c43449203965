import type { Map as LeafletMap } from 'leaflet';
import type { PageView } from '@/lib/PageView';

const center = { latitude: 32.869523, longitude: -117.2075428 };

/** Draws the area in and around San Diego where the vets make house calls; `corners` are latitudes and longitudes. */
export async function drawServiceArea(page: PageView, corners: [number, number][]): Promise<LeafletMap> {
  const { drawMap, shadeArea } = await page.when(import('@/platform/maps'));
  const roads = page.own(drawMap(page.$('.services__map')[0]!, center, { zoom: 9 }));
  shadeArea(
    roads,
    corners.map(([latitude, longitude]) => ({ latitude, longitude })),
  );
  return roads;
}
