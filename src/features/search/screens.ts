/*
 * Ties the names of the search screens and navigators to the components that draw them, and types
 * what may be passed along when a screen is opened. The types extend a shared interface and vanish
 * at run time; the `screens` object is what the running app gets. Its entries hand `lazyScreen` a
 * function around `import()`, so building the object loads none of the screen modules. A name has
 * to be spelled alike in the parameters, in the registry and where it is navigated to.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';
import type { ProductFacet } from './filters/facets';
import type { ProductFacet as PektoProductFacet } from './webShop/filters/useProductFacets';
import type { UniversalSearchState } from './state/productSearchSlice';

/** What each search screen may be told by who opens it. */

type ListToFill = {
  /** One of the customer's own lists: everything that is added goes there. */
  transversalListId?: string;
};
/**
 * Left out, the main part of a search starts at its history, since `resetSearch` falls back to
 * that for undefined.
 */
type Start = { searchState?: UniversalSearchState };

/**
 * Adds to the existing `ScreenParameters` interface rather than making a new one, so code that
 * reads a route by name, as the Rilo search does with `RouteProp`, gets these types without
 * importing anything from here. A name that is given `| undefined` may be opened with no
 * parameters at all, and its reader has to cope with that, for instance with `?? {}`.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /**
     * Both halves of the intersection are optional, so `{}`, a list alone, `autoFocus` alone and
     * nothing at all are accepted.
     */
    TRANSVERSAL_PRODUCT_SEARCH_SCREEN: (ListToFill & { autoFocus?: boolean }) | undefined;
    /**
     * Has the same shape as the manual entry below, so a list id can be passed from one to the
     * other as it is.
     */
    TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN: ListToFill | undefined;
    TRANSVERSAL_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN: ListToFill | undefined;
    /** `inActions` looks among promotions only. */
    DKM_PRODUCT_SEARCH_SCREEN: (Start & { inActions?: boolean }) | undefined;
    /**
     * Has to stay equal to the parameters of `DKM_PRODUCT_SEARCH_SCREEN`: one component serves
     * both names and reads whichever route it was opened under.
     */
    DKM_ASSORTMENT_SEARCH_SCREEN: (Start & { inActions?: boolean }) | undefined;
    /** The category to begin with. */
    DKM_ASSORTMENT_SCREEN: { id?: string; name?: string } | undefined;
    /**
     * No `| undefined` here: the opener must pass a term, and the screen may read it without a
     * fallback. `inActions` can still be missing, which is undefined and not false.
     */
    DKM_PRODUCT_FILTER_SCREEN: { searchTerm: string; inActions?: boolean };
    /**
     * Carries the term and the promotions choice of the filter screen, and adds the facet that was
     * opened.
     */
    DKM_PRODUCT_SUBCATEGORY_FILTER_SCREEN: {
      searchTerm: string;
      inActions?: boolean;
      /**
       * The main brand's facet. The web shop has its own type of the same name, imported here as
       * `PektoProductFacet`; the two must not be swapped.
       */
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
    /**
     * Takes the web shop's facet and, unlike the main brand's subcategory screen, no search term.
     */
    PEKTO_PRODUCT_FILTER_SUBCATEGORY_SCREEN: { selectedFilter: PektoProductFacet };
    /**
     * The choice is called `showPromotionsOnly` on this route, though the Rilo results pass it on
     * to the query as `inActions`. An object literal with the other name is refused by the type
     * check.
     */
    RILO_PRODUCT_SEARCH_SCREEN: (Start & { showPromotionsOnly?: boolean }) | undefined;
  }
}

/**
 * Made once and registered under two names, so both lead to the same component. Whatever differs
 * between the two has to come from the route, not from the component that is registered.
 */
const mainBrandSearch = lazyScreen(() =>
  import('./mainBrand/DKMProductSearchScreen').then((file) => file.DKMProductSearchScreen),
);

/**
 * The `then` picks a named export out of the loaded module, so renaming an export means changing
 * its entry here too. Several entries import the same module, such as `./barcode/brandScreens`;
 * the module system loads it once and the entries take different exports from it. Under `frames`
 * the key ends in `Navigator` while the export ends in `Frame`: the key is the name it is
 * registered by.
 */
export const screens: FeatureScreens = {
  screens: {
    TRANSVERSAL_PRODUCT_SEARCH_SCREEN: lazyScreen(() =>
      import('./acrossBrands/TransversalProductSearchScreen').then(
        (file) => file.TransversalProductSearchScreen,
      ),
    ),
    TRANSVERSAL_SEARCH_ONBOARDING_SCREEN: lazyScreen(() =>
      import('./acrossBrands/TransversalSearchOnboardingScreen').then(
        (file) => file.TransversalSearchOnboardingScreen,
      ),
    ),
    SEARCH_RANKING_INFO_SCREEN: lazyScreen(() =>
      import('./acrossBrands/SearchRankingInfoScreen').then((file) => file.SearchRankingInfoScreen),
    ),
    DKM_PRODUCT_SEARCH_SCREEN: mainBrandSearch,
    // The same, over the customer's list.
    DKM_ASSORTMENT_SEARCH_SCREEN: mainBrandSearch,
    DKM_PRODUCT_FILTER_SCREEN: lazyScreen(() =>
      import('./filters/DKMProductFilterScreen').then((file) => file.DKMProductFilterScreen),
    ),
    DKM_PRODUCT_SUBCATEGORY_FILTER_SCREEN: lazyScreen(() =>
      import('./filters/DKMProductSubCategoryFilterScreen').then(
        (file) => file.DKMProductSubCategoryFilterScreen,
      ),
    ),
    PEKTO_PRODUCT_SEARCH_SCREEN: lazyScreen(() =>
      import('./webShop/PektoProductSearchScreen').then((file) => file.PektoProductSearchScreen),
    ),
    PEKTO_PRODUCT_FILTER_SEARCH_SCREEN: lazyScreen(() =>
      import('./webShop/filters/PektoProductFilterScreens').then(
        (file) => file.PektoProductFilterSearchScreen,
      ),
    ),
    PEKTO_PRODUCT_FILTER_ASSORTMENT_SCREEN: lazyScreen(() =>
      import('./webShop/filters/PektoProductFilterScreens').then(
        (file) => file.PektoProductFilterAssortmentScreen,
      ),
    ),
    PEKTO_PRODUCT_FILTER_SUBCATEGORY_SCREEN: lazyScreen(() =>
      import('./webShop/filters/PektoProductFilterSubcategoryScreen').then(
        (file) => file.PektoProductFilterSubcategoryScreen,
      ),
    ),
    RILO_PRODUCT_SEARCH_SCREEN: lazyScreen(() =>
      import('./secondBrand/RiloProductSearchScreen').then((file) => file.RiloProductSearchScreen),
    ),
    TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN: lazyScreen(() =>
      import('./barcode/transversalScreens').then((file) => file.TransversalBarcodeScannerScreen),
    ),
    TRANSVERSAL_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN: lazyScreen(() =>
      import('./barcode/transversalScreens').then(
        (file) => file.TransversalProductSearchManuallyByBarcodeScreen,
      ),
    ),
    DKM_PRODUCT_SEARCH_BY_BARCODE_SCREEN: lazyScreen(() =>
      import('./barcode/brandScreens').then((file) => file.DKMProductSearchByBarcodeScreen),
    ),
    DKM_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN: lazyScreen(() =>
      import('./barcode/brandScreens').then((file) => file.DKMProductSearchManuallyByBarcodeScreen),
    ),
    RILO_PRODUCT_SEARCH_BY_BARCODE_SCREEN: lazyScreen(() =>
      import('./barcode/brandScreens').then((file) => file.RiloProductSearchByBarcodeScreen),
    ),
    RILO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN: lazyScreen(() =>
      import('./barcode/brandScreens').then(
        (file) => file.RiloProductSearchManuallyByBarcodeScreen,
      ),
    ),
    PEKTO_PRODUCT_SEARCH_BY_BARCODE_SCREEN: lazyScreen(() =>
      import('./barcode/brandScreens').then((file) => file.PektoProductSearchByBarcodeScreen),
    ),
    PEKTO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN: lazyScreen(() =>
      import('./barcode/brandScreens').then(
        (file) => file.PektoProductSearchManuallyByBarcodeScreen,
      ),
    ),
  },
  frames: {
    DKMBarcodeNavigator: lazyScreen(() =>
      import('./barcode/BarcodeFrames').then((file) => file.DKMBarcodeFrame),
    ),
    RiloBarcodeNavigator: lazyScreen(() =>
      import('./barcode/BarcodeFrames').then((file) => file.RiloBarcodeFrame),
    ),
    PektoBarcodeNavigator: lazyScreen(() =>
      import('./barcode/BarcodeFrames').then((file) => file.PektoBarcodeFrame),
    ),
    ModalTransversalSearchNavigator: lazyScreen(() =>
      import('./acrossBrands/ModalTransversalSearchFrame').then(
        (file) => file.ModalTransversalSearchFrame,
      ),
    ),
    PektoProductFilterNavigator: lazyScreen(() =>
      import('./webShop/filters/PektoProductFilterFrame').then(
        (file) => file.PektoProductFilterFrame,
      ),
    ),
    DKMProductFilterNavigator: lazyScreen(() =>
      import('./filters/DKMProductFilterFrame').then((file) => file.DKMProductFilterFrame),
    ),
  },
};
