/*
 * Lets the customer choose a kind of shop for the finder's filter. It stores nothing: the current
 * kind comes in with the route, and a choice goes back as the storeType parameter of the filter
 * screen, which then clears the switches of the former kind.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { FilterStoreScreen } from './FilterStoreScreen';

/** They have no places of their own in the finder. */
const EXCLUDED = [StoreType.PektoDeals, StoreType.Vinoteq, StoreType.QztPekto, StoreType.QztHarvel];

export function StoreAndStationFinderFilterStoresScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The route may come without parameters, and then no row is marked.
  const { params } =
    useRoute<RouteProp<RouteParameters, 'STORE_AND_STATION_FINDER_FILTER_STORES'>>();
  useNavTitle(t('StoreAndStationFinder.Filter.Stores.ScreenTitle'));
  return (
    <FilterStoreScreen
      selected={params?.storeType}
      excludedStoreTypes={EXCLUDED}
      onPress={(storeType) =>
        // The other filters stay with the screen below.
        navigation.navigate('STORE_AND_STATION_FINDER_FILTER', { storeType }, { merge: true })
      }
    />
  );
}
