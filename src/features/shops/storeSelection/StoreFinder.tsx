import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import { MessageType } from '@/api/schema/enums';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import {
  DISPLAY_MODE,
  getStoreLogoIcon,
  getStoreMessage,
  type ListedPlace,
  type Place,
  PlaceListItem,
  PlacesScreen,
  useLocation,
  usePlaceDetail,
  usePlaces,
} from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { useUpdateLocation } from '@/ui/map/useUpdateLocation';
import { SearchBarHeader } from '@/ui/search/SearchBarHeader';
import type { Brand } from '../brand';

type Props = { brand: Brand; onSuccess: (place: ListedPlace) => void };

/** The stores of a brand, nearest first. A tap makes one the preferred store, unless it is closed. */
export function StoreFinder({ brand, onSuccess }: Props) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const { name } = brand;
  const { preferredStoreID, preferredStoreName } = brand.preferredStore;
  const { isInternetReachable } = useInternetStatus();
  const showAlert = useAlert();

  const location = useLocation('balanced');
  const { hasLocation, currentLocation, isCompleted, getLocation } = location;
  const [isWithoutLocation, setIsWithoutLocation] = useState(false);
  const isLocated = hasLocation && !isWithoutLocation;
  const { places, searchTerm, onSearch, isLoading } = usePlaces({
    storeType: brand.storeType,
    couldFetchLocation: location.couldFetchLocation,
    enabled: isCompleted && !location.loading,
    latitude: isLocated ? currentLocation?.latitude : undefined,
    longitude: isLocated ? currentLocation?.longitude : undefined,
    fetchErrorMsg: t(
      name === 'dkm'
        ? 'errors:Shops.DKM.Stores.StoreFinder.FailedToLoadStores'
        : 'errors:Shops.Rilo.Stores.StoreFinder.FailedToLoadStores',
    ),
  });

  const [selected, setSelected] = useState<ListedPlace>();
  useCheckedChoice({
    brand,
    selected,
    onChecked(place, closure) {
      setSelected(undefined);
      if (!closure) {
        brand.changePreferredStore({ ...place, previousPreferredStoreName: preferredStoreName });
        onSuccess(place);
        return;
      }
      showAlert({
        icon: 'error',
        ...closure,
        buttons: [{ text: t(`${name}:ChooseStore.TertiaryButton`), style: 'primary' }],
        tracking: { topic: name === 'dkm' ? 'Dkm: store closed' : 'rilo: store closed' },
      });
    },
  });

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

  return (
    <PlacesScreen
      displayMode={DISPLAY_MODE.LIST}
      data={places}
      loading={isLoading || location.loading || !isCompleted}
      extraData={preferredStoreID}
      emptyState={{
        title: t(`${name}:Stores.StoreFinder.EmptyState.HeroMessage`, { searchTerm }),
        body: t(`${name}:Stores.StoreFinder.EmptyState.BodyCopy`),
      }}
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
              setSelected(place);
            }}
          />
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

type Closure = { title: string; description: string };
type Check = {
  brand: Brand;
  selected?: ListedPlace;
  onChecked: (place: ListedPlace, closure: Closure | undefined) => void;
};

/** Lists can be a day old, so each choice is checked with the server. */
function useCheckedChoice({ brand, selected, onChecked }: Check) {
  const { t } = useTranslation();
  const { place } = usePlaceDetail({ placeId: selected?.placeId, staleTime: 0, gcTime: 0 });
  const check = useEffectEvent((place: Place) => {
    if (place.placeId !== selected?.placeId) return;
    const message = getStoreMessage(MessageType.TemporaryClosure, place.messages);
    const isClosed = message !== undefined || place.isActive === false;
    onChecked(
      selected,
      isClosed
        ? {
            title:
              message?.messageType?.description ||
              t(`${brand.name}:Stores.StoreFinder.StoreClosure.Title`),
            description:
              message?.messageText ||
              t(`${brand.name}:Stores.StoreFinder.StoreClosure.BodyCopy`, {
                shop: place.commercialName ?? '',
              }),
          }
        : undefined,
    );
  });
  useEffect(() => {
    if (place) check(place);
  }, [place]);
}
