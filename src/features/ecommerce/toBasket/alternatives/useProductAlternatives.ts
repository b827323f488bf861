import type {
  PektoBasicProductFragment,
  PektoBoostedProductSearchBySearchTermQuery,
  PektoProductAlternativesQuery,
} from '@/api/schema';
import { allOf } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import {
  PEKTO_PRODUCT_RETRIEVAL_KEYS,
  pektoProductAlternativesDocument,
  useBasketCatalogue,
  useHasCatalogue,
} from '@/features/ecommerce/basket';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import {
  pektoBoostedProductSearchBySearchTermDocument,
  usePektoProductBoostData,
} from '@/features/search';

type Wanted = {
  productName: string;
  /** Without one the name is searched for. */
  productId?: string;
};

const NONE: YeltoBasicProduct[] = [];

/** What the shop has in place of a product, or of words on a list. */
export function useProductAlternatives({ productName, productId }: Wanted) {
  const { catalogId, handoverDate, serviceType } = useBasketCatalogue();
  const hasCatalogue = useHasCatalogue();
  const alternatives = useCreateQuery({
    document: pektoProductAlternativesDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductAlternatives,
    variables: { catalogId, productId: productId ?? '', serviceType },
    enabled: allOf(Boolean(productId), hasCatalogue),
    select: selectAlternatives,
  });
  const { boost, isLoading: isBoostLoading } = usePektoProductBoostData();
  const found = useCreateQuery({
    document: pektoBoostedProductSearchBySearchTermDocument,
    queryKey: createQueryKey({
      name: 'pektoProductsForWords',
      languageAware: true,
      variables: { catalogId, productName, serviceType, handoverDate },
    }),
    variables: {
      catalogId,
      searchTerm: productName,
      size: DEFAULT_PAGE_SIZE,
      handoverDate,
      serviceType,
      ...boost,
    },
    enabled: allOf(!productId && productName !== '' && !isBoostLoading, hasCatalogue),
    select: selectFound,
  });
  const query = productId ? alternatives : found;
  const { isLoading, ...state } = getAnswerState(query);
  return {
    products: query.data ?? NONE,
    isLoading: isLoading || (!productId && isBoostLoading),
    ...state,
  };
}

const selectAlternatives = ({ pektoProductAlternatives }: PektoProductAlternativesQuery) =>
  toAvailableProducts(pektoProductAlternatives?.nodes);

const selectFound = ({
  pektoBoostedProductSearchBySearchTerm: found,
}: PektoBoostedProductSearchBySearchTermQuery) => toAvailableProducts(found?.nodes);

const toAvailableProducts = (records: readonly (PektoBasicProductFragment | null)[] | null = []) =>
  (records ?? []).flatMap((record) =>
    record?.isAvailable ? PektoYeltoBasicProduct.fromListView(record) : [],
  );
