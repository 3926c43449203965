import type { PageView } from '@/lib/PageView';
import { LoggerManager } from '@/util/LoggerManager';

const center = { latitude: 32.869523, longitude: -117.2075428 };

/** Draws the area in and around San Diego where the vets make house calls; `corners` are latitudes and longitudes. */
export async function drawServiceArea(page: PageView, corners: [number, number][]): Promise<void> {
  const place = page.$('.services__map');
  try {
    const { drawMap, shadeArea } = await page.when(import('@/platform/maps'));
    const roads = page.own(drawMap(place[0]!, center, { zoom: 9 }));
    shadeArea(
      roads,
      corners.map(([latitude, longitude]) => ({ latitude, longitude })),
    );
  } catch (failure) {
    // The page says in words where the vets go.
    place.remove();
    LoggerManager.send(failure as Error);
  }
}
