/*
 * Looks up products by article number in the catalogue of the basket. The catalogue is itself an
 * answer that may not be there yet, so the variables are derived from it through mapAnswer. Each
 * product that comes back is given the id of that catalogue.
 */
import { useCallback } from 'react';
import type { PektoProductsByCommercialArticleNumbersQuery } from '@/api/schema';
import { EnsignCountryCode } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  PEKTO_PRODUCT_RETRIEVAL_KEYS,
  useBasketCatalogue,
  useIsChoosingShop,
} from '@/features/ecommerce/basket';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import { pektoProductsByCommercialArticleNumbersDocument } from '../operations';

const ENSIGNS = [EnsignCountryCode.HarvelBelgium, EnsignCountryCode.TerraviBelgium];
const NONE: YeltoBasicProduct[] = [];

/**
 * Null records vanish, since flatMap adds nothing for an empty array: three records with one null
 * give two products.
 */
const selectProducts = (
  data: PektoProductsByCommercialArticleNumbersQuery,
  catalogId?: string,
): YeltoBasicProduct[] =>
  data.pektoProductsByCommercialArticleNumbers?.nodes?.flatMap((record) =>
    record ? { ...PektoYeltoBasicProduct.fromListView(record), catalogId } : [],
  ) ?? NONE;

/** Products that editors or advertisers name, as the customer's catalogue has them. */
export function usePektoProductsByCommercialArticleNumber({
  commercialArticleNumbers,
}: {
  commercialArticleNumbers: string[];
}) {
  const catalogue = useBasketCatalogue();
  // Needed a second time outside the variables, because the answer is turned into products with
  // it. The callback below depends on it, so a change of catalogue gives a new select.
  const catalogId = catalogue.is === 'some' ? catalogue.value.catalogId : undefined;
  const query = useCreateQuery({
    document: pektoProductsByCommercialArticleNumbersDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductsByCommercialArticleNumber,
    variables: mapAnswer(catalogue, (known) => ({
      catalogId: known.catalogId,
      commercialArticleNumbers,
      ensignCountryCodes: ENSIGNS,
    })),
    select: useCallback(
      (data: PektoProductsByCommercialArticleNumbersQuery) => selectProducts(data, catalogId),
      [catalogId],
    ),
  });
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  // Choosing a shop counts as loading, so that callers don't take the empty list for a final
  // answer.
  const isChoosingShop = useIsChoosingShop();
  return { products: data ?? NONE, isLoading: isChoosingShop || isLoading, isError, refetch };
}
