import type { PageView } from '@/lib/PageView';
import { LoggerManager } from '@/util/LoggerManager';

const center = { latitude: 32.869523, longitude: -117.2075428 };

/** Draws a map of the area in which vets make house calls. Each of the `corners` is a latitude and a longitude. */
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
    // The page can do without the map, because its text also describes the area.
    place.remove();
    LoggerManager.send(failure as Error);
  }
}
