/*
 * Draws a marker for browsers, where the drawing itself is wrapped in a button. Press, label and
 * selected state therefore sit on that button, while the surface's marker gets only the place, the
 * height and whether it is in front.
 */
import { MapSurfaceMarker } from '@/platform/map/MapSurface';
import { PressableArea } from '../buttons/PressableArea';
import type { MapMarkerProps } from './MapMarker';

export type { MapMarkerProps } from './MapMarker';

export function MapMarker({ title, description, isSelected, ...props }: MapMarkerProps) {
  const { coordinate, height, onPress, children } = props;
  return (
    <MapSurfaceMarker coordinate={coordinate} height={height} isInFront={isSelected}>
      <PressableArea
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityHint={description}
        accessibilityState={{ selected: isSelected }}
        onPress={onPress}
      >
        {children}
      </PressableArea>
    </MapSurfaceMarker>
  );
}
