/*
 * Decides what appears under a search across shops. For 'all' it goes straight to the mixed
 * results; for a single shop the results sit, from outside in, within the maintenance check, the
 * onboarding guard and that shop's theme. The term is read from the transversal search whichever
 * shop is chosen, and closing a guard is left to the caller through onClose.
 */
import { PektoOnboardedGuard } from '@/features/ecommerce/orders';
import { DkmOnboardedGuard, RiloOnboardedGuard } from '@/features/shops';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { DKMProductSearchResultsView } from '../mainBrand/DKMProductSearchResultsView';
import { RiloProductSearchResultsView } from '../secondBrand/RiloProductSearchResultsView';
import { SearchTypes } from '../state/productSearchSlice';
import { useProductSearchBelow } from '../state/useProductSearch';
import { PektoProductSearchResultsView } from '../webShop/PektoProductSearchResultsView';
import { TransversalSearchTransversalResultsView } from './TransversalSearchTransversalResultsView';
import { UnlessClosed } from './UnlessClosed';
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
  // Spread into the DKM and Pekto views, while Rilo takes the term alone. resetSearch is kept out
  // because it is passed on under other names, onSearchAgain and onClear.
  const search = { searchTerm, searchMethod, searchSuggestion, searchTermUnaltered };
  // Stays below the hook: returning before it would change the number of hooks between 'all' and a
  // shop, which React doesn't allow. It also narrows shopName to what UnlessClosed accepts.
  if (shopName === 'all') return <TransversalSearchTransversalResultsView />;
  return (
    <UnlessClosed shop={shopName}>
      {shopName === 'dkm' && (
        <DkmOnboardedGuard onClose={onClose}>
          <ThemeProvider theme="dkm">
            <DKMProductSearchResultsView {...search} isTransversalSearch />
          </ThemeProvider>
        </DkmOnboardedGuard>
      )}
      {shopName === 'rilo' && (
        <RiloOnboardedGuard onClose={onClose}>
          <ThemeProvider theme="rilo">
            <RiloProductSearchResultsView
              searchTerm={searchTerm}
              onSearchAgain={() => resetSearch()}
            />
          </ThemeProvider>
        </RiloOnboardedGuard>
      )}
      {shopName === 'pekto' && (
        <PektoOnboardedGuard onClose={onClose}>
          <ThemeProvider theme="pekto">
            <PektoProductSearchResultsView {...search} onClear={() => resetSearch()} />
          </ThemeProvider>
        </PektoOnboardedGuard>
      )}
    </UnlessClosed>
  );
}
