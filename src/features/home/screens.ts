/*
 * Ties route names to the screens of this feature and declares the parameters that some of them
 * take. Each screen is handed over as a dynamic import, so its module is not pulled in by a static
 * import here.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

/**
 * Merged into the app-wide interface, for the type checker only. At runtime a route exists through
 * its entry in screens below.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** Commercial article numbers with commas between them. */
    HOME_DKM_PRODUCTS_BY_AD_SCREEN: { productIds?: string; title?: string } | undefined;
    HOME_PEKTO_PRODUCTS_BY_AD_SCREEN: { productIds?: string; title?: string } | undefined;
    /**
     * Unlike the two ad screens, this one can't be opened without parameters.
     */
    HOME_DKM_PRODUCTS_ALTERNATIVES_SCREEN: {
      longName: string;
      searchFilter: { brands: string[]; categories?: number[] };
    };
  }
}

export const screens: FeatureScreens = {
  screens: {
    HOME_SCREEN: lazyScreen(() => import('./screens/HomeScreen').then((file) => file.HomeScreen)),
    HOME_DKM_PRODUCTS_BY_AD_SCREEN: lazyScreen(() =>
      import('./ads/DKMProductsByAdScreen').then((file) => file.GuardedDKMProductsByAdScreen),
    ),
    HOME_PEKTO_PRODUCTS_BY_AD_SCREEN: lazyScreen(() =>
      import('./ads/PektoProductsByAdScreen').then((file) => file.GuardedPektoProductsByAdScreen),
    ),
    HOME_DKM_PRODUCTS_ALTERNATIVES_SCREEN: lazyScreen(() =>
      import('./ads/DKMProductsAlternativesScreen').then(
        (file) => file.DKMProductsAlternativesScreen,
      ),
    ),
    MODAL_PARTNER_WEBVIEW: lazyScreen(() =>
      import('./partners/PartnerWebViewScreen').then((file) => file.PartnerWebViewScreen),
    ),
  },
};
