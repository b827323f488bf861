/*
 * Lets the customer choose a shop type for the filter and goes back to the filter screen with it.
 * It keeps no state: the draft of the filter comes in with the route's parameters and leaves with
 * them.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { FilterStoreScreen } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';

/** Nobody can look for their documents alone. */
const NOT_OFFERED = [
  StoreType.Pikwell,
  StoreType.Petrava24,
  StoreType.PektoDeals,
  StoreType.Vinoteq,
  StoreType.QztPekto,
  StoreType.QztHarvel,
];

export function FilterShopScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'DIGITAL_FILTER_SHOPS'>>();
  // `filterType` has no use here but must travel back, as the filter screen reads it from its
  // parameters.
  const { filters, filterType } = params;
  useNavHeader(
    useMemo(
      () => ({
        title: t('Profile.DigitalReceiptsAndWarranties.Filter.Shop.ScreenTitle'),
        backButtonIcon: 'FunctionalBack',
      }),
      [t],
    ),
  );
  // The spread keeps the dates and amounts of the draft; just the shop is replaced.
  return (
    <FilterStoreScreen
      selected={filters.storeType}
      excludedStoreTypes={NOT_OFFERED}
      onPress={(storeType) =>
        navigation.navigate('DIGITAL_FILTER', { filters: { ...filters, storeType }, filterType })
      }
    />
  );
}
