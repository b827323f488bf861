/*
 * Searches a brand's stores by term and location and lets the customer pick one. The location has
 * to settle first, then the places are fetched; the search term and its setter go to the header,
 * the places to the rows. A press doesn't choose a store at once but starts a check, and the id
 * under check marks its row with a spinner. The onChosen callback is handed to that check and
 * isn't called from here.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  DISPLAY_MODE,
  getStoreLogoIcon,
  type ListedPlace,
  PlaceListItem,
  PlacesScreen,
  useLocation,
  usePlaces,
  usePlaceSearchHeader,
} from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { useUpdateLocation } from '@/ui/map/useUpdateLocation';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import type { Brand } from '../brand';
import { useCheckedChoice } from './useCheckedChoice';

type Props = {
  brand: Brand;
  /** A store that is open. */
  onChosen: (place: ListedPlace) => void;
};

/** The stores of a brand, nearest first, to choose one from. */
export function StoreFinder({ brand, onChosen }: Props) {
  const { t } = useTranslation();
  const { name } = brand;
  // Undefined while no store is preferred, and then no row counts as the preferred one.
  const preferredStoreID = brand.preferredStore.preferredStorePlace?.placeId;

  const location = useLocation('balanced');
  const { hasLocation, currentLocation, isCompleted, getLocation } = location;
  // The customer's own switch: the location stays known, but the search does without it.
  const [isWithoutLocation, setIsWithoutLocation] = useState(false);
  // Decides the coordinates of the search, the distances in the rows and the state of the header's
  // button alike, so that the three can't disagree.
  const isLocated = hasLocation && !isWithoutLocation;
  // These keys spell the brand as DKM or Rilo, while the name is dkm in lower case, so they can't
  // be built from it like the other keys. The text serves both the fetch and the failure state
  // below.
  const fetchErrorMsg = t(
    name === 'dkm'
      ? 'errors:Shops.DKM.Stores.StoreFinder.FailedToLoadStores'
      : 'errors:Shops.Rilo.Stores.StoreFinder.FailedToLoadStores',
  );
  // Nothing is fetched until the location request has completed and stopped loading, so the first
  // search already knows whether it has coordinates. Without a location in use both are undefined.
  const { places, searchTerm, onSearch, isLoading, isError, getPlaces } = usePlaces({
    storeType: brand.offeredStoreType,
    couldFetchLocation: location.couldFetchLocation,
    enabled: isCompleted && !location.loading,
    latitude: isLocated ? currentLocation?.latitude : undefined,
    longitude: isLocated ? currentLocation?.longitude : undefined,
    fetchErrorMsg,
  });

  // Rows of closed stores can be pressed as well, so the promise that onChosen gets an open store
  // rests on this check.
  const { choose, checkedId } = useCheckedChoice({ brand, onChosen });

  const updateLocation = useUpdateLocation({
    onPermitted: getLocation,
    permissionAlert: {
      title: t(`${name}:Stores.StoreFinder.AlertTitle`),
      description: t(`${name}:Stores.StoreFinder.AlertBodyCopy`),
      settingsButton: t(`${name}:Stores.StoreFinder.AlertPrimaryButton`),
      cancelButton: t(`${name}:Stores.StoreFinder.AlertSecondaryButton`),
    },
  });
  const toggleLocation = useLatestCallback(() => {
    // Works as a toggle: a location in use is switched off, as isLocated is true, and one that was
    // switched off comes back, as isLocated is then false.
    setIsWithoutLocation(isLocated);
    // Without any known location there is nothing to switch, so an update is started, which
    // fetches the location once it is permitted. A known location needs no new request.
    if (!hasLocation) void updateLocation({ isAsked: true });
  });
  usePlaceSearchHeader({
    title: t(`${name}:Onboarding.PreferredStoreAndList.Start.PrimaryButton`),
    placeholder: t(`${name}:Stores.StoreFinder.PlaceholderSearch`),
    divider: false,
    searchTerm,
    onSearch,
    isLocated,
    toggleLocation,
    locationLabel: t('accessibility:Stores.Map.UpdateLocationAccessibilityLabel'),
    locationHint: t('accessibility:Stores.Map.UpdateLocationAccessibilityHint'),
  });

  const nothingFound = {
    title: t(`${name}:Stores.StoreFinder.EmptyState.HeroMessage`, { searchTerm }),
    body: t(`${name}:Stores.StoreFinder.EmptyState.BodyCopy`),
  };
  // Takes the place of the empty state after an error, so that a failed fetch doesn't read as a
  // search without results.
  const failed = {
    title: fetchErrorMsg,
    children: (
      <Button.Tertiary
        title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
        onPress={() => void getPlaces()}
      />
    ),
  };
  // A row depends on the preferred id and the id under check as well as on its place, so both go
  // into extraData. The list also counts as loading before the location has completed, when no
  // search has started yet.
  return (
    <PlacesScreen
      displayMode={DISPLAY_MODE.LIST}
      data={places}
      loading={isLoading || location.loading || !isCompleted}
      extraData={[preferredStoreID, checkedId]}
      emptyState={isError ? failed : nothingFound}
      renderItem={({ item: place }) => (
        <StoreRow
          brand={brand}
          place={place}
          distance={isLocated ? place.distance : undefined}
          isPreferred={place.placeId === preferredStoreID}
          isBeingChecked={place.placeId === checkedId}
          onPress={() => {
            // The search field may still hold the keyboard open when a row is pressed.
            Keyboard.dismiss();
            void choose(place);
          }}
        />
      )}
    />
  );
}

type StoreRowProps = {
  brand: Brand;
  place: ListedPlace;
  /** From the customer. */
  distance?: string | null;
  /**
   * The parent compares the ids, so the row needs to know neither the preferred store nor the
   * running check.
   */
  isPreferred: boolean;
  isBeingChecked: boolean;
  onPress: () => void;
};

/**
 * Without a distance there is no accessibility label for it either, since its text is built around
 * the value.
 */
function StoreRow({ brand, place, distance, isPreferred, isBeingChecked, onPress }: StoreRowProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const getSubtitle = () => {
    // Closed wins over preferred: a preferred store with isActive false reads as closed. Null and
    // undefined don't count as closed.
    if (place.isActive === false)
      return t(`${brand.name}:Stores.StoreFinder.PlaceListItem.TempClosed`);
    return isPreferred
      ? t(`${brand.name}:Stores.StoreFinder.PlaceListItem.CurrentSelected`)
      : undefined;
  };
  return (
    <PlaceListItem
      storeName={place.commercialName}
      address={place.address}
      storeLogo={getStoreLogoIcon(brand.storeType, 'freeform')}
      storeLogoColor={theme.colors.colorPrimary500}
      isActive={place.isActive}
      distance={distance}
      distanceAccessibilityLabel={
        distance
          ? t('accessibility:Stores.Overview.Detail.Distance.AccessibilityLabel', { distance })
          : undefined
      }
      subtitle={getSubtitle()}
      chevron={false}
      topDivider={false}
      onPress={onPress}
    >
      {isBeingChecked && <ActivityIndicator size="small" style={styles.check} />}
    </PlaceListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  check: { alignSelf: 'flex-start', marginTop: spacing.s },
}));
