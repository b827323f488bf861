/**
 * Adds the map's rules to the page once, for all maps on it. Other code steers them through class
 * names, data-dark and --covered. Dark inverts the drawn ground, tiles and names but leaves the
 * markers' colours alone, and --covered lifts the credit above what hides the bottom edge. A class
 * or pane name that changes elsewhere has to change in the rules too.
 */
export const MAP_CLASS = 'map';
export const OWN_POSITION_CLASS = 'map-own-position';

/** What the map library needs of its style sheet, and how our own parts look. */
const RULES = `
.map { position: absolute; inset: 0; overflow: hidden; user-select: none; cursor: grab; touch-action: none;
  background: #eceef3; font: 500 12px system-ui, sans-serif; isolation: isolate; }
.map[data-ring-inside]:focus-visible::after { z-index: 1001; }
.map.leaflet-dragging, .map .leaflet-dragging { cursor: grabbing; }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-layer,
.leaflet-pane > canvas, .leaflet-zoom-box { position: absolute; left: 0; top: 0; }
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-tile { visibility: hidden; max-width: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-box { border: 2px dotted #4a5268; z-index: 800; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
.map .leaflet-bottom { position: absolute; right: 0; bottom: var(--covered); z-index: 1000; }
.map .leaflet-top { display: none; }
.map .leaflet-left { display: none; }
.map .leaflet-control-attribution { padding: 1px 4px; font-size: 9px; color: #4a5268; background: #ffffffb3; }
.map .leaflet-control-attribution a { color: inherit; }
.map-marker > div { position: absolute; width: max-content; cursor: pointer; }
.map-name { position: absolute; transform: translate(-50%, -50%); white-space: nowrap;
  text-shadow: 0 0 2px #fff, 0 0 3px #fff, 0 0 4px #fff; }
.map-own-position { border-radius: 50%; border: 3px solid #fff; background: #1b6fe0; box-sizing: border-box;
  box-shadow: 0 0 0 1px #0003, 0 1px 4px #0006; pointer-events: none; }
.map[data-dark=true] { background: #14161c; }
.map[data-dark=true] .leaflet-haze-pane { display: none; }
.map[data-dark=true] .leaflet-control-attribution { color: #c6cad6; background: #14161cb3; }
.map[data-dark=true] .leaflet-tile-pane, .map[data-dark=true] .map-paper { filter: invert(0.92) hue-rotate(180deg); }
@media (max-width: 359px) { .map .leaflet-control-attribution { font-size: 8px; white-space: nowrap; } }
@media (prefers-reduced-motion: reduce) { .leaflet-zoom-anim .leaflet-zoom-animated { transition: none; } }
`;

/**
 * Kept for the module, not for each map: it stays true when a map goes, just as the sheet stays in
 * the page.
 */
let isAdded = false;

/**
 * MapSurface calls this before it watches its frame. The .map rule stretches that frame over its
 * parent; without it the frame could have no height, and the map waits for a size before it
 * begins.
 */
export function addMapStyles(): void {
  if (isAdded) return;
  isAdded = true;
  const sheet = document.createElement('style');
  sheet.textContent = RULES;
  document.head.append(sheet);
}
