import type {
  PektoBoostedProductSearchBySearchTermQuery,
  PektoFilterBy,
  PektoOrderBy,
} from '@/api/schema';
import { PektoFilterByPromoType } from '@/api/schema/enums';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { DEFAULT_PAGE_SIZE, TIME_ONE_DAY } from '@/app/configuration/appConstants';
import {
  PEKTO_PRODUCT_BOOST_DATA_KEYS,
  PEKTO_PRODUCT_SEARCH_KEYS,
  useBasketCatalogue,
  useIsPektoOpen,
  usePektoBasketContext,
} from '@/features/ecommerce/basket';
import { usePektoProductPages } from '@/features/ecommerce/storefront';
import {
  getPektoProductBoostDataDocument,
  pektoBoostedProductSearchBySearchTermDocument,
} from '../operations';

type ProductSearch = {
  searchTerm: string;
  orderBy?: PektoOrderBy;
  filterBy?: PektoFilterBy[];
  showPromotionsOnly?: boolean;
};

const getPage = (data: PektoBoostedProductSearchBySearchTermQuery) =>
  data.pektoBoostedProductSearchBySearchTerm;

/** Searches the customer's web shop; what the customer likes comes first. */
export function usePektoSearchProductBySearchTerm({
  showPromotionsOnly = false,
  ...search
}: ProductSearch) {
  const { isRefetching } = usePektoBasketContext();
  const { data, isLoading: isBoostLoading } = useCreateQuery({
    document: getPektoProductBoostDataDocument,
    queryKey: PEKTO_PRODUCT_BOOST_DATA_KEYS.pektoProductBoostData,
    enabled: useIsPektoOpen(),
    // New ones would search for everything again under the customer's eyes.
    staleTime: TIME_ONE_DAY,
  });
  const boost = data?.pektoProductBoostData;
  const catalogue = useBasketCatalogue();
  const { firstPage, ...pages } = usePektoProductPages({
    document: pektoBoostedProductSearchBySearchTermDocument,
    queryKey: PEKTO_PRODUCT_SEARCH_KEYS.pektoBoostedProductSearchBySearchTerm,
    variables: {
      size: DEFAULT_PAGE_SIZE,
      ...catalogue,
      ...search,
      ...(showPromotionsOnly && { filterByPromoType: [PektoFilterByPromoType.All] }),
      favoritesId: boost?.favoritesId ?? [],
      top250Id: boost?.top250Ids ?? [],
    },
    enabled: !isRefetching && !isBoostLoading && Boolean(catalogue.catalogId),
    getPage,
  });
  return {
    ...pages,
    isLoading: pages.isLoading || isBoostLoading,
    firstPage,
    /** What the server has searched for instead. */
    autoCorrectedTo: firstPage && getPage(firstPage)?.autoCorrectedTo,
  };
}
