// Import this module on demand, because the map library is large.
import { divIcon, type Map as LeafletMap, map, marker, polygon, tileLayer } from 'leaflet';
import 'leaflet/dist/leaflet.css';
import _ from 'underscore';
import { config } from '@/config';
import { get } from '@/lib/api';
import pin from './mapPin.html?template';
import './maps.scss';

const { MAP_TILES_URL, MAP_CREDIT, MAP_PLACES_URL } = config.constants;

export interface Point {
  latitude: number;
  longitude: number;
}

export interface Place extends Point {
  /** The address in one line, as the map service writes it. */
  address: string;
}

interface MapOptions {
  /** 15 shows a few streets, 9 a county. */
  zoom?: number;
  /** True when people can't drag the map. */
  isStill?: boolean;
}

const pair = ({ latitude, longitude }: Point): [number, number] => [latitude, longitude];

/** Draws a road map that fills its element: `const roads = this.own(drawMap(element, center))`. */
export function drawMap(
  element: HTMLElement,
  center: Point,
  { zoom = 15, isStill = false }: MapOptions = {},
): LeafletMap {
  // The mouse wheel scrolls the page, not the map.
  const roads = map(element, { scrollWheelZoom: false, dragging: !isStill, trackResize: false });
  roads.attributionControl.setPrefix(false);
  tileLayer(MAP_TILES_URL, { maxZoom: 19, attribution: _.escape(MAP_CREDIT) }).addTo(roads);
  // The element can change its size without the window, for example when its page is shown again.
  const watcher = new ResizeObserver(() => roads.invalidateSize());
  watcher.observe(element);
  roads.on('unload', () => watcher.disconnect());
  return roads.setView(pair(center), zoom);
}

/**
 * Marks a place. A tap on the mark opens a small window with `content`, which is HTML. The returned function opens the
 * same window.
 */
export function markPlace(roads: LeafletMap, point: Point, name: string, content: string): () => void {
  const icon = divIcon({ className: 'mapPin', html: pin(), iconSize: [44, 44], iconAnchor: [22, 40] });
  const mark = marker(pair(point), { icon, title: name })
    .addTo(roads)
    .bindPopup(content, { className: 'mapWindow', minWidth: 180, maxWidth: 180, offset: [0, -28] });
  return () => void mark.openPopup();
}

/** Shades the area between these corners. */
export function shadeArea(roads: LeafletMap, corners: Point[]): void {
  polygon(corners.map(pair), { className: 'mapArea' }).addTo(roads);
}

/** Finds a place by its address, or by its id in the map service. Returns undefined when there is no such place. */
export async function findPlace({
  id,
  address,
}: {
  id?: string;
  address?: string;
}): Promise<Place | undefined> {
  const query = id ? { osm_ids: id } : { q: address, limit: 1 };
  const places = await get<{ lat: string; lon: string; display_name: string }[]>(
    `${MAP_PLACES_URL}/${id ? 'lookup' : 'search'}`,
    { format: 'jsonv2', ...query },
    { quiet: true },
  );
  const [place] = places;
  return place && { latitude: Number(place.lat), longitude: Number(place.lon), address: place.display_name };
}
