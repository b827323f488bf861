/*
 * Registers the shops' screens and frames under their route names, each loaded lazily through a
 * dynamic import. The upper part adds the parameters of some routes to the navigation's own
 * interface, and the lower part maps names to loaders. Modules that hold several screens have one
 * import function, shared by their entries, and each entry picks its export from the loaded
 * module.
 */
import type { ComponentProps } from 'react';
import type { ListedPlace } from '@/features/stores';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';

/**
 * Only the id is needed to open a store's detail. Name and distance may be missing or null, so a
 * caller can pass a place that it knows little about.
 */
type StoreDetail = { placeId: string; commercialName?: string | null; distance?: string | null };

/**
 * Interface merging adds these members to ScreenParameters. Declaring the same route elsewhere
 * with a different type fails to compile.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /**
     * The whole place travels with the route here, while the detail screens get an id and two
     * optional fields.
     */
    DKM_STORE_RESULT_SCREEN: { place: ListedPlace };
    RILO_STORE_RESULT_SCREEN: { place: ListedPlace };
    DKM_STORE_DETAIL_SCREEN: StoreDetail;
    RILO_STORE_DETAIL_SCREEN: StoreDetail;
    /** A theme's place on the home page. */
    DKM_THEMATIC_PRODUCTS_SCREEN: { index: number };
    /**
     * The name may be missing, so the screen can rely on the id alone.
     */
    DKM_ASSORTMENT_RESULTS_SCREEN: { id: string; name?: string };
  }
}

/**
 * These are functions so that nothing is loaded until a screen asks for it. Calling one again is
 * cheap, as a dynamic import of the same path gives the module already loaded.
 */
const selection = () => import('./storeSelection/screens');
const shopFrames = () => import('./guards/ShopFrames');
const storeFrames = () => import('./storeSelection/StoreFrames');
/**
 * Serves four routes: the offers, the last receipt, the most bought products and the smart
 * shopping list.
 */
const personalProducts = () => import('./personalProducts/screens');
const greetings = () => import('./guards/GreetingScreens');
/**
 * Holds both thematic screens, so opening one of them has loaded the code of the other too.
 */
const thematic = () => import('./home/thematicScreens');

/**
 * The keys must match the names given to navigate. The offers' swimlane, for instance, opens
 * DKM_ACTIONS_FOR_YOU_OVERVIEW_SCREEN, which leads to the guarded screen and not to the bare list.
 * Renaming an export in one of the modules means changing its entry here as well.
 */
export const screens: FeatureScreens = {
  screens: {
    DKM_HOME_SCREEN: lazyScreen(() =>
      import('./home/DKMHomeScreen').then((file) => file.DKMHomeScreen),
    ),
    RILO_HOME_SCREEN: lazyScreen(() =>
      import('./home/RiloHomeScreen').then((file) => file.RiloHomeScreen),
    ),
    DKM_THEMATIC_PRODUCTS_SCREEN: lazyScreen(() =>
      thematic().then((file) => file.DKMThematicSwimlanesScreen),
    ),
    DKM_THEMATIC_RECIPES_SCREEN: lazyScreen(() =>
      thematic().then((file) => file.DKMThematicRecipesScreen),
    ),
    DKM_ASSORTMENT_SCREEN: lazyScreen(() =>
      import('./assortment/DKMAssortmentScreen').then((file) => file.DKMAssortmentScreen),
    ),
    DKM_ASSORTMENT_RESULTS_SCREEN: lazyScreen(() =>
      import('./assortment/DKMAssortmentResultsScreen').then(
        (file) => file.DKMAssortmentResultsScreen,
      ),
    ),
    DKM_ACTIONS_FOR_YOU_OVERVIEW_SCREEN: lazyScreen(() =>
      personalProducts().then((file) => file.GuardedDKMActionsForYouScreen),
    ),
    DKM_LAST_RECEIPT_PRODUCTS_SCREEN: lazyScreen(() =>
      personalProducts().then((file) => file.DKMLastReceiptScreen),
    ),
    DKM_MOST_BOUGHT_PRODUCTS_SCREEN: lazyScreen(() =>
      personalProducts().then((file) => file.DKMMostBoughtProductsScreen),
    ),
    DKM_SMART_SHOPPING_LIST_PRODUCTS_SCREEN: lazyScreen(() =>
      personalProducts().then((file) => file.DKMSmartShoppingListScreen),
    ),
    MODAL_DKM_AEM_ONBOARDING_SCREEN: lazyScreen(() =>
      greetings().then((file) => file.DKMOnboardingCarousel),
    ),
    MODAL_RILO_AEM_ONBOARDING_SCREEN: lazyScreen(() =>
      greetings().then((file) => file.RiloOnboardingCarousel),
    ),
    SHOPS_SCREEN: lazyScreen(() => import('./tab/ShopsScreen').then((file) => file.ShopsScreen)),
    DKM_STORE_INFO_SCREEN: lazyScreen(() => selection().then((file) => file.DKMStoreInfoScreen)),
    DKM_STORE_FINDER_SCREEN: lazyScreen(() =>
      selection().then((file) => file.DKMStoreFinderScreen),
    ),
    DKM_STORE_RESULT_SCREEN: lazyScreen(() =>
      selection().then((file) => file.DKMStoreResultScreen),
    ),
    DKM_STORE_DETAIL_SCREEN: lazyScreen(() =>
      selection().then((file) => file.DKMStoreDetailScreen),
    ),
    RILO_STORE_INFO_SCREEN: lazyScreen(() => selection().then((file) => file.RiloStoreInfoScreen)),
    RILO_STORE_FINDER_SCREEN: lazyScreen(() =>
      selection().then((file) => file.RiloStoreFinderScreen),
    ),
    RILO_STORE_RESULT_SCREEN: lazyScreen(() =>
      selection().then((file) => file.RiloStoreResultScreen),
    ),
    RILO_STORE_DETAIL_SCREEN: lazyScreen(() =>
      selection().then((file) => file.RiloStoreDetailScreen),
    ),
  },
  frames: {
    DKMNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      shopFrames().then((file) => file.DKMShopFrame),
    ),
    RiloNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      shopFrames().then((file) => file.RiloShopFrame),
    ),
    DKMAssortmentNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./assortment/AssortmentFrame').then((file) => file.AssortmentFrame),
    ),
    DKMStoreNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      storeFrames().then((file) => file.DKMStoreFrame),
    ),
    RiloStoreNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      storeFrames().then((file) => file.RiloStoreFrame),
    ),
  },
};
