import type { ProductFacet } from './filters/facets';
import type { ProductFacet as PektoProductFacet } from './webShop/filters/useProductFacets';
import type { UniversalSearchState } from './state/productSearchSlice';

/** What each search screen may be told by who opens it. */

type ListToFill = {
  /** One of the customer's own lists: everything that is added goes there. */
  transversalListId?: string;
};
type Start = { searchState?: UniversalSearchState };

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    TRANSVERSAL_PRODUCT_SEARCH_SCREEN: (ListToFill & { autoFocus?: boolean }) | undefined;
    TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN: ListToFill | undefined;
    TRANSVERSAL_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN: ListToFill | undefined;
    /** `inActions` looks among promotions only. */
    DKM_PRODUCT_SEARCH_SCREEN: (Start & { inActions?: boolean }) | undefined;
    DKM_ASSORTMENT_SEARCH_SCREEN: (Start & { inActions?: boolean }) | undefined;
    /** The category to begin with. */
    DKM_ASSORTMENT_SCREEN: { id?: string; name?: string } | undefined;
    DKM_PRODUCT_FILTER_SCREEN: { searchTerm: string; inActions?: boolean };
    DKM_PRODUCT_SUBCATEGORY_FILTER_SCREEN: {
      searchTerm: string;
      inActions?: boolean;
      selectedFacet: ProductFacet;
    };
    PEKTO_PRODUCT_SEARCH_SCREEN:
      | (Start & {
          showPromotionsOnly?: boolean;
          /** Searched for at once. */
          searchTerm?: string;
          shouldDisableTrackEvent?: boolean;
          /** Whoever fills the basket from here needn't be told about each product. */
          isAddToBasketPanel?: boolean;
        })
      | undefined;
    PEKTO_PRODUCT_FILTER_SUBCATEGORY_SCREEN: { selectedFilter: PektoProductFacet };
    RILO_PRODUCT_SEARCH_SCREEN: (Start & { showPromotionsOnly?: boolean }) | undefined;
  }
}
