/*
 * Turns one place into a row of the finder and opens its page on a press. The press first tracks
 * the click and then navigates with the name and distance as well as the id, so the next screen
 * has a title without looking the place up.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { trackStoreClickEvent } from '../data/storeEvents';
import { getStoreLogoIconForPlace, type ListedPlace } from '../domain/place';
import { PlaceListItem } from '../places/PlaceListItem';

type Props = {
  place: ListedPlace;
  hasLocation: boolean;
  /** The customer has typed what they look for. */
  isSearched: boolean;
};

/**
 * memo skips the render while the three props stay the same, so it helps only if the list passes
 * the same place object again.
 */
export const FinderRow = memo(function FinderRow({ place, hasLocation, isSearched }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Only an explicit false for isActive brings the note about closing; a missing value doesn't.
  const { placeId, commercialName, address, storeType, isActive } = place;
  // Without a known location the distance is left out, both in the row and on the page it opens.
  const distance = hasLocation ? place.distance : undefined;
  return (
    <PlaceListItem
      storeName={commercialName}
      address={address}
      distance={distance}
      distanceAccessibilityLabel={
        distance
          ? t('accessibility:Stores.Overview.Detail.Distance.AccessibilityLabel', { distance })
          : undefined
      }
      storeLogo={getStoreLogoIconForPlace(place, 'badged')}
      subtitle={
        isActive === false ? t('StoreAndStationFinder.PlaceListItem.TempClosed') : undefined
      }
      isActive={isActive}
      topDivider={false}
      onPress={() => {
        trackStoreClickEvent({
          listName: isSearched ? 'search results stores' : 'selected stores',
          commercialName,
          brand: storeType,
          address: address?.line2,
          distance: place.distance,
        });
        navigation.navigate('HOME_STORE_AND_STATION_FINDER_DETAIL', {
          placeId,
          commercialName,
          distance,
        });
      }}
    />
  );
});
