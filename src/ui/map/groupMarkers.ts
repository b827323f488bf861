import Supercluster from 'supercluster';
import type { Coordinate, Region } from '@/platform/map/mapTypes';

/** From this zoom level on every marker stands by itself. */
const LAST_GROUPED_ZOOM = 16;
/** In pixels, of the square pictures that maps are made of. */
const TILE = 256;
/** Around markers that share one place. */
const SPREAD = 30;

export type Group = {
  id: number;
  coordinate: Coordinate;
  count: number;
  /** Where it falls apart. */
  region: Region;
};

export type MarkerIndex = ReturnType<typeof indexMarkers>;

/** Sorts markers once, so that those of any view are found at once. */
export function indexMarkers(coordinates: readonly Coordinate[], radius: number) {
  const index = new Supercluster<{ position: number }>({
    radius,
    extent: TILE,
    maxZoom: LAST_GROUPED_ZOOM,
  });
  index.load(
    coordinates.map(({ latitude, longitude }, position) => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
      properties: { position },
    })),
  );
  return index;
}

/** What to draw in a view: single markers by their position in the list, and groups of those that would overlap. */
export function groupMarkers(index: MarkerIndex, region: Region, width: number) {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const zoom = getZoom(longitudeDelta, width);
  // A little more than is in sight: what comes in with the finger is there already.
  const found = index.getClusters(
    [
      longitude - longitudeDelta * 0.75,
      latitude - latitudeDelta * 0.75,
      longitude + longitudeDelta * 0.75,
      latitude + latitudeDelta * 0.75,
    ],
    zoom,
  );
  const groups: Group[] = [];
  const singles: { position: number; coordinate: Coordinate }[] = [];
  for (const { geometry, properties } of found) {
    const [lng = 0, lat = 0] = geometry.coordinates;
    const coordinate = { latitude: lat, longitude: lng };
    if ('cluster' in properties) {
      const id = properties.cluster_id;
      const closer = 2 ** (index.getClusterExpansionZoom(id) - zoom);
      groups.push({
        id,
        coordinate,
        count: properties.point_count,
        region: {
          ...coordinate,
          latitudeDelta: latitudeDelta / closer,
          longitudeDelta: longitudeDelta / closer,
        },
      });
    } else singles.push({ position: properties.position, coordinate });
  }
  const isClose = zoom > LAST_GROUPED_ZOOM;
  return { groups, singles: isClose ? spreadOut(singles, longitudeDelta / width) : singles };
}

/** Whole levels only; the views of browsers lie exactly on one. */
const getZoom = (longitudeDelta: number, width: number) =>
  Math.max(0, Math.floor(Math.log2((360 * width) / (TILE * longitudeDelta)) + 0.01));

/** A shop, its pick-up point and its pumps can have one address: they stand in a circle around it. */
function spreadOut<Marker extends { coordinate: Coordinate }>(
  markers: Marker[],
  degreesPerPixel: number,
): Marker[] {
  const byPlace = new Map<string, Marker[]>();
  for (const marker of markers) {
    const { latitude, longitude } = marker.coordinate;
    const place = `${latitude.toFixed(5)},${longitude.toFixed(5)}`;
    byPlace.set(place, [...(byPlace.get(place) ?? []), marker]);
  }
  return [...byPlace.values()].flatMap((neighbours) => {
    if (neighbours.length === 1) return neighbours;
    return neighbours.map((marker, turn) => {
      const angle = (2 * Math.PI * turn) / neighbours.length;
      const { latitude, longitude } = marker.coordinate;
      const distance = SPREAD * degreesPerPixel;
      const shrink = Math.cos((latitude * Math.PI) / 180);
      return {
        ...marker,
        coordinate: {
          latitude: latitude + distance * shrink * Math.sin(angle),
          longitude: longitude + distance * Math.cos(angle),
        },
      };
    });
  });
}
