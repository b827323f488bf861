import L from 'leaflet';
import {
  createContext,
  type FocusEvent,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { COVERED } from './baseMapData';
import { drawBaseMap } from './drawBaseMap';
import { addMapStyles, MAP_CLASS } from './mapStyles';
import type { MapSurfaceMarkerProps, MapSurfaceProps, Region } from './mapTypes';
import { showOwnPosition } from './ownPosition';

const MapContext = createContext<L.Map | null>(null);

/** Close enough to part two shops of one street. */
const CLOSEST = 18;
const FARTHEST = 7;

/**
 * A map that needs nobody else's server: it is drawn from a file of the app, or from the tiles that the build names.
 * Arrow keys move it, plus and minus zoom.
 */
export function MapSurface({ ref, ...props }: MapSurfaceProps) {
  const { accessibilityLabel, language, tiles, isDark = false, showsUserLocation = true } = props;
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<L.Map | null>(null);

  const create = useEffectEvent((element: HTMLElement) => {
    const created = L.map(element, {
      attributionControl: false,
      zoomControl: false,
      minZoom: FARTHEST,
      maxZoom: CLOSEST,
      // Tiles are sharp on whole levels only; what we draw ourselves fits the view better.
      zoomSnap: props.tiles ? 1 : 0.25,
      // The keyboard moves it as far as a thumb does.
      keyboardPanDelta: 120,
      ...(!props.tiles && { maxBounds: COVERED, maxBoundsViscosity: 1 }),
    });
    fitIntoCovered(created);
    show(created, props);
    return created;
  });
  /** The whole view shows our own map, however large it is. */
  const fitIntoCovered = useEffectEvent((on: L.Map) => {
    if (props.tiles) return;
    on.options.minZoom = FARTHEST;
    on.setMinZoom(on.getBoundsZoom(COVERED, true));
  });
  const report = useEffectEvent((event: 'move' | 'press' | 'drag', on: L.Map) => {
    if (event === 'move') props.onRegionChangeComplete?.(getRegion(on));
    if (event === 'press') props.onPress?.();
    if (event === 'drag') props.onPanDrag?.();
  });

  useEffect(() => {
    addMapStyles();
    const element = frame.current!;
    let created: L.Map | undefined;
    // A hidden map has no size: it begins when it is first shown, and measures itself again each time.
    const observer = new ResizeObserver(() => {
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      if (created) {
        created.invalidateSize();
        fitIntoCovered(created);
        return;
      }
      const begun = create(element);
      begun.on('moveend', () => report('move', begun));
      begun.on('dragstart', () => report('drag', begun));
      begun.on('click', ({ originalEvent }) => {
        if (!isInMarker(originalEvent.target)) report('press', begun);
      });
      report('move', begun);
      created = begun;
      setMap(begun);
    });
    observer.observe(element);
    element.addEventListener('click', hearPress, true);
    function hearPress(event: MouseEvent) {
      const isMarker = isInMarker(event.target);
      // The marker under the finger has moved along with the map. The keyboard's clicks count no presses.
      const dragging = created?.dragging as (L.Handler & { moved(): boolean }) | undefined;
      const hasMoved = dragging?.moved() ?? false;
      if (event.detail > 0 && hasMoved && isMarker) event.stopPropagation();
      // Who presses a marker twice doesn't mean the map, which would come closer and lose it from sight.
      if (isMarker) created?.doubleClickZoom.disable();
      else created?.doubleClickZoom.enable();
    }
    return () => {
      observer.disconnect();
      element.removeEventListener('click', hearPress, true);
      created?.remove();
    };
  }, []);

  const tilesUrl = tiles?.url;
  const tilesCredit = tiles?.credit ?? '';
  useEffect(() => {
    if (!map) return;
    if (!tilesUrl) return drawBaseMap(map, language);
    const layer = L.tileLayer(tilesUrl, { maxZoom: CLOSEST }).addTo(map);
    const credit = L.control.attribution({ prefix: false }).addAttribution(tilesCredit).addTo(map);
    return () => {
      layer.remove();
      credit.remove();
    };
  }, [map, language, tilesUrl, tilesCredit]);

  useEffect(() => {
    if (map && showsUserLocation) return showOwnPosition(map);
  }, [map, showsUserLocation]);

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, duration) => {
        if (map) show(map, { ...props, initialRegion: region }, duration);
      },
      animateCamera: ({ center }, { duration } = {}) => {
        if (map) moveTo(map, [center.latitude, center.longitude], map.getZoom(), props, duration);
      },
    }),
    [map, props],
  );

  return (
    <div
      ref={frame}
      role="application"
      aria-label={accessibilityLabel}
      className={MAP_CLASS}
      data-ring-inside
      data-dark={isDark}
      style={{ '--covered': `${props.padding?.bottom ?? 0}px` } as object}
    >
      <MapContext value={map}>{map && props.children}</MapContext>
    </div>
  );
}

type View = Pick<MapSurfaceProps, 'initialRegion' | 'padding'>;

function show(map: L.Map, { initialRegion, padding }: View, duration?: number) {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = initialRegion;
  const bounds = L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
  const zoom = map.getBoundsZoom(bounds);
  moveTo(map, [latitude, longitude], zoom, { padding }, duration);
}

function moveTo(
  map: L.Map,
  centre: L.LatLngTuple,
  zoom: number,
  { padding }: Pick<View, 'padding'>,
  duration = 0,
) {
  const { top = 0, right = 0, bottom = 0, left = 0 } = padding ?? {};
  const middle = map.project(centre, zoom).add([(right - left) / 2, (bottom - top) / 2]);
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const animate = duration > 0 && !isStill;
  map.setView(map.unproject(middle, zoom), zoom, { animate, duration: duration / 1_000 });
}

function getRegion(map: L.Map): Region {
  const bounds = map.getBounds();
  const { lat, lng } = map.getCenter();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

const MARKER_CLASS = 'map-marker';

const isInMarker = (target: EventTarget | null) =>
  target instanceof Element && target.closest(`.${MARKER_CLASS}`) !== null;

export function MapSurfaceMarker({
  coordinate: { latitude, longitude },
  height,
  isInFront = false,
  children,
}: MapSurfaceMarkerProps) {
  const map = use(MapContext);
  const [{ marker, holder }] = useState(createMarker);

  useEffect(() => {
    holder.style.transform = `translate(-50%, ${height === undefined ? -50 : -100}%)`;
    marker.setLatLng([latitude, longitude]).setZIndexOffset(isInFront ? 10_000 : 0);
  }, [marker, holder, height, latitude, longitude, isInFront]);

  useEffect(() => {
    if (map) marker.addTo(map);
    return () => {
      marker.remove();
    };
  }, [map, marker]);

  // A group that was pressed falls apart. Whoever came with the keyboard goes on from the map, not from the top.
  useLayoutEffect(
    () => () => {
      if (holder.contains(document.activeElement))
        map?.getContainer().focus({ preventScroll: true });
    },
    [map, holder],
  );

  /** Who goes from marker to marker with the keyboard sees them whole. */
  const bringIntoView = (event: FocusEvent) => {
    if (event.target.matches(':focus-visible'))
      map?.panInside([latitude, longitude], { padding: [60, 60] });
  };
  return createPortal(<div onFocus={bringIntoView}>{children}</div>, holder);
}

function createMarker() {
  const holder = document.createElement('div');
  const icon = L.divIcon({ className: MARKER_CLASS, iconSize: [0, 0], html: holder });
  return { holder, marker: L.marker([0, 0], { icon, keyboard: false, interactive: false }) };
}
