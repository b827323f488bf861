/*
 * Shows the products found for a term, or an empty state that leads on to the assortment.
 * useDKMProductResults has to come first, since it supplies the sorting that
 * useSearchResultsScreenData searches by; what both return meets in SearchResults. A search across
 * all brands uses the same view, with the filter and the banner turned off.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { makeTestID } from '@/app/testing/testId';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { SearchResults } from '../results/SearchResults';
import { useDKMProductResults } from '../results/useDKMProductResults';
import type { SearchTracking } from '../results/useTrackProductSearch';
import { GenericTermListItem } from '../termItem/GenericTermListItem';
import { useSearchResultsScreenData } from './useSearchResultsScreenData';

/**
 * Fields that the component doesn't name end up in tracking and go on to
 * useSearchResultsScreenData, and so would a new one added here.
 */
type DKMProductSearchResultsViewProps = SearchTracking & {
  searchTerm: string;
  /** Products in promotion only. */
  inActions?: boolean;
  /** The customer searches all brands, and fills no list of this one. */
  isTransversalSearch?: boolean;
};

/**
 * Kept outside the component so that each drawing passes the same object.
 */
const TRACKING = { list: 'search results' };

/** What the main brand has found. */
export const DKMProductSearchResultsView = memo(function DKMProductSearchResultsView({
  searchTerm,
  inActions,
  isTransversalSearch = false,
  ...tracking
}: DKMProductSearchResultsViewProps) {
  // The list and the sorting are taken out because they are needed here; the rest goes to
  // SearchResults untouched.
  const { listId, sortOption, sortOrder, ...results } = useDKMProductResults(TRACKING);
  const search = useSearchResultsScreenData({
    ...tracking,
    searchTerm,
    sortOption,
    sortOrder,
    inActions,
    isFilterOffered: !isTransversalSearch,
  });
  const { products, isLoading } = search;

  // The term's row gets the same listId that the results go by, so both work on one list.
  return (
    <Profiler
      name="DKM_PRODUCT_SEARCH_RESULTS_VIEW"
      interactive={!isLoading}
      updateProps={{ isLoading, products, listId }}
    >
      <SearchResults
        {...results}
        search={search}
        termItem={
          <GenericTermListItem
            searchValue={searchTerm}
            listId={listId}
            listSubType={ListSubTypeV2.Dkm}
          />
        }
        empty={<NothingFound showBanner={!isTransversalSearch} />}
      />
    </Profiler>
  );
});

/**
 * Leads to the assortment when a search has found nothing. showBanner stands beside the inner
 * screen, not in params of its own, which makes it a parameter of MODAL_DKM_ASSORTMENT_NAVIGATOR
 * rather than of DKM_ASSORTMENT_SCREEN.
 */
function NothingFound({ showBanner }: { showBanner: boolean }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <EmptyState
      title={t('dkm:Stores.Assortment.Search.EmptyState.HeroMessage')}
      body={t('dkm:Stores.Assortment.Search.EmptyState.BodyCopy')}
    >
      <Button.Tertiary
        title={t('dkm:Stores.Assortment.Search.EmptyState.SecondaryButton')}
        testID={makeTestID('searchAssortmentButton')}
        onPress={() =>
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_DKM_ASSORTMENT_NAVIGATOR',
            params: { screen: 'DKM_ASSORTMENT_SCREEN', showBanner },
          })
        }
      />
    </EmptyState>
  );
}
