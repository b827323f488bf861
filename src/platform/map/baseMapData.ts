/*
 * Loads the base map's GeoJSON once for the whole app and reshapes it for drawing. Callers of
 * loadBaseMap share one promise, and read then sorts the features by their layer property. Shapes
 * stay GeoJSON for L.geoJSON, while places, airports, labels and rivers become flat lists with
 * latitude first. Names keep their languages until inLanguage picks one at the moment of writing.
 */
import type { FeatureCollection, LineString, MultiLineString, MultiPoint } from 'geojson';
import type { MapSurfaceProps } from './mapTypes';

type Language = MapSurfaceProps['language'];

/** In all languages, or in Dutch, French and English. */
type Name = string | readonly string[];

export type Place = {
  lat: number;
  lng: number;
  rank: number;
  isAbroad: boolean;
  /** In thousands. */
  people: number;
  name: Name;
};

export type River = { name: Name; points: [lat: number, lng: number][] };
export type Label = { lat: number; lng: number; kind: string; name: Name };

const LANGUAGES: readonly Language[] = ['nl', 'fr', 'en'];

/**
 * A list is read in the order of LANGUAGES, so 'en' takes name[2]; if that entry is absent, the
 * first one stands in.
 */
export const inLanguage = (name: Name, language: Language) =>
  typeof name === 'string' ? name : (name[LANGUAGES.indexOf(language)] ?? name[0] ?? '');

/** What the file covers, in degrees. Beyond it there is nothing to see. */
export const COVERED: [southWest: [number, number], northEast: [number, number]] = [
  [48.8, 1.8],
  [52, 7.2],
];

let loaded: Promise<BaseMap> | undefined;
export type BaseMap = ReturnType<typeof read>;

/** Fetched when the first map is shown. A failed attempt doesn't count. */
export function loadBaseMap(): Promise<BaseMap> {
  loaded ??= import('./baseMap.json').then(
    (file) => read((file.default ?? file) as unknown as FeatureCollection),
    (error: unknown) => {
      // Forgetting the failed promise lets the next call import anew; throwing again tells those
      // who already wait, and drawBaseMap then sets its timer.
      loaded = undefined;
      throw error;
    },
  );
  return loaded;
}

function read({ features }: FeatureCollection) {
  const layer = (name: string) => features.filter(({ properties }) => properties?.layer === name);
  // One feature holds many points. Names and people are matched to them by position, so these
  // lists must keep the same order; rank and abroad count for the whole feature.
  const points = (name: string) =>
    layer(name).flatMap(({ geometry, properties }) =>
      (geometry as MultiPoint).coordinates.map(([lng = 0, lat = 0], position) => ({
        lat,
        lng,
        name: properties!.names?.[position] as Name,
        people: (properties!.people?.[position] ?? 0) as number,
        rank: properties!.rank as number,
        isAbroad: Boolean(properties!.abroad),
      })),
    );
  return {
    layer: (name: string): FeatureCollection => ({
      type: 'FeatureCollection',
      features: layer(name),
    }),
    places: points('place') satisfies Place[],
    airports: points('airport') satisfies Place[],
    labels: layer('label').map(({ geometry, properties }): Label => {
      const [lng = 0, lat = 0] = (geometry as unknown as { coordinates: number[] }).coordinates;
      return { lat, lng, kind: properties!.kind, name: properties!.name };
    }),
    rivers: layer('river')
      .filter(({ properties }) => properties?.name)
      .map(({ geometry, properties }): River => {
        const { coordinates, type } = geometry as LineString | MultiLineString;
        // The parts of a river can be joined into one list because drawNames takes the points as
        // spots for a name, not as a line to draw.
        const line = type === 'LineString' ? coordinates : coordinates.flat();
        return { name: properties!.name, points: line.map(([lng = 0, lat = 0]) => [lat, lng]) };
      }),
  };
}
