/*
 * Draws a place on the map as a framed logo with an arrow below it, and hands the whole place back
 * when pressed. It is memoised, so a change of selection redraws just the markers it concerns,
 * provided the other props stay the same objects.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Coordinate } from '@/platform/map/mapTypes';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MapView } from '@/ui/map/MapView';
import { getStoreLogoIconForPlace, type ListedPlace } from '../domain/place';

type PlaceMarkerProps = {
  coordinate: Coordinate;
  place: ListedPlace;
  isSelected: boolean;
  /**
   * Takes the place as argument, so one stable function can serve all markers.
   */
  onPress: (place: ListedPlace) => void;
};

/**
 * Outer size of the frame: an icon of 38 and a border of 1 on either side.
 */
const LOGO = 40;
/**
 * Half of the arrow slides under the frame, so the marker is 40 + 16 / 2 = 48 high.
 */
const ARROW = 16;

/** The logo of a place, with an arrow to where it stands. */
export const PlaceMarker = memo(function PlaceMarker({
  coordinate,
  place,
  isSelected,
  onPress,
}: PlaceMarkerProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // Colours both border and arrow, so that they look like one shape.
  const color = isSelected ? theme.colors.colorNeutral800 : theme.colors.colorNeutral200;
  return (
    <MapView.Marker
      coordinate={coordinate}
      identifier={place.placeId}
      title={place.commercialName ?? ''}
      description={place.distance ?? undefined}
      height={LOGO + ARROW / 2}
      isSelected={isSelected}
      onPress={() => onPress(place)}
    >
      <View style={styles.marker}>
        <View style={[styles.frame, { borderColor: color }]}>
          <Icon source={getStoreLogoIconForPlace(place, 'badged')} size={LOGO - 2} />
        </View>
        <Icon source="MiscMarkerArrow" size={ARROW} color={color} style={styles.arrow} />
      </View>
    </MapView.Marker>
  );
});

/**
 * The zIndex keeps the frame above the arrow, which is drawn later and would otherwise cover its
 * lower edge.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  marker: { alignItems: 'center' },
  frame: {
    zIndex: 1,
    borderWidth: 1,
    borderRadius: borderRadius.s,
    overflow: 'hidden',
    backgroundColor: colors.colorNeutral000,
  },
  arrow: { marginTop: -ARROW / 2 },
}));
