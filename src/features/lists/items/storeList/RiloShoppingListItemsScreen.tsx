/*
 * Puts the list of the rilo brand on screen, inside its theme, maintenance wrapper and onboarding
 * guard. The inner component feeds the shared StoreListScreen with the brand's list id, preferred
 * store and presses. Adding a product goes through openOverList, which can switch to another tab,
 * and the total price opens a bottom sheet instead of a screen. No highlighted feature or
 * conversion sheet is passed, so those optional parts stay out.
 */
import { useNavigation } from '@react-navigation/native';
import { isRiloInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { RiloMaintenanceWrapper, RiloOnboardedGuard } from '@/features/shops';
import { useRiloPreferredStore } from '@/features/stores';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useRiloListId } from '../../data/shoppingLists';
import { PriceCalculation } from '../info/PriceCalculation';
import { LIST_BRANDS } from './listBrands';
import { openOverList } from './openOverList';
import { StoreListScreen } from './StoreListScreen';

export const RiloShoppingListItemsScreen = () => (
  <ThemeProvider theme="rilo">
    <RiloMaintenanceWrapper>
      <RiloOnboardedGuard>
        <RiloShoppingList />
      </RiloOnboardedGuard>
    </RiloMaintenanceWrapper>
  </ThemeProvider>
);

/**
 * Kept apart from the exported component, so that its hooks run inside the theme and both
 * wrappers.
 */
function RiloShoppingList() {
  const navigation = useNavigation();
  // The price sheet is shown from within the callback given to onBottomSheetClosed, so that
  // function decides when it opens.
  const { showBottomSheet, onBottomSheetClosed } = useBottomSheetActions();
  const { preferredStoreID, preferredStoreName } = useRiloPreferredStore();
  return (
    <StoreListScreen
      brand={LIST_BRANDS.rilo}
      listIdQuery={useRiloListId()}
      preferredStoreID={preferredStoreID}
      preferredStoreName={preferredStoreName}
      isInMaintenanceMode={useRemoteConfig(isRiloInMaintenanceMode)}
      onPressChangeStore={() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_RILO_STORE_NAVIGATOR',
          params: { screen: 'RILO_STORE_INFO_SCREEN' },
        })
      }
      onPressAddProduct={() => openOverList(navigation, 'RILO_PRODUCT_SEARCH_NAVIGATOR')}
      // The brand has no page for it.
      onPressTotalPrice={() =>
        onBottomSheetClosed(() => showBottomSheet({ component: <PriceCalculation /> }))
      }
    />
  );
}
