import type { GetPektoForgottenFavoritesQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import { getPektoForgottenFavoritesDocument } from '../../operations';

const KEY = createQueryKey<GetPektoForgottenFavoritesQuery>({
  name: 'pektoForgottenFavorites',
  languageAware: true,
});
const NONE: YeltoBasicProduct[] = [];

/** Favourites that the customer usually orders, and hasn't this time. */
export function usePektoForgottenFavorites() {
  const { data, isLoading } = useCreateQuery({
    document: getPektoForgottenFavoritesDocument,
    queryKey: KEY,
    select: selectProducts,
  });
  return { forgottenFavorites: data ?? NONE, isLoading };
}

const selectProducts = ({ pektoForgottenFavorites }: GetPektoForgottenFavoritesQuery) =>
  (pektoForgottenFavorites?.nodes ?? []).flatMap((record) =>
    record ? PektoYeltoBasicProduct.fromListView(record) : [],
  );
