/*
 * Searches the web shop's products page by page. Catalogue, search, promotion flag and the
 * customer's preferred products are merged into one set of variables for the shared paging hook.
 * The search waits for the basket context and the preferences, and the first page also tells
 * whether the term was corrected.
 */
import type {
  PektoBoostedProductSearchBySearchTermQuery,
  PektoFilterBy,
  PektoOrderBy,
} from '@/api/schema';
import { PektoFilterByPromoType } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import {
  PEKTO_PRODUCT_SEARCH_KEYS,
  useBasketCatalogue,
  usePektoBasketContext,
} from '@/features/ecommerce/basket';
import { usePektoProductPages } from '@/features/ecommerce/storefront';
import { pektoBoostedProductSearchBySearchTermDocument } from '../operations';
import { usePektoProductBoostData } from './usePektoProductBoostData';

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
  const { boost, isLoading: isBoostLoading } = usePektoProductBoostData();
  // In the variables a later spread wins over an earlier one, and a false promotion flag adds
  // nothing. The query is held back until the preferences are loaded, since they are part of the
  // variables and would otherwise start a second search.
  const { firstPage, ...pages } = usePektoProductPages({
    document: pektoBoostedProductSearchBySearchTermDocument,
    queryKey: PEKTO_PRODUCT_SEARCH_KEYS.pektoBoostedProductSearchBySearchTerm,
    variables: mapAnswer(useBasketCatalogue(), (catalogue) => ({
      size: DEFAULT_PAGE_SIZE,
      ...catalogue,
      ...search,
      ...(showPromotionsOnly && { filterByPromoType: [PektoFilterByPromoType.All] }),
      ...boost,
    })),
    enabled: !isRefetching && !isBoostLoading,
    getPage,
  });
  // Waiting for the preferences counts as loading too, because the search itself has not begun by
  // then. The correction is undefined until there is a first page.
  return {
    ...pages,
    isLoading: pages.isLoading || isBoostLoading,
    firstPage,
    /** What the server has searched for instead. */
    autoCorrectedTo: firstPage && getPage(firstPage)?.autoCorrectedTo,
  };
}
