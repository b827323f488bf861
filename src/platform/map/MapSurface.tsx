import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { BUILD_VALUES } from '../buildValues';
import type { MapSurfaceMarkerProps, MapSurfaceProps } from './mapTypes';

/** Only builds with a key of Google's can show its map on iPhones. On Android there is no other. */
const provider = BUILD_VALUES.iosMapsKey ? PROVIDER_GOOGLE : undefined;

/** The platform's map, without anything that shops of others would put on it. */
export function MapSurface({
  ref,
  initialRegion,
  accessibilityLabel,
  isDark = false,
  padding,
  showsUserLocation = true,
  showsMyLocationButton = false,
  onRegionChangeComplete,
  onPress,
  onPanDrag,
  children,
}: MapSurfaceProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
    animateCamera: (camera, options) => map.current?.animateCamera(camera, options),
  }));
  return (
    <NativeMap
      ref={map}
      provider={provider}
      style={StyleSheet.absoluteFill}
      accessibilityLabel={accessibilityLabel}
      initialRegion={initialRegion}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
      customMapStyle={WITHOUT_BUSINESSES}
      showsPointsOfInterests={false}
      rotateEnabled={false}
      toolbarEnabled={false}
      mapPadding={padding}
      showsUserLocation={showsUserLocation}
      showsMyLocationButton={showsMyLocationButton}
      onRegionChangeComplete={onRegionChangeComplete}
      onPress={onPress}
      onPanDrag={onPanDrag}
    >
      {children}
    </NativeMap>
  );
}

export function MapSurfaceMarker({
  coordinate,
  height,
  isInFront = false,
  onPress,
  accessibilityLabel,
  children,
}: MapSurfaceMarkerProps) {
  return (
    <Marker
      coordinate={coordinate}
      anchor={height === undefined ? MIDDLE : FOOT}
      // The same for the maps of iPhones, which know no anchor.
      centerOffset={height === undefined ? undefined : { x: 0, y: -height / 2 }}
      zIndex={isInFront ? 1 : 0}
      accessibilityLabel={accessibilityLabel}
      stopPropagation
      onPress={onPress}
      tracksViewChanges={useIsSettling(children)}
    >
      {children}
    </Marker>
  );
}

/** The map keeps a picture of each marker. To take it anew costs a lot, so it ends once icons have had time to load. */
function useIsSettling(content: unknown) {
  const [settled, setSettled] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(content), 1_000);
    return () => clearTimeout(timer);
  }, [content]);
  return settled !== content;
}

const MIDDLE = { x: 0.5, y: 0.5 };
const FOOT = { x: 0.5, y: 1 };
const WITHOUT_BUSINESSES = [{ featureType: 'poi.business', stylers: [{ visibility: 'off' }] }];
