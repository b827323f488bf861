import { useMemo } from 'react';
import type { PektoProductAlternativesQuery } from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import { PEKTO_PRODUCT_RETRIEVAL_KEYS } from '../../data/catalogueKeys';
import { useBasketCatalogue } from '../../data/useBasketCatalogue';
import { pektoProductAlternativesDocument } from '../../operations';

type Wanted = { productId: string; catalogId?: string | null; enabled?: boolean };

const NONE: YeltoBasicProduct[] = [];

/** What the shop has in place of a product. */
export function usePektoProductAlternatives({ productId, catalogId, enabled = true }: Wanted) {
  const query = useCreateQuery({
    document: pektoProductAlternativesDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductAlternatives,
    variables: mapAnswer(useBasketCatalogue(), (catalogue) => ({
      catalogId: catalogId || catalogue.catalogId,
      productId,
      serviceType: catalogue.serviceType,
    })),
    enabled,
    select: selectProducts,
  });
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  return {
    // Each goes into the shop that has it, also while the customer looks round in another one.
    products: useMemo(
      () => data?.products.map((product) => ({ ...product, catalogId })) ?? NONE,
      [data, catalogId],
    ),
    total: data?.total ?? 0,
    isLoading,
    isError,
    refetch,
  };
}

const selectProducts = ({ pektoProductAlternatives: found }: PektoProductAlternativesQuery) => ({
  products: (found?.nodes ?? []).flatMap((record) =>
    record ? PektoYeltoBasicProduct.fromListView(record) : [],
  ),
  total: found?.pageInfo?.total ?? 0,
});
