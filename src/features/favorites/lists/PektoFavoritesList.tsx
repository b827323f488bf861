/*
 * Loads the favourites from the catalogues of the current basket context and shows them under
 * their total. The context comes first, because the query takes its catalogue ids and waits until
 * the pick-up point is known. The outcome of both then decides between loading, failure, empty
 * state and list. Each return to the screen refreshes the same favourites through their query key.
 */
import {
  usePektoBasketContext,
  usePektoBasketContextCatalogIds,
  usePektoBasketContextHasSelectedHandoverPoint,
} from '@/features/ecommerce/basket';
import { usePektoRequireHandoverPointAlert } from '@/features/ecommerce/orders';
import { PektoProductList } from '@/features/ecommerce/storefront';
import { ProductCountHeader } from '@/features/products';
import { KEEP_SCROLL_OFFSET } from '@/ui/keyboard/scrollSettings';
import { FAVORITES_KEYS } from '../data/queryKeys';
import { usePektoFavorites } from '../data/usePektoFavorites';
import { FavoriteListStates } from './FavoriteListStates';
import { useFreshOnFocus } from './useFreshOnFocus';

/** Favourites that the web shop delivers to the customer's pick-up point. */
export function PektoFavoritesList({ collectionId }: { collectionId?: string }) {
  const context = usePektoBasketContext();
  const { dkmCatalogId, terraviCatalogId } = usePektoBasketContextCatalogIds() ?? {};
  const hasSelectedHandoverPoint = usePektoBasketContextHasSelectedHandoverPoint();
  usePektoRequireHandoverPointAlert({ hasSelectedHandoverPoint });
  // False is an answer too: a customer without a pick-up point still gets the query, and only
  // undefined holds it back. In that case the list counts as failed, and a retry asks for the
  // context again instead of the favourites that wait for it.
  const isContextKnown = hasSelectedHandoverPoint !== undefined;
  const { favorites, total, refetch, isLoading, hasFailed } = usePektoFavorites({
    enabled: isContextKnown,
    collectionId,
    terraviCatalogId: terraviCatalogId ?? undefined,
    dkmCatalogId: dkmCatalogId ?? undefined,
  });
  useFreshOnFocus(FAVORITES_KEYS.pektoFavoriteProducts({ collectionId }));
  return (
    <FavoriteListStates
      shop="Pekto"
      isLoading={isLoading || context.isLoading}
      hasFailed={hasFailed || !isContextKnown}
      isEmpty={favorites.length === 0}
      onRetry={isContextKnown ? refetch : context.refetch}
    >
      <ProductCountHeader count={total} />
      <PektoProductList
        products={favorites}
        refetch={refetch}
        trackedProductList="favorites"
        maintainVisibleContentPosition={KEEP_SCROLL_OFFSET}
      />
    </FavoriteListStates>
  );
}
