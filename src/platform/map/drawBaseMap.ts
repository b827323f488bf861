/*
 * Paints the app's own map under the markers and returns a function that takes it away again. It
 * waits for loadBaseMap, tries again after a failure, then lets drawGround fill three stacked
 * canvas panes and drawNames write above them. The shapes are created once; after a zoom,
 * fitToZoom adjusts their widths and the haze by the steps of baseMapStyle.
 */
import L from 'leaflet';
import { type BaseMap, loadBaseMap, type Place } from './baseMapData';
import { COLOURS, HAZE_OPACITY, LINE_WIDTHS, valueAt } from './baseMapStyle';
import { drawNames } from './drawNames';
import type { MapSurfaceProps } from './mapTypes';
import { SoftCanvas } from './softCircles';

/** Where the data comes from has to stand on every map: see `licences.json`. */
const CREDIT = [
  ['https://www.openstreetmap.org/copyright', 'OpenStreetMap contributors', ' (ODbL)'],
  ['https://www.geonames.org', 'GeoNames', ' (CC BY 4.0)'],
]
  .map(
    ([href, name, licence]) =>
      `<a href="${href}" target="_blank" rel="noopener">${name}</a>${licence}`,
  )
  .join(' · ');

const TIME_BETWEEN_LOADS = 1_500;

/** Draws land, water, borders and names below the markers, as soon as they have come. */
export function drawBaseMap(map: L.Map, language: MapSurfaceProps['language']): () => void {
  const removals: (() => void)[] = [];
  let nextTry: ReturnType<typeof setTimeout> | undefined;
  // Loading can't be called off, so its outcome may arrive after the removal; without this flag it
  // would still draw or set another timer.
  let isWanted = true;
  const draw = () =>
    loadBaseMap().then(
      (data) => {
        if (isWanted) removals.push(drawGround(map, data), drawNames(map, data, language));
      },
      () => {
        // The markers stand on their own until the network is back.
        if (isWanted) nextTry = setTimeout(draw, TIME_BETWEEN_LOADS);
      },
    );
  void draw();
  return () => {
    isWanted = false;
    clearTimeout(nextTry);
    for (const remove of removals) remove();
  };
}

function drawGround(map: L.Map, data: BaseMap): () => void {
  // Higher panes cover lower ones: lakes and sea lie in the lines pane and so hide haze that
  // spills over a shore. All three stay below the own position at 240, the names at 250 and the
  // markers at 600.
  const ground = addPane(map, 'ground', 201);
  const haze = addPane(map, 'haze', 202, SoftCanvas);
  const lines = addPane(map, 'lines', 203);
  const drawn = L.layerGroup().addTo(map);
  const draw = (name: string, { renderer, pane }: Pane, style: L.PathOptions) =>
    L.geoJSON(data.layer(name), {
      renderer,
      pane,
      interactive: false,
      style,
    } as L.GeoJSONOptions).addTo(drawn);

  draw('land', ground, { stroke: false, fillColor: COLOURS.land, fillOpacity: 1 });
  const { border, river, province, water } = COLOURS;
  const styled = [
    { widths: LINE_WIDTHS.border, layer: draw('land', lines, { fill: false, color: border }) },
    { widths: LINE_WIDTHS.border, layer: draw('border', lines, { color: border }) },
    {
      widths: LINE_WIDTHS.province,
      layer: draw('province', lines, { color: province, dashArray: '4 4' }),
    },
    {
      widths: LINE_WIDTHS.lake,
      isArea: true,
      layer: draw('lake', lines, { color: water, fillColor: water, fillOpacity: 1 }),
    },
    { widths: LINE_WIDTHS.river, layer: draw('river', lines, { color: river, lineCap: 'round' }) },
  ];
  // Its own colour hides the border along the coast.
  draw('sea', lines, { color: water, weight: 2, fillColor: water, fillOpacity: 1 });

  let towns: L.LayerGroup | undefined;
  let drawnZoom: number | undefined;
  const fitToZoom = () => {
    const zoom = map.getZoom();
    if (zoom === drawnZoom) return;
    drawnZoom = zoom;
    for (const { layer, widths, isArea } of styled) {
      // The last step reached counts, so a border at zoom 9.25 is 1.4 wide. A province line at 12
      // gets 0, which turns its stroke off; a lake loses its fill as well.
      const weight = valueAt(zoom, widths);
      layer.setStyle({ weight, stroke: weight > 0, ...(isArea && { fill: weight > 0 }) });
    }
    const opacity = valueAt(zoom, HAZE_OPACITY);
    // Built at the first zoom that shows haze, so a map opened at 13 or closer makes no circles
    // until someone zooms out.
    if (opacity > 0) towns ??= drawTowns(data.places, haze);
    // It would be drawn at each movement, seen or not.
    if (opacity > 0) towns?.addTo(drawn);
    else if (towns) drawn.removeLayer(towns);
    haze.element.style.opacity = String(opacity);
  };
  // The styled layers have no width for this zoom yet, and zoomend tells only of later changes.
  fitToZoom();
  map.on('zoomend', fitToZoom);
  const credit = L.control.attribution({ prefix: false }).addAttribution(`© ${CREDIT} · GSHHG`);
  credit.addTo(map);

  return () => {
    map.off('zoomend', fitToZoom);
    drawn.remove();
    credit.remove();
    for (const { element, renderer } of [ground, haze, lines]) {
      renderer.remove();
      element.remove();
    }
  };
}

type Pane = ReturnType<typeof addPane>;

/** Nobody tells where houses stand: we guess it from the number of inhabitants, denser towards the middle. */
function drawTowns(places: readonly Place[], { pane, renderer }: Pane): L.LayerGroup {
  // Radii are in metres: 25 thousand people give 400 + 200 × 5 = 1400 m and the denser 0.9, 4
  // thousand give 800 m and 0.5.
  const style = { stroke: false, fillColor: COLOURS.town, interactive: false, pane, renderer };
  return L.layerGroup(
    places.map((place) =>
      L.circle(place, {
        ...style,
        radius: 400 + 200 * Math.sqrt(place.people),
        fillOpacity: place.people > 9 ? 0.9 : 0.5,
      }),
    ),
  );
}

/**
 * The dark rules in mapStyles invert what bears map-paper and hide the haze by the class that
 * Leaflet derives from the pane's name. The padding draws half a view beyond each edge, so a short
 * drag shows no blank ground.
 */
function addPane(map: L.Map, name: string, zIndex: number, Canvas = L.Canvas) {
  const element = map.createPane(name);
  element.classList.add('map-paper');
  element.style.zIndex = String(zIndex);
  element.style.pointerEvents = 'none';
  return { element, pane: name, renderer: new Canvas({ pane: name, padding: 0.5 }) };
}
