/*
 * Writes the names of places, waters, countries and airports as unclickable markers in a pane of
 * their own, and starts over after each movement. The inner draw goes through the groups by
 * importance; put measures a text, turns it down if its box touches one in taken, and otherwise
 * claims the spot. Whoever comes first wins, so the order of the calls decides what is seen.
 */
import L from 'leaflet';
import { type BaseMap, inLanguage, type Place } from './baseMapData';
import { COLOURS, NAME_SIZES, NAMED_FROM_ZOOM } from './baseMapStyle';
import type { MapSurfaceProps } from './mapTypes';

type Style = Partial<CSSStyleDeclaration>;
type Box = { x: number; y: number; width: number; height: number };

const WATER: Style = { color: COLOURS.waterName, fontStyle: 'italic', fontWeight: '500' };
const COUNTRY: Style = { color: COLOURS.border, letterSpacing: '3px' };

/** Writes the names of what is in sight, the important ones first: a name that would touch another one stays away. */
export function drawNames(
  map: L.Map,
  { places, airports, labels, rivers }: BaseMap,
  language: MapSurfaceProps['language'],
): () => void {
  const pane = map.createPane('names');
  pane.classList.add('map-paper');
  pane.style.zIndex = '250';
  pane.style.pointerEvents = 'none';
  pane.ariaHidden = 'true';
  const names = L.layerGroup().addTo(map);
  let taken: Box[] = [];

  function put(at: L.LatLngExpression, text: string, size: number, style: Style): boolean {
    const { x, y } = map.latLngToContainerPoint(at);
    // Half sizes around the centre, with 5 and 4 pixels of air: a text 80 wide at size 16 gets 45
    // by 12.
    const box = { x, y, width: measure(text, size) / 2 + 5, height: size / 2 + 4 };
    if (taken.some((other) => touches(box, other))) return false;
    taken.push(box);
    const html = document.createElement('span');
    html.className = 'map-name';
    html.textContent = text;
    // The font shorthand resets weight and slant, so it has to come before the style that sets
    // them.
    Object.assign(html.style, { font: fontOf(size), ...style });
    const icon = L.divIcon({ className: '', iconSize: [0, 0], html });
    L.marker(at, { icon, interactive: false, keyboard: false, pane: 'names' }).addTo(names);
    return true;
  }

  function putPlaces(zoom: number, isWanted: (place: Place) => boolean) {
    const view = map.getBounds();
    for (const place of places) {
      const { rank, isAbroad, name } = place;
      if (!isWanted(place) || zoom < (NAMED_FROM_ZOOM[rank] ?? 0) || !view.contains(place))
        continue;
      put(place, inLanguage(name, language), (NAME_SIZES[rank] ?? 11) + (zoom > 10 ? 1 : 0), {
        color: COLOURS.name,
        opacity: isAbroad ? '0.55' : '1',
        fontWeight: rank < 4 ? '600' : '500',
      });
    }
  }

  /** Each river once, where it comes nearest to the middle of the view. */
  function putRivers() {
    const view = map.getBounds().pad(-0.1);
    const centre = map.getCenter();
    // A name is added only once it has been written, so if one stretch finds no room, a later
    // river of the same name still gets its chance.
    const named = new Set<string>();
    for (const river of rivers) {
      const name = inLanguage(river.name, language);
      if (named.has(name)) continue;
      const inView = river.points
        .map((point) => L.latLng(point))
        .filter((point) => view.contains(point))
        .toSorted((one, other) => one.distanceTo(centre) - other.distanceTo(centre));
      // Neighbouring points tend to collide with the same names. Taking every fourth, and at most
      // 40, spreads the tries and limits the work.
      const tries = inView.filter((_, position) => position % 4 === 0).slice(0, 40);
      if (tries.some((point) => put(point, name, 11, WATER))) named.add(name);
    }
  }

  const draw = () => {
    names.clearLayers();
    // Boxes are in pixels of the view, so after a movement the old ones mean nothing and would
    // block free spots.
    taken = [];
    const zoom = map.getZoom();
    putPlaces(zoom, ({ rank }) => rank <= 3);
    if (zoom < 10) {
      for (const { kind, name, ...at } of labels) {
        const text = inLanguage(name, language);
        if (kind === 'sea') put(at, text, 13, WATER);
        else put(at, text.toUpperCase(), 11, COUNTRY);
      }
    } else {
      for (const airport of airports)
        put(airport, `✈\uFE0E ${inLanguage(airport.name, language)}`, 11, { color: WATER.color });
    }
    putPlaces(zoom, ({ rank }) => rank > 3);
    if (zoom >= 8) putRivers();
  };
  draw();
  map.on('moveend', draw);
  return () => {
    map.off('moveend', draw);
    names.remove();
    pane.remove();
  };
}

/**
 * Two half sizes add up to the distance that centres must keep: with widths 45 and 30, names 70
 * apart overlap sideways, at 75 they don't. Both directions must overlap to count.
 */
const touches = (one: Box, other: Box) =>
  Math.abs(one.x - other.x) < one.width + other.width &&
  Math.abs(one.y - other.y) < one.height + other.height;

const fontOf = (size: number) => `600 ${size}px system-ui, sans-serif`;

let pen: CanvasRenderingContext2D | null | undefined;

function measure(text: string, size: number): number {
  pen ??= document.createElement('canvas').getContext('2d');
  // Without a canvas context the width is estimated: 10 letters at size 11 count as 66 pixels.
  if (!pen) return text.length * size * 0.6;
  pen.font = fontOf(size);
  return pen.measureText(text).width;
}
