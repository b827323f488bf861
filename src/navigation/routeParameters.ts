import type { PartnersQuery, RecipeSummaryFragment } from '@/api/schema';
import type { YeltoBasicProduct, YeltoProduct } from '@/features/products';
import type { NESTED_STACKS, ScreenOf, StackName } from './manifest';
import type { Tab } from './manifest/tabs';
import type { Route } from './route';

/**
 * What callers hand to a screen. A feature types its own screens where they live:
 *
 *     declare module '@/navigation/routeParameters' {
 *       interface ScreenParameters {
 *         TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN: { listId: string };
 *       }
 *     }
 */
export interface ScreenParameters {
  LOGIN: undefined;
  ENVIRONMENT_SELECTION: undefined;
  COOKIE_SETTINGS: undefined;
  LOGGED_IN_BOOT_SCREEN: undefined;
  LOGGED_IN_FEATURE_SPLASH_SCREEN: undefined;
  HOME_YELTO_CODE_SCREEN: undefined;
  HOME_PASS_ALONG: undefined;
  PROFILE_PASS_ALONG: undefined;
  HOME_DIGITAL_SAVINGS: undefined;
  PROFILE_DIGITAL_SAVINGS: undefined;
  WEBVIEW_SCREEN: { url: string; title?: string };
  MODAL_NEWS_WEBVIEW: undefined;
  MODAL_PARTNER_WEBVIEW:
    | { partner: NonNullable<PartnersQuery['partners']>[number] }
    | { slug: string; url?: string };
  MODAL_PRODUCT_IMAGE_SCREEN: { imageUrl: string; title?: string };
  MODAL_PROFILE_STEP_UP: { onStepUpSuccess: () => void };
  DKM_PRODUCT_DETAIL_SCREEN: {
    product: YeltoBasicProduct;
    /** False where the customer comes from the promotion itself. */
    showCombinablePromoButton?: boolean;
    addItemToList?: boolean;
  };
  PEKTO_PRODUCT_DETAIL_SCREEN:
    | { product: YeltoBasicProduct; addItemToBasket?: boolean }
    /** A technical article number. */
    | { productId: string; addItemToBasket?: boolean };
  RILO_PRODUCT_DETAIL_SCREEN: {
    product: YeltoBasicProduct;
    showCombinablePromoButton?: boolean;
    addItemToList?: boolean;
  };
  TRANSVERSAL_PRODUCT_DETAIL_SCREEN: {
    product: Pick<YeltoBasicProduct, 'technicalArticleNumber' | 'brand' | 'name' | 'imageUrl'>;
    listId?: string;
    addItemToList?: boolean;
  };
  ECO_SCORE_DETAIL_SCREEN: { product: YeltoProduct };
  DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN: { promotionId: string; themeName?: string };
  PEKTO_ORDER_DETAIL_SCREEN: { orderId: string };
  PROFILE_SERVICES_CONTACTUS: { storeType?: string } | undefined;
  CUSTOMER_SERVICES_CONTACTUS: { storeType?: string } | undefined;
  FAVORITES_OVERVIEW_SCREEN:
    | { shop?: string; themeName?: string; presentation?: 'modal' }
    | undefined;
  RECIPE_DETAIL: { recipeSummary: RecipeSummaryFragment } | { recipeId: string };
}

/** Any screen may say how it wants to be counted. */
type TrackingParameters = {
  trackingName?: string;
  envBrand?: string;
  trackingPartnerName?: string;
};

type Tracked<Parameters> = [Parameters] extends [undefined]
  ? TrackingParameters | undefined
  : (NonNullable<Parameters> & TrackingParameters) | Extract<Parameters, undefined>;

/** Opens a stack at one of its screens, or with a whole pile of them. */
type NestedParameters<Screen extends Route> = {
  /** The jump over several levels shows no slides in between. */
  disableNavigatorTransition?: boolean;
  /** Read by the two assortment stacks. */
  showBanner?: boolean;
} & (
  | { screen?: undefined; state?: undefined }
  | {
      screen?: undefined;
      state: { index?: number; routes: { name: Screen; params?: object }[] };
    }
  | { [Name in Screen]: NestedScreen<Name, RouteParameters[Name]> }[Screen]
);

type NestedScreen<Name, Parameters> = {
  screen: Name;
  /** `false` keeps the stack's first screen below. */
  initial?: boolean;
  state?: undefined;
} & (undefined extends Parameters ? { params?: Parameters } : { params: Parameters });

export type RouteParameters = {
  [Name in Route]: Name extends keyof typeof NESTED_STACKS
    ? NestedParameters<ScreenOf<(typeof NESTED_STACKS)[Name] & StackName>> | undefined
    : Name extends 'LOGGED_IN_APP_NAVIGATOR'
      ? NestedParameters<Tab> | undefined
      : Name extends keyof ScreenParameters
        ? Tracked<ScreenParameters[Name]>
        : (object & TrackingParameters) | undefined;
};

declare global {
  // eslint-disable-next-line typescript/no-namespace
  namespace ReactNavigation {
    /** Makes `useNavigation().navigate` know every screen and what it needs. */
    interface RootParamList extends RouteParameters {}
  }
}
