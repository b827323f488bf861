import { useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import {
  DISPLAY_MODE,
  getStoreLogoIcon,
  type ListedPlace,
  PlaceListItem,
  PlacesScreen,
  useLocation,
  usePlaces,
} from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { useUpdateLocation } from '@/ui/map/useUpdateLocation';
import { SearchBarHeader } from '@/ui/search/SearchBarHeader';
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
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colors } = theme;
  const { name } = brand;
  const { preferredStoreID } = brand.preferredStore;
  const { isInternetReachable } = useInternetStatus();

  const location = useLocation('balanced');
  const { hasLocation, currentLocation, isCompleted, getLocation } = location;
  const [isWithoutLocation, setIsWithoutLocation] = useState(false);
  const isLocated = hasLocation && !isWithoutLocation;
  const fetchErrorMsg = t(
    name === 'dkm'
      ? 'errors:Shops.DKM.Stores.StoreFinder.FailedToLoadStores'
      : 'errors:Shops.Rilo.Stores.StoreFinder.FailedToLoadStores',
  );
  const { places, searchTerm, onSearch, isLoading, isError, getPlaces } = usePlaces({
    storeType: brand.offeredStoreType,
    couldFetchLocation: location.couldFetchLocation,
    enabled: isCompleted && !location.loading,
    latitude: isLocated ? currentLocation?.latitude : undefined,
    longitude: isLocated ? currentLocation?.longitude : undefined,
    fetchErrorMsg,
  });

  const { choose, checkedId } = useCheckedChoice({ brand, onChosen });

  const updateLocation = useUpdateLocation({
    onPermitted: getLocation,
    permissionAlert: useMemo(
      () => ({
        title: t(`${name}:Stores.StoreFinder.AlertTitle`),
        description: t(`${name}:Stores.StoreFinder.AlertBodyCopy`),
        settingsButton: t(`${name}:Stores.StoreFinder.AlertPrimaryButton`),
        cancelButton: t(`${name}:Stores.StoreFinder.AlertSecondaryButton`),
      }),
      [name, t],
    ),
  });
  useNavHeader(
    useMemo(() => {
      const toggleLocation = () => {
        setIsWithoutLocation(isLocated);
        if (!hasLocation) void updateLocation({ isAsked: true });
      };
      return {
        divider: false,
        showTitle: false,
        children: (
          <SearchBarHeader
            placeholder={t(`${name}:Stores.StoreFinder.PlaceholderSearch`)}
            accessibilityLabel={t(`${name}:Stores.StoreFinder.PlaceholderSearch`)}
            autoCorrect={false}
            disabled={!isInternetReachable}
            value={searchTerm}
            onChangeText={(input) => onSearch({ input })}
            onClear={() => onSearch({ input: '' })}
            navigationButtons={[
              {
                icon: 'FunctionalLocate',
                iconColor: isLocated ? colors.colorPrimary500 : colors.colorNeutral900,
                accessibilityLabel: t('accessibility:Stores.Map.UpdateLocationAccessibilityLabel'),
                accessibilityHint: t('accessibility:Stores.Map.UpdateLocationAccessibilityHint'),
                onPress: toggleLocation,
              },
            ]}
          />
        ),
      };
    }, [
      colors,
      hasLocation,
      isInternetReachable,
      isLocated,
      name,
      onSearch,
      searchTerm,
      t,
      updateLocation,
    ]),
  );

  const nothingFound = {
    title: t(`${name}:Stores.StoreFinder.EmptyState.HeroMessage`, { searchTerm }),
    body: t(`${name}:Stores.StoreFinder.EmptyState.BodyCopy`),
  };
  const failed = {
    title: fetchErrorMsg,
    children: (
      <Button.Tertiary
        title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
        onPress={() => void getPlaces()}
      />
    ),
  };
  return (
    <PlacesScreen
      displayMode={DISPLAY_MODE.LIST}
      data={places}
      loading={isLoading || location.loading || !isCompleted}
      extraData={[preferredStoreID, checkedId]}
      emptyState={isError ? failed : nothingFound}
      renderItem={({ item: place }) => {
        const distance = isLocated ? place.distance : undefined;
        return (
          <PlaceListItem
            storeName={place.commercialName}
            address={place.address}
            storeLogo={getStoreLogoIcon(brand.storeType, 'freeform')}
            storeLogoColor={colors.colorPrimary500}
            isActive={place.isActive}
            distance={distance}
            distanceAccessibilityLabel={
              distance
                ? t('accessibility:Stores.Overview.Detail.Distance.AccessibilityLabel', {
                    distance,
                  })
                : undefined
            }
            subtitle={describe(place)}
            chevron={false}
            topDivider={false}
            onPress={() => {
              Keyboard.dismiss();
              void choose(place);
            }}
          >
            {place.placeId === checkedId && <ActivityIndicator size="small" style={styles.check} />}
          </PlaceListItem>
        );
      }}
    />
  );

  function describe({ isActive, placeId }: ListedPlace) {
    if (isActive === false) return t(`${name}:Stores.StoreFinder.PlaceListItem.TempClosed`);
    return placeId === preferredStoreID
      ? t(`${name}:Stores.StoreFinder.PlaceListItem.CurrentSelected`)
      : undefined;
  }
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  check: { alignSelf: 'flex-start', marginTop: spacing.s },
}));
