/*
 * Shows places as markers on a map, with the selected one in a sheet over it. The caller owns the
 * selection: markers, the map and the sheet report through setSelectedPlace, and the selectedPlace
 * that comes back colours the marker and opens or closes the sheet. The map is moved through a
 * ref, when a location arrives and when a marker is pressed. The height of the sheet is passed up,
 * so that the caller can keep other things clear of it.
 */
import { type ReactElement, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Coordinate, MapHandle } from '@/platform/map/mapTypes';
import { universalShadow } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MapView } from '@/ui/map/MapView';
import { DEFAULT_REGION, NEARBY_SPAN, regionAround } from '@/ui/map/regions';
import { type PermissionAlertTexts, useUpdateLocation } from '@/ui/map/useUpdateLocation';
import { BottomSheet, type BottomSheetHandle } from '@/ui/sheets/BottomSheet';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { trackStoreClickEvent } from '../data/storeEvents';
import { getStoreLogoIconForPlace, type ListedPlace } from '../domain/place';
import { PlaceMarker } from './PlaceMarker';
import { PlacesBottomSheetHeader } from './PlacesBottomSheetHeader';

export type PlacesMapProps = {
  data: readonly ListedPlace[];
  /** The row of the selected place, in a sheet over the map. */
  renderItem: (row: { item: ListedPlace }) => ReactElement;
  listHeaderText?: string;
  loading?: boolean;
  location?: Coordinate | null;
  /** Looks again where the customer is. */
  handleGetLocation: () => void;
  permissionAlert: PermissionAlertTexts;
  selectedPlace?: ListedPlace;
  /**
   * Gets undefined when the selection is cleared.
   */
  setSelectedPlace?: (place: ListedPlace | undefined) => void;
  /** Tells how much of the map the sheet covers. */
  onSheetHeight?: (height: number) => void;
};

/**
 * One shared function as default: a new one on each render would renew selectMarker, and with it
 * all the markers.
 */
const ignore = () => undefined;

export function PlacesMap({
  data,
  renderItem,
  listHeaderText,
  loading = false,
  location,
  handleGetLocation,
  permissionAlert,
  selectedPlace,
  setSelectedPlace = ignore,
  onSheetHeight = ignore,
}: PlacesMapProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const map = useRef<MapHandle>(null);

  const updateLocation = useUpdateLocation({
    permissionAlert,
    // The selection goes first: PlacesScreen passes just the selected place while there is one, so
    // clearing it brings the other markers back.
    onPermitted() {
      setSelectedPlace(undefined);
      handleGetLocation();
    },
  });
  // Runs on mount without the customer having asked; the button on the map passes isAsked: true.
  // The void keeps React from taking the result for a cleanup function.
  useEffect(() => void updateLocation({ isAsked: false }), [updateLocation]);

  // Follows the location object, so a new object moves the map again even with equal coordinates.
  useEffect(() => {
    if (location?.latitude && location.longitude)
      map.current?.animateToRegion(regionAround(location, NEARBY_SPAN), 1_000);
  }, [location]);

  // Must stay the same function between renders, as the memoised markers depend on it. The map is
  // a ref and needs no place among the dependencies.
  const selectMarker = useCallback(
    (place: ListedPlace) => {
      const { commercialName, storeType, address, distance, geoCoordinates } = place;
      // For a place at latitude 50.850 the middle becomes 50.843. With a span of 0.03 the top edge
      // lies at 50.858, so the marker stands in the upper third. A place without coordinates is
      // still selected, but the map stays put.
      if (geoCoordinates) map.current?.animateToRegion(besideSheet(geoCoordinates), 1_000);
      setSelectedPlace(place);
      trackStoreClickEvent({
        listName: 'map',
        commercialName,
        brand: storeType,
        address: address?.line2,
        distance,
      });
    },
    [setSelectedPlace],
  );
  const selectedId = selectedPlace?.placeId;
  // Kept until places or selection change, so loading or a new location doesn't build the markers
  // again.
  const markers = useMemo(
    () =>
      data.map((place) => {
        const { placeId, geoCoordinates } = place;
        // A place without coordinates or without a logo gets no marker, though the list can still
        // show it.
        if (!geoCoordinates || !getStoreLogoIconForPlace(place, 'badged')) return null;
        return (
          <PlaceMarker
            key={placeId}
            coordinate={geoCoordinates}
            place={place}
            isSelected={placeId === selectedId}
            onPress={selectMarker}
          />
        );
      }),
    [data, selectedId, selectMarker],
  );

  // Serves a tap on the map, a drag of it and the closing of the sheet alike.
  const deselect = () => setSelectedPlace(undefined);
  // A touch anywhere here puts the keyboard away. While loading just the map fades; spinner and
  // sheet lie outside the faint layer.
  return (
    <View style={styles.map} onTouchStart={Keyboard.dismiss}>
      <View style={[styles.map, loading && styles.faint]}>
        <MapView
          ref={map}
          initialRegion={location ? regionAround(location, NEARBY_SPAN) : DEFAULT_REGION}
          onPressUpdateLocation={() => void updateLocation({ isAsked: true })}
          accessibilityUpdateLocation={{
            label: t('accessibility:Stores.Map.UpdateLocationAccessibilityLabel'),
            hint: t('accessibility:Stores.Map.UpdateLocationAccessibilityHint'),
          }}
          onPress={deselect}
          onPanDrag={deselect}
        >
          {markers}
        </MapView>
      </View>
      {loading && (
        <View style={styles.loader}>
          <ActivityIndicator />
        </View>
      )}
      <SelectedPlaceSheet
        place={selectedPlace}
        renderItem={renderItem}
        listHeaderText={listHeaderText}
        onHeight={onSheetHeight}
        onClose={deselect}
      />
    </View>
  );
}

/** A little north of the middle, where the sheet doesn't reach. */
const besideSheet = ({ latitude, longitude }: Coordinate) => ({
  latitude: latitude - 0.007,
  longitude,
  latitudeDelta: 0.03,
  longitudeDelta: 0.03,
});

type SheetProps = Pick<PlacesMapProps, 'renderItem' | 'listHeaderText'> & {
  place?: ListedPlace;
  onHeight: (height: number) => void;
  onClose: () => void;
};

/**
 * Links the selection, which is a prop, to a sheet that is opened and closed by calls on its
 * handle.
 */
function SelectedPlaceSheet({ place, renderItem, listHeaderText, onHeight, onClose }: SheetProps) {
  const { styles } = useThemedStyles(themedStyles);
  const sheet = useRef<BottomSheetHandle>(null);
  // While it slides away it still shows what was selected.
  const [shown, setShown] = useState(place);
  // Setting state while rendering makes React render again at once, before anything shows the old
  // place. The comparison ends that loop, and an undefined place leaves the last one standing.
  if (place && place !== shown) setShown(place);

  // Runs after the render is committed, when the ref is filled and the sheet already holds the new
  // place.
  useEffect(() => {
    if (place) sheet.current?.open();
    else sheet.current?.close();
  }, [place]);

  // Without overlay or dragging, the map behind stays usable. Each layout reports the height
  // again, since another place can have a taller row. With 'handled', a tap on a button in the row
  // works at once while the keyboard is up.
  return (
    <BottomSheet
      ref={sheet}
      withOverlay={false}
      draggable={false}
      onClose={onClose}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      accessibilityLabel={listHeaderText}
      modalStyle={styles.sheet}
      scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
      HeaderComponent={
        listHeaderText && <PlacesBottomSheetHeader hasPlaces listHeaderText={listHeaderText} />
      }
    >
      {shown && renderItem({ item: shown })}
    </BottomSheet>
  );
}

/**
 * The loader covers the whole map, but lets touches through to it.
 */
const themedStyles = ThemedStyleSheet.create(() => ({
  map: { flex: 1 },
  faint: { opacity: 0.4 },
  loader: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  sheet: universalShadow({ shadowRadius: 12, shadowOpacity: 0.1 }),
}));
