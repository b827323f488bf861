export { CrowdIndicator } from './crowd/CrowdIndicator';
export { NO_STORE } from './data/describeStore';
export { DKM_KEYS, PLACES_KEYS, RILO_KEYS } from './data/queryKeys';
export { trackOccupancyBarometer, trackStoreClickEvent } from './data/storeEvents';
export { useDKMChangePreferredStore } from './data/useDKMChangePreferredStore';
export { useDKMPreferredStore } from './data/useDKMPreferredStore';
export { useDKMPreferredStorePreference } from './data/useDKMPreferredStorePreference';
export { useFuse } from './data/useFuse';
export { useFreshPlace } from './data/useFreshPlace';
export { useLocation } from './data/useLocation';
export { useLocalizedStoreIcon } from './data/useLocalizedStoreIcon';
export { usePlaceCrowdIndicator } from './data/usePlaceCrowdIndicator';
export { usePlaceDetail } from './data/usePlaceDetail';
export { usePlaceDetailByBranchId } from './data/usePlaceDetailByBranchId';
export { usePlaces } from './data/usePlaces';
export { PREFERRED_STORE_CODES } from './data/usePreferredBranch';
export { useRiloChangePreferredStore } from './data/useRiloChangePreferredStore';
export { usePreferredStores } from './data/usePreferredStores';
export { useRiloEnsign } from './data/useRiloEnsign';
export { useRiloPreferredStore } from './data/useRiloPreferredStore';
export { useRiloPreferredStorePreference } from './data/useRiloPreferredStorePreference';
export { DISPLAY_MODE, type DisplayMode } from './domain/displayMode';
export { getCloseLabel, getTodaysNextHour } from './domain/openingTimes';
export {
  getStoreLogoIconForPlace,
  getZipcodeAnCityDataToTrack,
  type ListedPlace,
  type Place,
} from './domain/place';
export { getSellingPartnersData, sellingPartnersAvailable } from './domain/sellingPartners';
export { formatStoreTime, onStoreClock } from './domain/storeClock';
export { getStoreLogoIcon } from './domain/storeLogos';
export { getStoreMessage } from './domain/storeMessage';
export { STORE_TYPE_LABELS } from './domain/storeTypeLabels';
export { FilterStoreListItem } from './finder/FilterStoreListItem';
export { FilterStoreScreen } from './finder/FilterStoreScreen';
export { usePlaceSearchHeader } from './finder/usePlaceSearchHeader';
export { OpeningHoursView } from './placeDetail/OpeningHoursView';
export { getMapNavigationOptions, openMapLocation } from './placeDetail/openMapLocation';
export { PlaceDetail } from './placeDetail/PlaceDetail';
export { PlacePage } from './placeDetail/PlacePage';
export { PlaceListItem } from './places/PlaceListItem';
export { PlacesScreen } from './places/PlacesScreen';
export {
  useDKMActions,
  useDKMAEMNotifications,
  useDKMHasClosedRecycleBagBanner,
  useDKMOnboarding,
  useDKMSortingOptionIndex,
  useDKMTransversalListConversion,
  useDKMTransversalListConversionActions,
} from './state/dkmAccessors';
export { useRiloOnboarding, useRiloSortingOptionIndex } from './state/riloAccessors';
