import type { GetPektoForgottenFavoritesQuery } from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useBasketCatalogue } from '@/features/ecommerce/basket';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import { getPektoForgottenFavoritesDocument } from '../../operations';

const NONE: YeltoBasicProduct[] = [];

/** Favourites that the customer usually orders, and hasn't this time. */
export function usePektoForgottenFavorites() {
  // The server gives those of the chosen shop, where they are ordered.
  const catalogue = useBasketCatalogue();
  const { data, isLoading } = useCreateQuery({
    document: getPektoForgottenFavoritesDocument,
    queryKey: createQueryKey<GetPektoForgottenFavoritesQuery>({
      name: 'pektoForgottenFavorites',
      languageAware: true,
      variables: { catalogId: catalogue.is === 'some' ? catalogue.value.catalogId : undefined },
    }),
    enabled: mapAnswer(catalogue, () => true),
    select: selectProducts,
  });
  return { forgottenFavorites: data ?? NONE, isLoading };
}

const selectProducts = ({ pektoForgottenFavorites }: GetPektoForgottenFavoritesQuery) =>
  (pektoForgottenFavorites?.nodes ?? []).flatMap((record) =>
    record ? PektoYeltoBasicProduct.fromListView(record) : [],
  );
