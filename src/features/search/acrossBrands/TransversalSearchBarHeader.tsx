import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useTransversalBarcodeScannerNavigation } from '../field/barcodeScannerNavigation';
import { ProductSearchField } from '../field/ProductSearchField';
import { SearchTypes } from '../state/productSearchSlice';

type SearchRoute = RouteProp<RouteParameters, 'TRANSVERSAL_PRODUCT_SEARCH_SCREEN'>;

export function TransversalSearchBarHeader() {
  const { t } = useTranslation();
  const { autoFocus = false, transversalListId } = useRoute<SearchRoute>().params ?? {};
  const { navigateToBarcodeScan } = useTransversalBarcodeScannerNavigation({ transversalListId });
  return (
    <ProductSearchField
      type={SearchTypes.TransversalProductSearch}
      placeholder={t('dkm:Stores.StoreOverview.search.placeholder')}
      opensKeyboard={autoFocus}
      onScan={() => void navigateToBarcodeScan()}
    />
  );
}
