import { PektoOnboardedGuard } from '@/features/ecommerce/orders';
import { DkmOnboardedGuard, RiloOnboardedGuard } from '@/features/shops';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { DKMProductSearchResultsView } from '../mainBrand/DKMProductSearchResultsView';
import { RiloProductSearchResultsView } from '../secondBrand/RiloProductSearchResultsView';
import { SearchTypes } from '../state/productSearchSlice';
import { useProductSearchBelow } from '../state/useProductSearch';
import { PektoProductSearchResultsView } from '../webShop/PektoProductSearchResultsView';
import { TransversalSearchTransversalResultsView } from './TransversalSearchTransversalResultsView';
import type { SearchedShop } from './useShopSelector';

type TransversalSearchResultsViewProps = {
  shopName: SearchedShop;
  /** The customer doesn't want to set up the shop. */
  onClose: () => void;
};

/** The results of the chosen shop, in its colours, once the customer is set up for it. */
export function TransversalSearchResultsView({
  shopName,
  onClose,
}: TransversalSearchResultsViewProps) {
  const { searchTerm, searchMethod, searchSuggestion, searchTermUnaltered, resetSearch } =
    useProductSearchBelow(SearchTypes.TransversalProductSearch);
  const search = { searchTerm, searchMethod, searchSuggestion, searchTermUnaltered };
  switch (shopName) {
    case 'all':
      return <TransversalSearchTransversalResultsView />;
    case 'dkm':
      return (
        <DkmOnboardedGuard onClose={onClose}>
          <ThemeProvider theme="dkm">
            <DKMProductSearchResultsView {...search} isTransversalSearch />
          </ThemeProvider>
        </DkmOnboardedGuard>
      );
    case 'rilo':
      return (
        <RiloOnboardedGuard onClose={onClose}>
          <ThemeProvider theme="rilo">
            <RiloProductSearchResultsView
              searchTerm={searchTerm}
              onSearchAgain={() => resetSearch()}
            />
          </ThemeProvider>
        </RiloOnboardedGuard>
      );
    case 'pekto':
      return (
        <PektoOnboardedGuard onClose={onClose}>
          <ThemeProvider theme="pekto">
            <PektoProductSearchResultsView {...search} onClear={() => resetSearch()} />
          </ThemeProvider>
        </PektoOnboardedGuard>
      );
  }
}
