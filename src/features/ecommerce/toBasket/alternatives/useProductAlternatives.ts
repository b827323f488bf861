import type {
  PektoBasicProductFragment,
  PektoBoostedProductSearchBySearchTermQuery,
  PektoProductAlternativesQuery,
} from '@/api/schema';
import type { PektoShopName } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import {
  PEKTO_PRODUCT_RETRIEVAL_KEYS,
  pektoProductAlternativesDocument,
} from '@/features/ecommerce/basket';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';
import {
  pektoBoostedProductSearchBySearchTermDocument,
  usePektoProductBoostData,
} from '@/features/search';
import { useCatalogueOf } from '../conversion/useCatalogueOf';

type Wanted = {
  productName: string;
  /** Without one the name is searched for. */
  productId?: string;
  /** Where it is going to be ordered. None: in the chosen shop. */
  shopName?: PektoShopName;
};

const NONE: YeltoBasicProduct[] = [];

/** What the shop has in place of a product, or of words on a list. */
export function useProductAlternatives({ productName, productId, shopName }: Wanted) {
  const catalogue = useCatalogueOf(shopName);
  const alternatives = useCreateQuery({
    document: pektoProductAlternativesDocument,
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductAlternatives,
    variables: productId
      ? mapAnswer(catalogue, ({ catalogId, serviceType }) => ({
          catalogId,
          productId,
          serviceType,
        }))
      : { is: 'none' },
    select: selectAlternatives,
  });
  const { boost, isLoading: isBoostLoading } = usePektoProductBoostData();
  const found = useCreateQuery({
    document: pektoBoostedProductSearchBySearchTermDocument,
    // Not by what the customer likes, which changes.
    queryKey: createQueryKey({
      name: 'pektoProductsForWords',
      languageAware: true,
      variables: { productName, ...(catalogue.is === 'some' && catalogue.value) },
    }),
    variables: mapAnswer(catalogue, (known) => ({
      ...known,
      searchTerm: productName,
      size: DEFAULT_PAGE_SIZE,
      ...boost,
    })),
    enabled: !productId && productName !== '' && !isBoostLoading,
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
