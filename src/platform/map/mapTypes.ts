import type { ReactNode, Ref } from 'react';

export type Coordinate = { latitude: number; longitude: number };

/** A piece of the earth: its middle, and how many degrees it measures. */
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number };

export type MapPadding = { top: number; right: number; bottom: number; left: number };

export type MapHandle = {
  animateToRegion(region: Region, duration?: number): void;
  /** Keeps the zoom. */
  animateCamera(camera: { center: Coordinate }, options?: { duration?: number }): void;
};

/** Map pictures from a server of one's own: `https://tiles.example/{z}/{x}/{y}.png`. */
export type MapTiles = { url: string; credit: string };

export type MapSurfaceProps = {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  accessibilityLabel: string;
  /** Of the names on the map. */
  language: 'nl' | 'fr' | 'en';
  isDark?: boolean;
  /** What is covered at the edges: the middle of the map is that of the rest. */
  padding?: MapPadding;
  showsUserLocation?: boolean;
  /** Phones: the platform's own button. */
  showsMyLocationButton?: boolean;
  /** Browsers: in place of the map that comes with the app. */
  tiles?: MapTiles | null;
  /** It has come to rest after a movement. */
  onRegionChangeComplete?: (region: Region) => void;
  /** Beside all markers. */
  onPress?: () => void;
  /** The customer begins to drag it. */
  onPanDrag?: () => void;
  children?: ReactNode;
};

export type MapSurfaceMarkerProps = {
  coordinate: Coordinate;
  /** Of the drawing. Its foot stands on the place; without a height its middle does. */
  height?: number;
  isInFront?: boolean;
  /** Phones only: in the browser, the children are pressed themselves. */
  onPress?: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
};
