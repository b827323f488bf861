import type { ReactNode } from 'react';
import { MapSurfaceMarker } from '@/platform/map/MapSurface';
import type { Coordinate } from '@/platform/map/mapTypes';

export type MapMarkerProps = {
  coordinate: Coordinate;
  /** Unique on its map. */
  identifier: string;
  onPress?: () => void;
  /** For screen readers. */
  title: string;
  description?: string;
  /** Of the drawing: its foot marks the place. Without it the drawing's middle does. */
  height?: number;
  isSelected?: boolean;
  children: ReactNode;
};

/** A drawing at a place on the map. Phones press the marker, not what is drawn. */
export function MapMarker({ title, description, isSelected, ...props }: MapMarkerProps) {
  const { coordinate, height, onPress, children } = props;
  return (
    <MapSurfaceMarker
      coordinate={coordinate}
      height={height}
      isInFront={isSelected}
      onPress={onPress}
      accessibilityLabel={[title, description].filter(Boolean).join(', ')}
    >
      {children}
    </MapSurfaceMarker>
  );
}
