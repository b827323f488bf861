/*
 * Shows the map twice: once with four shops, one of them selected, and once with two thousand
 * markers to try out its speed. Both build their markers in useMemo, so a render that changes
 * nothing about them reuses the same elements. The selection lives in the first component and is
 * passed down to its markers.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MapView } from '@/ui/map/MapView';
import { DEFAULT_LATITUDE, DEFAULT_LONGITUDE, regionAround } from '@/ui/map/regions';

/**
 * The middle of the first region and the origin of the shops. A shift of -0.01 puts shop 0 at 0.01
 * degrees south and 0.02 degrees east of it.
 */
const BRUSSELS = { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE };

/** The last two share one address. */
const SHOPS = [-0.01, -0.004, 0.006, 0.006].map((shift, shop) => ({
  identifier: String(shop),
  coordinate: { latitude: BRUSSELS.latitude + shift, longitude: BRUSSELS.longitude - 2 * shift },
}));

export function MapViewWithMarkers() {
  const { styles } = useThemedStyles(themedStyles);
  // Holds an identifier, not an index or a coordinate, so the two shops at one address can still
  // be told apart.
  const [selected, setSelected] = useState('0');
  // Has to depend on selected: with an empty list the highlight and the larger icon, 48 instead of
  // 40, would stay on shop 0.
  const markers = useMemo(
    () =>
      SHOPS.map(({ identifier, coordinate }) => (
        <MapView.Marker
          key={identifier}
          identifier={identifier}
          coordinate={coordinate}
          title={`Shop ${identifier}`}
          height={40}
          isSelected={identifier === selected}
          onPress={() => setSelected(identifier)}
        >
          <Icon source="LogoBadgedHarvel" size={identifier === selected ? 48 : 40} />
        </MapView.Marker>
      )),
    [selected],
  );
  return (
    <View style={styles.frame}>
      <MapView
        initialRegion={regionAround(BRUSSELS, 0.06)}
        accessibilityUpdateLocation={{ label: 'Get location', hint: '' }}
        onPressUpdateLocation={() => undefined}
        onPress={() => setSelected('')}
      >
        {markers}
      </MapView>
    </View>
  );
}

/** Panning and zooming have to stay smooth. */
export function MapViewWithTwoThousandMarkers() {
  const { styles } = useThemedStyles(themedStyles);
  // Multiplying by a number that shares no factor with 2,000 scatters the markers without chance,
  // so they stand in the same places every time. Index 1 gives remainders 1919 and 1571, hence
  // latitude 51.3271 and longitude 5.4278. The empty dependency list builds the elements once per
  // mount.
  const markers = useMemo(
    () =>
      Array.from({ length: 2_000 }, (_, index) => (
        <MapView.Marker
          key={index}
          identifier={String(index)}
          coordinate={{
            latitude: 49.6 + (((index * 7919) % 2_000) / 2_000) * 1.8,
            longitude: 2.6 + (((index * 3571) % 2_000) / 2_000) * 3.6,
          }}
          title={`Shop ${index}`}
        >
          <Icon source="LogoBadgedRilo" size={32} />
        </MapView.Marker>
      )),
    [],
  );
  return (
    <View style={styles.frame}>
      <MapView>{markers}</MapView>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({ frame: { height: 480 } }));
