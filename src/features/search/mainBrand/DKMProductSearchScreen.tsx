/*
 * Puts the main brand's search together: a search field in the navigation header, and below it a
 * ProductSearchView that is given the overview, the results and the row for a term. Header and
 * results aren't handed anything by the screen; they meet in the search state kept under TYPE and
 * in the route parameters. On opening, the screen resets the filters, and it holds the body back
 * until useFreshSearch gives its consent.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { useDkmListId } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useOpening } from '@/navigation/useOpening';
import { useDKMBarcodeScannerNavigation } from '../field/barcodeScannerNavigation';
import { ProductSearchField } from '../field/ProductSearchField';
import { useProductFilterContext } from '../filters/useProductFilterContext';
import { SearchTypes, UniversalSearchState } from '../state/productSearchSlice';
import { useFreshSearch } from '../state/useFreshSearch';
import { useProductSearch, useProductSearchBelow } from '../state/useProductSearch';
import { GenericTermListItem } from '../termItem/GenericTermListItem';
import { ProductSearchView } from '../views/ProductSearchView';
import { DKMProductSearchResultsView } from './DKMProductSearchResultsView';
import { DKMSearchOverviewScreen } from './DKMSearchOverviewScreen';

/**
 * Header, body and results must all use this one type, or they would follow different searches.
 */
const TYPE = SearchTypes.DkmProductSearch;

/**
 * The screen can be opened without parameters; inActions and searchState are then undefined.
 */
const useParameters = () =>
  useRoute<RouteProp<RouteParameters, 'DKM_PRODUCT_SEARCH_SCREEN'>>().params ?? {};

/**
 * Made once, so useNavHeader gets the same object at each drawing. The element can have no props
 * from the screen and reads what it needs through hooks.
 */
const HEADER = { divider: false, showTitle: false, children: <DKMSearchBarHeader /> };

/** The main brand's own search. */
export function DKMProductSearchScreen() {
  const { t } = useTranslation();
  const isFresh = useFreshSearch(TYPE, useParameters().searchState);
  const { resetFilters } = useProductFilterContext();
  // Pending and active filter are both reset, so that one left from an earlier search doesn't
  // narrow this one.
  useOpening(resetFilters);
  useNavTitle(t('dkm:Stores.StoreOverview.search.placeholder'));
  useNavHeader(HEADER);
  // Nothing is drawn below the header until isFresh is true, so the results don't start on a
  // search left from before.
  return (
    <Profiler name="DKM_PRODUCT_SEARCH_SCREEN">
      {isFresh && (
        <ProductSearchView
          type={TYPE}
          TermItem={TermItem}
          results={<Results />}
          overview={<DKMSearchOverviewScreen />}
        />
      )}
    </Profiler>
  );
}

function DKMSearchBarHeader() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { inActions } = useParameters();
  const { searchState, searchTerm } = useProductSearch(TYPE);
  // The badge goes by the active filter, as the results do; edits that aren't applied yet don't
  // change it.
  const { activeNumberOfFiltersEnabled } = useProductFilterContext();
  const { navigateToBarcodeScan } = useDKMBarcodeScannerNavigation();
  // The filter button is there only while results are shown; in other states the list holds false
  // in its place. A count of 0 turns into undefined, so there is no badge with a zero.
  return (
    <ProductSearchField
      type={TYPE}
      placeholder={t(
        inActions
          ? 'dkm:Stores.PromotionsOverview.SearchBar.Placeholder'
          : 'dkm:Stores.StoreOverview.search.placeholder',
      )}
      onScan={() => void navigateToBarcodeScan()}
      navigationButtons={[
        searchState === UniversalSearchState.SearchResults && {
          icon: 'FunctionalFilter',
          badge: activeNumberOfFiltersEnabled || undefined,
          accessibilityLabel: t('accessibility:Stores.Filter.AccessibilityLabel'),
          // The term and inActions are what usePendingSearch takes, so the filter can be tried out
          // on this very search.
          onPress: () =>
            navigation.navigate('MODAL_NAVIGATOR', {
              screen: 'MODAL_DKM_PRODUCT_FILTER_NAVIGATOR',
              params: { screen: 'DKM_PRODUCT_FILTER_SCREEN', params: { searchTerm, inActions } },
            }),
        },
      ]}
    />
  );
}

/**
 * Reads the search here so that the screen needn't. isTransversalSearch is left at false, which
 * keeps the filter and the banner of the empty state on.
 */
function Results() {
  const { searchTerm, searchMethod, searchSuggestion, searchTermUnaltered } =
    useProductSearchBelow(TYPE);
  return (
    <DKMProductSearchResultsView
      searchTerm={searchTerm}
      searchMethod={searchMethod}
      searchSuggestion={searchSuggestion}
      searchTermUnaltered={searchTermUnaltered}
      inActions={useParameters().inActions}
    />
  );
}

/**
 * Passed on as a component and not as an element, because the term is only filled in by
 * ProductSearchView. Until the list is known, listId is undefined and goes on as such.
 */
function TermItem({ searchValue }: { searchValue: string }) {
  const { data: listId } = useDkmListId();
  return (
    <GenericTermListItem
      searchValue={searchValue}
      listId={listId}
      listSubType={ListSubTypeV2.Dkm}
    />
  );
}
