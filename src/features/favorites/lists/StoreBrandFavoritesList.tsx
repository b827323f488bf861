/*
 * Shows the favourites of either store brand, sorted and loaded page by page, with a button that
 * changes the order. Each brand's component gathers its own hooks: the chosen order goes into the
 * query, and the result goes to one shared view together with the brand's list component. That
 * view decides between loading, failure, empty state and content. Where the brand has no list id,
 * the content is a request to choose a store. The chosen order is stored as one position, which
 * both brands read and write.
 */
import type { ComponentType, ReactNode } from 'react';
import type { FavoriteSortOption } from '@/api/schema';
import { toAnswer } from '@/app/cache/answer';
import { noop } from '@/app/helpers/functions';
import { makeTestID } from '@/app/testing/testId';
import {
  DKMProductsList,
  RiloProductsList,
  type StoreBrandProductsListProps,
  useDkmListId,
  useDKMGuard,
  useRiloGuard,
  useRiloListId,
} from '@/features/lists';
import { ProductCountHeader } from '@/features/products';
import {
  FAVORITES_DKM_LIST_SORTING_OPTIONS,
  FAVORITES_LIST_SORTING_OPTIONS,
  type SortingOption,
  useSortOrderBottomSheet,
} from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { Button } from '@/ui/buttons/Button';
import { KEEP_SCROLL_OFFSET } from '@/ui/keyboard/scrollSettings';
import { EmptyState } from '@/ui/states/EmptyState';
import { FAVORITES_KEYS } from '../data/queryKeys';
import { useDKMSortedFavorites, useRiloSortedFavorites } from '../sorting/useSortedFavorites';
import { useFavoriteSortingOptionIndex } from '../state/useFavoriteSortingOptionIndex';
import { FavoriteListStates } from './FavoriteListStates';
import { useFreshOnFocus } from './useFreshOnFocus';

type Props = { collectionId?: string };

/** Favourites with the prices of the customer's store, in the order that they like best. */
export function DKMFavoritesList({ collectionId }: Props) {
  // Has to come before the query, which takes the order as part of its options.
  const { order, sortButton } = useFavoritesOrder(FAVORITES_DKM_LIST_SORTING_OPTIONS);
  const list = useDKMSortedFavorites({ collectionId, ...order });
  // Only the collection goes into this key, not the order. Invalidation matches by prefix, so it
  // reaches each query whose key begins with these parts.
  useFreshOnFocus(FAVORITES_KEYS.dkmFavoriteProducts({ collectionId }));
  const { ensureDKMGuard } = useDKMGuard();
  // Stays false for any answer other than 'none', and SortedFavorites then goes on to the list.
  const storeNeeded = toAnswer(useDkmListId()).is === 'none' && (
    <StoreNeeded brand="dkm" ensureStore={ensureDKMGuard} />
  );
  return (
    <SortedFavorites
      shop="DKM"
      {...{ list, order, sortButton, storeNeeded }}
      List={DKMProductsList}
    />
  );
}

/** The same for the second brand. */
export function RiloFavoritesList({ collectionId }: Props) {
  // The options are this brand's own, while the position stored for them is shared with the other
  // brand.
  const { order, sortButton } = useFavoritesOrder(FAVORITES_LIST_SORTING_OPTIONS);
  const list = useRiloSortedFavorites({ collectionId, ...order });
  useFreshOnFocus(FAVORITES_KEYS.riloFavoriteProducts({ collectionId }));
  const { ensureRiloGuard } = useRiloGuard();
  const storeNeeded = toAnswer(useRiloListId()).is === 'none' && (
    <StoreNeeded brand="rilo" ensureStore={ensureRiloGuard} />
  );
  return (
    <SortedFavorites
      shop="Rilo"
      {...{ list, order, sortButton, storeNeeded }}
      List={RiloProductsList}
    />
  );
}

/**
 * `ensureStore` takes what is to happen afterwards. Nothing has to follow here, so the button
 * hands it `noop`.
 */
type StoreNeededProps = { brand: 'dkm' | 'rilo'; ensureStore: (then: () => void) => void };

/** A link leads here also without a store of the brand, whose list each product needs. */
function StoreNeeded({ brand, ensureStore }: StoreNeededProps) {
  const { t } = useTranslation();
  // For "rilo" the title key becomes "rilo:Onboarding.PreferredStoreAndList.Start.Title". `as
  // const` keeps the literal type, so that the keys are not widened to plain strings.
  const texts = `${brand}:Onboarding.PreferredStoreAndList.Start` as const;
  return (
    <EmptyState icon="ToolsFavouriteInactive" title={t(`${texts}.Title`)} body={t(`${texts}.Body`)}>
      <Button.Tertiary
        title={t(`${texts}.PrimaryButton`)}
        testID={makeTestID('chooseStoreButton')}
        onPress={() => ensureStore(noop)}
      />
    </EmptyState>
  );
}

/** The order that was chosen last, for either brand, and the button to choose another. */
function useFavoritesOrder(sortingOptions: readonly SortingOption<FavoriteSortOption>[]) {
  // A position in the options is stored, not the option itself, so moving options within a list
  // changes what a stored choice means. With three options a stored 4 finds nothing and falls back
  // to 0; the stored value stays as it is until the customer chooses again.
  const { sortingFavoriteOptionIndex: stored, setFavoriteSortingOptionIndex } =
    useFavoriteSortingOptionIndex();
  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet({
    sortingOptions,
    // A choice of an earlier version may not exist any more.
    sortingOptionIndex: sortingOptions[stored] ? stored : 0,
  });
  // The query gets the first two; whatever else the option holds describes the button.
  const { sortOption, sortOrder, ...texts } = selectedSort;
  const onPress = () =>
    showSortOrderBottomSheet((chosen, index) => {
      setFavoriteSortingOptionIndex(index);
      Analytics.trackEvent({
        event_name: 'list sort',
        list_name: 'favorites',
        list_sort_method: chosen,
      });
    });
  return { order: { sortOption, sortOrder }, sortButton: { ...texts, onPress } };
}

/**
 * Built on the result of `useFavoritesOrder`, so a change to what that hook returns reaches these
 * props by itself.
 */
type SortedFavoritesProps = ReturnType<typeof useFavoritesOrder> & {
  shop: 'DKM' | 'Rilo';
  list: ReturnType<typeof useDKMSortedFavorites> | ReturnType<typeof useRiloSortedFavorites>;
  List: ComponentType<StoreBrandProductsListProps>;
  /** In place of favourites that can't be shown yet. */
  storeNeeded: ReactNode;
};

/**
 * Kept outside the component so that each render passes the same object to the list.
 */
const TRACKING = { list: 'favorites' };

function SortedFavorites({
  shop,
  list,
  order,
  sortButton,
  List,
  storeNeeded,
}: SortedFavoritesProps) {
  // `favorites` may contain category headers as well as products, so the count shown is `total`
  // and not the length. The length still tells whether the list is empty, because a header is
  // added only along with products. `paging` keeps the rest, such as `refetch` and
  // `fetchNextPage`.
  const { favorites, total, isLoading, hasFailed, ...paging } = list;
  return (
    <FavoriteListStates
      shop={shop}
      isLoading={isLoading}
      hasFailed={hasFailed}
      isEmpty={favorites.length === 0}
      onRetry={paging.refetch}
    >
      {storeNeeded || (
        <>
          <ProductCountHeader count={total} buttonProps={sortButton} />
          <List
            // Another order begins at the top.
            key={order.sortOption}
            data={favorites}
            tracking={TRACKING}
            maintainVisibleContentPosition={KEEP_SCROLL_OFFSET}
            refetch={paging.refetch}
            fetchNextPage={paging.fetchNextPage}
            isFetchingNextPage={paging.isFetchingNextPage}
            isNextPageError={paging.isNextPageError}
          />
        </>
      )}
    </FavoriteListStates>
  );
}
