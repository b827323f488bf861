/*
 * Puts together the second brand's search screen: a field in the header and, below it, history,
 * suggestions or results. The header and the body don't pass anything to each other; they meet in
 * the store, under the same search type. The route's parameters are read where they are needed,
 * and nothing is drawn in the body until the search has begun anew.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { useRiloListId } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useRiloBarcodeScannerNavigation } from '../field/barcodeScannerNavigation';
import { ProductSearchField } from '../field/ProductSearchField';
import { SearchTypes } from '../state/productSearchSlice';
import { useFreshSearch } from '../state/useFreshSearch';
import { useProductSearchBelow } from '../state/useProductSearch';
import { GenericTermListItem } from '../termItem/GenericTermListItem';
import { ProductSearchView } from '../views/ProductSearchView';
import { RiloProductSearchResultsView } from './RiloProductSearchResultsView';

/**
 * Field, body and reset must all use this one type, or the field would write to a search that the
 * body doesn't show.
 */
const TYPE = SearchTypes.RiloProductSearch;

/**
 * The route may be opened without parameters, so an empty object stands in and its fields read as
 * undefined.
 */
const useParameters = () =>
  useRoute<RouteProp<RouteParameters, 'RILO_PRODUCT_SEARCH_SCREEN'>>().params ?? {};

/**
 * Fixed for all renders, so `useNavHeader` is given the same object each time. The header
 * component can be used above its declaration because function declarations are hoisted.
 */
const HEADER = { divider: false, showTitle: false, children: <RiloSearchBarHeader /> };

/** The second brand's own search. */
export function RiloProductSearchScreen() {
  const { t } = useTranslation();
  // False at the first render, so the screen returns false and React draws nothing rather than the
  // previous search.
  const isFresh = useFreshSearch(TYPE, useParameters().searchState);
  useNavTitle(t('rilo:Stores.StoreOverview.search.placeholder'));
  useNavHeader(HEADER);
  return isFresh && <ProductSearchView type={TYPE} TermItem={TermItem} results={<Results />} />;
}

function RiloSearchBarHeader() {
  const { t } = useTranslation();
  const { showPromotionsOnly } = useParameters();
  const { navigateToBarcodeScan } = useRiloBarcodeScannerNavigation();
  return (
    <ProductSearchField
      type={TYPE}
      placeholder={t(
        showPromotionsOnly
          ? 'rilo:Stores.PromotionsOverview.SearchBar.Placeholder'
          : 'rilo:Stores.StoreOverview.search.placeholder',
      )}
      onScan={() => void navigateToBarcodeScan()}
    />
  );
}

function Results() {
  const { searchTerm, resetSearch } = useProductSearchBelow(TYPE);
  const { showPromotionsOnly = false } = useParameters();
  // The arrow around `resetSearch` drops the press event, which would otherwise arrive as its
  // optional search state.
  return (
    <RiloProductSearchResultsView
      searchTerm={searchTerm}
      showPromotionsOnly={showPromotionsOnly}
      onSearchAgain={() => resetSearch()}
    />
  );
}

function TermItem({ searchValue }: { searchValue: string }) {
  const { data: listId } = useRiloListId();
  return (
    <GenericTermListItem
      searchValue={searchValue}
      listId={listId}
      listSubType={ListSubTypeV2.Rilo}
    />
  );
}
