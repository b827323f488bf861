/*
 * Puts the list of the dkm brand on screen. The outer component sets the theme and stacks the
 * maintenance and onboarding wrappers. The inner one runs the hooks for the list id, the preferred
 * store and the conversion sheet, and hands the results to StoreListScreen, which loads the items.
 * The three presses become navigation here, so the shared screen needs to know none of these
 * routes.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { UniversalSearchState } from '@/features/search';
import { DkmOnboardedGuard, DKMMaintenanceWrapper } from '@/features/shops';
import { useDKMPreferredStore } from '@/features/stores';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useDkmListId } from '../../data/shoppingLists';
import { useConvertToBasketSheet } from '../info/useConvertToBasketSheet';
import { LIST_BRANDS } from './listBrands';
import { StoreListScreen } from './StoreListScreen';

export const DKMShoppingListItemsScreen = () => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <DkmOnboardedGuard>
        <DKMShoppingList />
      </DkmOnboardedGuard>
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);

/**
 * A component of its own, so that its hooks run below the theme and both wrappers and not in their
 * parent.
 */
function DKMShoppingList() {
  // The params may be absent, hence the optional read of highlightedFeature below.
  const { params } = useRoute<RouteProp<RouteParameters, 'DKM_SHOPPING_LIST_ITEMS_SCREEN'>>();
  const navigation = useNavigation();
  // Used twice: StoreListScreen takes the whole query, to show that it is loading, and the
  // conversion sheet only the id, which may still be undefined.
  const listIdQuery = useDkmListId();
  const { preferredStoreID, preferredStoreName } = useDKMPreferredStore();
  return (
    <StoreListScreen
      brand={LIST_BRANDS.dkm}
      listIdQuery={listIdQuery}
      preferredStoreID={preferredStoreID}
      preferredStoreName={preferredStoreName}
      isInMaintenanceMode={useRemoteConfig(isDKMInMaintenanceMode)}
      highlightedFeature={params?.highlightedFeature}
      conversionBottomSheet={useConvertToBasketSheet(listIdQuery.data)}
      onPressChangeStore={() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_DKM_STORE_NAVIGATOR',
          params: { screen: 'DKM_STORE_FINDER_SCREEN' },
        })
      }
      onPressAddProduct={() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_DKM_ASSORTMENT_NAVIGATOR',
          params: {
            screen: 'DKM_ASSORTMENT_SEARCH_SCREEN',
            params: { searchState: UniversalSearchState.Overview },
          },
        })
      }
      onPressTotalPrice={() => navigation.navigate('DKM_SHOPPING_LIST_PRICE_INFO')}
    />
  );
}
