import type { PektoProductsByCommercialArticleNumbersQuery } from '@/api/schema';
import { EnsignCountryCode } from '@/api/schema/enums';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  PEKTO_PRODUCT_RETRIEVAL_KEYS,
  useHasCatalogue,
  usePektoBasketContextCatalogId,
} from '@/features/ecommerce/basket';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import { pektoProductsByCommercialArticleNumbersDocument } from '../operations';

const ENSIGNS = [EnsignCountryCode.HarvelBelgium, EnsignCountryCode.TerraviBelgium];
const NONE: YeltoBasicProduct[] = [];

const selectProducts = (data: PektoProductsByCommercialArticleNumbersQuery) =>
  data.pektoProductsByCommercialArticleNumbers?.nodes?.flatMap((record) =>
    record ? PektoYeltoBasicProduct.fromListView(record) : [],
  ) ?? NONE;

/** Products that editors or advertisers name, as the customer's catalogue has them. */
export function usePektoProductsByCommercialArticleNumber({
  commercialArticleNumbers,
}: {
  commercialArticleNumbers: string[];
}) {
  const catalogId = usePektoBasketContextCatalogId() ?? '';
  const query = useCreateQuery({
    document: pektoProductsByCommercialArticleNumbersDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductsByCommercialArticleNumber,
    variables: { catalogId, commercialArticleNumbers, ensignCountryCodes: ENSIGNS },
    enabled: useHasCatalogue(),
    select: selectProducts,
  });
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  return { products: data ?? NONE, isLoading, isError, refetch };
}
