/*
 * Puts the web shop's product search together: a search field in the header, and a body that gets
 * an overview and results to show. Header and body pass each other nothing; both read the search
 * kept under the same type. Route parameters can bring a search term along, and the body is drawn
 * and that term searched only once the search state counts as fresh. The filter button in the
 * header hands the current term on to the filter screens.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { PektoShopSelection } from '@/features/ecommerce/basket';
import { usePektoProductActiveNumberOfFiltersEnabled } from '@/features/ecommerce/storefront';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { usePektoBarcodeScannerNavigation } from '../field/barcodeScannerNavigation';
import { ProductSearchField } from '../field/ProductSearchField';
import { PRODUCT_SEARCH_HISTORY_KEY } from '../history/searchHistory';
import { useSearchHistory } from '../history/useSearchHistory';
import { SearchTypes, UniversalSearchState } from '../state/productSearchSlice';
import { useFreshSearch } from '../state/useFreshSearch';
import { useProductSearch, useProductSearchBelow } from '../state/useProductSearch';
import { ProductSearchView } from '../views/ProductSearchView';
import { PektoProductSearchResultsView } from './PektoProductSearchResultsView';
import { PektoSearchOverview } from './PektoSearchOverview';

const TYPE = SearchTypes.PektoProductSearch;

/**
 * The screen can be opened without parameters. Each call then gives a new empty object, so an
 * effect that depends on it runs after every render; the one below finds no term in it and does
 * nothing.
 */
const useParameters = () =>
  useRoute<RouteProp<RouteParameters, 'PEKTO_PRODUCT_SEARCH_SCREEN'>>().params ?? {};

/**
 * Made once for the module, so that the header hook gets the same object at each render. The
 * component is a hoisted function declaration, which is why its element can be made above it.
 */
const HEADER = { divider: false, showTitle: false, children: <PektoSearchBarHeader /> };

/** The web shop's own search. */
export function PektoProductSearchScreen() {
  const { t } = useTranslation();
  const { searchState } = useParameters();
  const isFresh = useFreshSearch(TYPE, searchState);
  useSearchOfLink(isFresh);
  useNavTitle(t('pekto:ProductSearch.Input.Placeholder'));
  useNavHeader(HEADER);
  return (
    isFresh && (
      <ProductSearchView type={TYPE} results={<Results />} overview={<PektoSearchOverview />} />
    )
  );
}

/** A link may say what to search for: each time it is opened, whatever the customer has searched for since. */
function useSearchOfLink(isFresh: boolean) {
  const parameters = useParameters();
  const { performSearch } = useProductSearchBelow(TYPE);
  const { saveSearchHistory } = useSearchHistory({ historyStorageKey: PRODUCT_SEARCH_HISTORY_KEY });
  // As an effect event this sees the latest functions without being a dependency. Were they
  // dependencies, a new identity of one of them would repeat the search and save the term again.
  const search = useEffectEvent((term: string) => {
    saveSearchHistory(term);
    performSearch(term, 'user submitted');
  });
  // Depends on the whole parameters object, not on the term: a new object with the same term
  // searches again. The term is trimmed first, so ' milk ' is searched as 'milk', and one of mere
  // blanks becomes empty and starts nothing.
  useEffect(() => {
    const searchTerm = parameters.searchTerm?.trim();
    if (isFresh && searchTerm) search(searchTerm);
  }, [isFresh, parameters]);
}

function PektoSearchBarHeader() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { searchState, searchTerm } = useProductSearch(TYPE);
  // A count of 0 is turned into undefined below, so that the button bears no badge instead of a
  // zero.
  const filterCount = usePektoProductActiveNumberOfFiltersEnabled();
  const { navigateToBarcodeScan } = usePektoBarcodeScannerNavigation();
  return (
    <ProductSearchField
      type={TYPE}
      placeholder={t('pekto:ProductSearch.Input.Placeholder')}
      onScan={() => void navigateToBarcodeScan()}
      navigationButtons={[
        searchState === UniversalSearchState.SearchResults && {
          icon: 'FunctionalFilter',
          badge: filterCount || undefined,
          accessibilityLabel: t(
            'accessibility:Shops.Pekto.Assortment.NavButtons.Filters.AccessibilityLabel',
          ),
          // The filter screen takes the term from its parameters and counts products for it, so it
          // has to be the one whose results are on the screen.
          onPress: () =>
            navigation.navigate('MODAL_NAVIGATOR', {
              screen: 'MODAL_PEKTO_PRODUCT_FILTER_NAVIGATOR',
              params: { screen: 'PEKTO_PRODUCT_FILTER_SEARCH_SCREEN', params: { searchTerm } },
            }),
        },
      ]}
    />
  );
}

function Results() {
  const { searchTerm, searchMethod, searchSuggestion, searchTermUnaltered, resetSearch } =
    useProductSearchBelow(TYPE);
  const { showPromotionsOnly, shouldDisableTrackEvent } = useParameters();
  return (
    // Who comes by a link may have chosen none yet.
    <PektoShopSelection>
      <PektoProductSearchResultsView
        searchTerm={searchTerm}
        searchMethod={searchMethod}
        searchSuggestion={searchSuggestion}
        searchTermUnaltered={searchTermUnaltered}
        showPromotionsOnly={showPromotionsOnly}
        shouldDisableTrackEvent={shouldDisableTrackEvent}
        onClear={() => resetSearch()}
      />
    </PektoShopSelection>
  );
}
