import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  DISPLAY_MODE,
  getStoreLogoIcon,
  type ListedPlace,
  PlaceListItem,
  PlacesScreen,
  usePlaceSearchHeader,
} from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { useLocationSwitch } from './useLocationSwitch';
import { usePektoHandoverPoints } from './usePektoHandoverPoints';
import { useSearchPickupPointAnalytics } from './useSearchPickupPointAnalytics';

type Route = RouteProp<RouteParameters, 'PEKTO_SELECT_HANDOVER_POINT_SCREEN'>;

/** The pick-up points to choose from, with the search in the screen's header. */
export function PektoHOPFinderList({
  onPressListItem,
}: {
  onPressListItem: (place: ListedPlace) => void;
}) {
  const { t } = useTranslation();
  const { params } = useRoute<Route>();
  const location = useLocationSwitch();
  const { currentLocation, couldFetchLocation, locationEnabled } = location;
  const position = locationEnabled ? currentLocation : undefined;
  const finder = usePektoHandoverPoints({
    latitude: position?.latitude,
    longitude: position?.longitude,
    enabled: !location.loading,
    couldFetchLocation,
    fetchErrorMsg: t('errors:Shops.Pekto.HandoverPoints.FailedToLoad'),
    sellingPartnerFilter: params?.sellingPartnerFilter,
  });
  const { places, searchTerm, isError, isLoading, getPlaces } = finder;
  usePlaceSearchHeader({
    title: t('pekto:HandoverWindows.TimeSlots.SelectHandoverPoint.Title'),
    placeholder: t('pekto:HandoverPoints.PlaceholderSearch'),
    searchTerm,
    onSearch: finder.onSearch,
    isLocated: locationEnabled,
    toggleLocation: location.toggleLocation,
    locationLabel: t('accessibility:Shops.Pekto.HandoverPoints.UpdateLocationAccessibilityLabel'),
    locationHint: t('accessibility:Shops.Pekto.HandoverPoints.UpdateLocationAccessibilityHint'),
  });
  useSearchPickupPointAnalytics(searchTerm, places.length);

  const press = useLatestCallback(onPressListItem);
  const renderItem = useCallback(
    ({ item }: { item: ListedPlace }) => (
      <PointRow place={item} showsDistance={locationEnabled} onPress={press} />
    ),
    [locationEnabled, press],
  );
  const failed = {
    title: t('errors:Shops.Pekto.HandoverPoints.FailedToLoad'),
    children: (
      <Button.Tertiary
        title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
        onPress={() => void getPlaces()}
      />
    ),
  };
  const nothingFound = {
    title: t('pekto:HandoverPoints.EmptyState.HeroMessage', { searchTerm }),
    body: t('pekto:HandoverPoints.EmptyState.BodyCopy'),
  };
  return (
    <PlacesScreen
      data={places}
      displayMode={DISPLAY_MODE.LIST}
      loading={isLoading}
      emptyState={isError ? failed : nothingFound}
      extraData={locationEnabled}
      renderItem={renderItem}
    />
  );
}

type PointRowProps = {
  place: ListedPlace;
  showsDistance: boolean;
  onPress: (place: ListedPlace) => void;
};

function PointRow({ place, showsDistance, onPress }: PointRowProps) {
  const { t } = useTranslation();
  const { theme } = useThemedStyles();
  const distance = showsDistance && place.distance ? String(place.distance) : undefined;
  return (
    <PlaceListItem
      storeLogo={getStoreLogoIcon(StoreType.Pikwell, 'freeform')}
      storeLogoColor={theme.colors.colorPrimary500}
      storeName={place.commercialName}
      distance={distance}
      distanceAccessibilityLabel={
        distance &&
        `${t('accessibility:Shops.Pekto.HandoverPoints.ListItem.Distance.AccessibilityLabel')}: ${distance}`
      }
      address={place.address}
      availableAssortment={place.sellingPartners}
      isActive={place.isActive}
      subtitle={
        place.isActive === false ? t('pekto:HandoverPoints.ListItem.TempClosed') : undefined
      }
      chevron={false}
      topDivider={false}
      onPress={() => onPress(place)}
    />
  );
}
