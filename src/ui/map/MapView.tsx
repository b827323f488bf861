/*
 * Shows a map and merges markers that would overlap into groups. The marker elements among the
 * children go into an index, which is then asked what to draw for the region and width now shown.
 * Groups come out as circles with a number, singles as the caller's own elements. A press on a
 * group moves the map to the region where it falls apart, and the surface's report of the new
 * region starts the grouping again.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { View, type ViewProps } from 'react-native';
import { env } from '@/app/buildSettings';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useTranslation } from '@/i18n/useTranslation';
import { MapSurface } from '@/platform/map/MapSurface';
import type { MapHandle, MapPadding, Region } from '@/platform/map/mapTypes';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { groupMarkers, indexMarkers } from './groupMarkers';
import { LocateButton } from './LocateButton';
import { MapMarker, type MapMarkerProps } from './MapMarker';
import { MarkerGroup } from './MarkerGroup';
import { DEFAULT_REGION } from './regions';

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  initialRegion?: Region;
  /** Shows the locate button. */
  onPressUpdateLocation?: () => void;
  /**
   * Read only together with `onPressUpdateLocation`, as there is no button without it.
   */
  accessibilityUpdateLocation?: { label: string; hint: string };
  showsUserLocation?: boolean;
  showsMyLocationButton?: boolean;
  /** In pixels: markers closer to each other become one with their number. */
  clusterRadius?: number;
  mapPadding?: MapPadding;
  onRegionChangeComplete?: (region: Region) => void;
  /** Beside all markers. */
  onPress?: () => void;
  onPanDrag?: () => void;
  style?: ViewProps['style'];
  /**
   * `MapView.Marker`, or parts of your own that hand their properties to one. Keep them the same while nothing about
   * the markers changes: they are sorted anew each time.
   */
  children?: ReactNode;
};

type MarkerElement = ReactElement<MapMarkerProps>;

/** The map of shops and stations. However many markers there are, only those in sight are drawn. */
export function MapView({
  ref,
  initialRegion = DEFAULT_REGION,
  onPressUpdateLocation,
  accessibilityUpdateLocation,
  clusterRadius = 40,
  mapPadding,
  onRegionChangeComplete,
  style,
  children,
  ...surfaceProps
}: MapViewProps) {
  const { t } = useTranslation();
  const { styles, isDark } = useThemedStyles(themedStyles);
  const { appLanguage } = useAppLanguage();
  const surface = useRef<MapHandle>(null);
  // Callers get these two methods rather than the surface itself. The surface is looked up at the
  // moment of the call, so a call while there is none does nothing.
  useImperativeHandle(ref, () => ({
    animateToRegion: (...place) => surface.current?.animateToRegion(...place),
    animateCamera: (...place) => surface.current?.animateCamera(...place),
  }));

  // Follows the surface's reports from here on. A later change of `initialRegion` doesn't touch
  // it.
  const [region, setRegion] = useState(initialRegion);
  // The screen's width serves until the first layout. Grouping needs it to turn degrees into
  // pixels.
  const [width, setWidth] = useState<number>(Metrics.width);
  // `toArray` flattens nested lists, drops null and booleans, and gives each element a key, which
  // the singles need when they are drawn below. The order matters too: an element's place in this
  // list is the `position` that the index keeps.
  const markers = useMemo(() => Children.toArray(children).filter(isMarker), [children]);
  // The costly step, so the region isn't among its dependencies: moving the map only asks the
  // index again.
  const index = useMemo(
    () =>
      indexMarkers(
        markers.map(({ props }) => props.coordinate),
        clusterRadius,
      ),
    [markers, clusterRadius],
  );
  const { groups, singles } = useMemo(
    () => groupMarkers(index, region, width),
    [index, region, width],
  );

  return (
    <View
      style={[styles.map, style]}
      onLayout={({ nativeEvent }) => {
        // Hidden, it has no width.
        if (nativeEvent.layout.width > 0) setWidth(nativeEvent.layout.width);
      }}
    >
      {onPressUpdateLocation && (
        <LocateButton
          onPress={onPressUpdateLocation}
          accessibilityLabel={accessibilityUpdateLocation?.label}
          accessibilityHint={accessibilityUpdateLocation?.hint}
        />
      )}
      <MapSurface
        {...surfaceProps}
        ref={surface}
        accessibilityLabel={t('StoreAndStationFinder.Overview.PrimaryButton.Map')}
        initialRegion={initialRegion}
        padding={mapPadding}
        language={appLanguage}
        isDark={isDark}
        tiles={env.mapTiles}
        onRegionChangeComplete={(shown) => {
          // Comes when a movement is complete, so during it the groups of the last region stay.
          setRegion(shown);
          onRegionChangeComplete?.(shown);
        }}
      >
        {groups.map((group) => (
          <MarkerGroup
            key={`group-${group.id}-${group.count}`}
            count={group.count}
            coordinate={group.coordinate}
            onPress={() => surface.current?.animateToRegion(group.region, 500)}
          />
        ))}
        {singles.map(({ position, coordinate }) => {
          // The index was built from this very list, so each position has its element.
          const marker = markers[position]!;
          return marker.props.coordinate.latitude === coordinate.latitude
            ? marker
            : cloneElement(marker, { coordinate });
        })}
      </MapSurface>
    </View>
  );
}

MapView.Marker = MapMarker;

/**
 * Goes by the `coordinate` property and not by the component, so that a caller's own parts count
 * as markers too. Other children aren't drawn.
 */
const isMarker = (child: ReactNode): child is MarkerElement =>
  isValidElement<Partial<MapMarkerProps>>(child) && child.props.coordinate !== undefined;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  map: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
