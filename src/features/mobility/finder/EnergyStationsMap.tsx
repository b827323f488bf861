import { useCallback, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { Keyboard, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import type { Coordinate, MapHandle, Region } from '@/platform/map/mapTypes';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MapView } from '@/ui/map/MapView';
import { NEARBY_SPAN, regionAround } from '@/ui/map/regions';
import { useUpdateLocation } from '@/ui/map/useUpdateLocation';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import type { Station } from '../stations/station';
import { StationMarker } from './StationMarker';

type Props = {
  stations: readonly Station[];
  isLoading: boolean;
  /** Where the customer is. */
  location?: Coordinate | null;
  onGetLocation: () => unknown;
  onRegionChangeComplete: (region: Region) => void;
  selectedStation?: Station;
  /** Absent: the customer has pressed the map itself. */
  onSelect: (station?: Station) => void;
  /** So much of the map is covered from below while a station is selected. */
  selectedPadding: number;
};

export function EnergyStationsMap({
  stations,
  isLoading,
  location,
  onGetLocation,
  onRegionChangeComplete,
  selectedStation,
  onSelect,
  selectedPadding,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const map = useRef<MapHandle>(null);
  /** What the map moves to by itself, until the customer moves it. */
  const follows = useRef<'customer' | 'station' | null>('customer');

  const updateLocation = useUpdateLocation({
    onPermitted: () => void onGetLocation(),
    permissionAlert: {
      title: t('EnergyStationFinder.LocationPermission.AlertTitle'),
      description: t('EnergyStationFinder.LocationPermission.AlertBodyCopy'),
      settingsButton: t('EnergyStationFinder.LocationPermission.AlertPrimaryButton'),
      cancelButton: t('EnergyStationFinder.LocationPermission.AlertSecondaryButton'),
    },
  });
  useFrontEffect(true, () => void updateLocation({ isAsked: false }));

  const showCustomer = useCallback((place: Coordinate) => {
    map.current?.animateToRegion(regionAround(place, NEARBY_SPAN), 1_000);
  }, []);
  useEffect(() => {
    if (!location || follows.current !== 'customer') return;
    follows.current = null;
    showCustomer(location);
  }, [location, showCustomer]);

  const centreStation = useEffectEvent(() => {
    const center = selectedStation?.geoCoordinates;
    if (center && follows.current === 'station')
      map.current?.animateCamera({ center }, { duration: 500 });
  });
  const select = useCallback(
    (station: Station) => {
      follows.current = 'station';
      onSelect(station);
    },
    [onSelect],
  );
  const selectedId = selectedStation?.id;
  const markers = useMemo(
    () =>
      stations.map(
        (station) =>
          station.geoCoordinates && (
            <StationMarker
              key={station.id}
              coordinate={station.geoCoordinates}
              station={station}
              isSelected={station.id === selectedId}
              onPress={select}
            />
          ),
      ),
    [stations, selectedId, select],
  );
  const mapPadding = useMemo(
    () => ({ top: 0, right: 0, bottom: selectedId ? selectedPadding : 0, left: 0 }),
    [selectedId, selectedPadding],
  );
  // Once the sheet has its height the pin has to come out from under it.
  useEffect(() => {
    if (mapPadding.bottom > 0) centreStation();
  }, [mapPadding]);

  return (
    <View style={styles.map} onTouchStart={Keyboard.dismiss}>
      <View style={[styles.map, isLoading && styles.faint]}>
        <MapView
          ref={map}
          // Of a map that first shows once the customer comes back from another screen.
          initialRegion={location ? regionAround(location, NEARBY_SPAN) : undefined}
          clusterRadius={50}
          mapPadding={mapPadding}
          onPressUpdateLocation={() => {
            // At once to where the customer was, then to where they turn out to be.
            if (location) showCustomer(location);
            follows.current = 'customer';
            void updateLocation({ isAsked: true });
          }}
          accessibilityUpdateLocation={{
            label: t('accessibility:Stores.Map.UpdateLocationAccessibilityLabel'),
            hint: t('accessibility:Stores.Map.UpdateLocationAccessibilityHint'),
          }}
          onRegionChangeComplete={onRegionChangeComplete}
          onPress={() => onSelect()}
          onPanDrag={() => {
            follows.current = null;
          }}
        >
          {markers}
        </MapView>
      </View>
      {isLoading && (
        <View style={styles.loader}>
          <ActivityIndicator />
        </View>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({
  map: { flex: 1 },
  faint: { opacity: 0.4 },
  loader: { position: 'absolute', inset: 0, pointerEvents: 'none' },
}));
