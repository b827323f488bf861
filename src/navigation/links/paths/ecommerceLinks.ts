import { appLinks, type LinkMetadata } from '../appLinks';
import type { LinkScreens } from '../linkScreens';
import { isPresent, isTrue, splitIds } from './parameters';

type OwnMetadata = Partial<LinkMetadata> & Pick<LinkMetadata, 'description'>;

const register = <const Path extends string>(path: Path, metadata: OwnMetadata): Path =>
  appLinks.register(path, {
    documentAs: 'deeplink',
    category: 'pekto',
    supportedVersionSince: '2.37.0',
    featureFlags: ['pekto'],
    ...metadata,
  });

export const PEKTO_HOME_PATH = register('pekto', {
  documentAs: 'universalLink',
  description: 'Pekto home screen',
});
export const PEKTO_SEARCH_PATH = register('pekto/search', {
  description: 'Product search for Pekto catalogue',
});
const PROMOTION_DETAIL_PATH = register('pekto/promotion-detail', {
  description: 'Pekto current promotions',
});
const CATEGORY_PATH = register('pekto/category', { description: 'Pekto catalogue' });
const CATEGORY_RESULTS_PATH = register('pekto/category-results', {
  description: 'Pekto specific products from catalogue',
});
const PRODUCT_DETAIL_PATH = register('pekto/product-detail', {
  description: 'Specific product from the catalogue',
});
const RECIPES_PATH = register('pekto/recipes', {
  documentAs: 'universalLink',
  description: 'Pekto specific recipes',
});
const ALL_ACTIONS_PATH = register('pekto/all-actions', { description: 'Pekto all promotions' });
const RECIPE_DETAIL_PATH = register('pekto/recipe/:recipeId', {
  description: 'Pekto specific recipe by id',
  featureFlags: ['pekto', 'recipes'],
});
const RECIPES_LIST_PATH = register('pekto/recipes/:recipeIds', {
  description: 'List of pekto specific recipes by ids seperated by comma',
  featureFlags: ['pekto', 'recipes'],
});
const THEMATIC_RECIPES_PATH = register('pekto/thematicRecipes', {
  description: 'Pekto thematic recipes',
  featureFlags: ['pekto', 'recipes'],
});
const LANDING_PAGE_PATH = register('pekto/landingpage/:landingPageId', {
  description: 'Pekto landing page by Espot name starting with: PEKTO_LANDINGPAGE_',
  supportedVersionSince: '2.45.0',
});

export const PEKTO_SHOPS_LINKS = {
  PEKTO_NAVIGATOR: {
    initialRouteName: 'PEKTO_HOME_SCREEN',
    screens: {
      PEKTO_HOME_SCREEN: PEKTO_HOME_PATH,
      PEKTO_PRODUCT_SEARCH_SCREEN: {
        path: PEKTO_SEARCH_PATH,
        parse: { shouldDisableTrackEvent: isPresent, showPromotionsOnly: isTrue },
      },
      PEKTO_COMBINE_PROMOTIONS_SCREEN: PROMOTION_DETAIL_PATH,
      PEKTO_ASSORTMENT_SCREEN: { path: CATEGORY_PATH, parse: { showPromotionsOnly: isTrue } },
      PEKTO_ASSORTMENT_RESULTS_SCREEN: {
        path: CATEGORY_RESULTS_PATH,
        parse: { isIntermediateCategory: isTrue, showPromotionsOnly: isTrue },
      },
      PEKTO_PRODUCT_DETAIL_SCREEN: PRODUCT_DETAIL_PATH,
      PEKTO_RECIPES_NAVIGATOR: {
        screens: {
          RECIPES_HOME: RECIPES_PATH,
          RECIPE_DETAIL: RECIPE_DETAIL_PATH,
          RECIPES_LIST: { path: RECIPES_LIST_PATH, parse: { recipeIds: splitIds } },
        },
      },
      PEKTO_PROMOTIONS_SCREEN: ALL_ACTIONS_PATH,
      PEKTO_THEMATIC_RECIPES_SCREEN: THEMATIC_RECIPES_PATH,
      PEKTO_LANDING_PAGE_SCREEN: LANDING_PAGE_PATH,
    },
  },
} as const satisfies LinkScreens;

/** The websites' pages about the app, in French and Dutch. */
const MARKETING_PAGES = ['harvel/fr/decouvrez-le-application', 'harvel/nl/ontdek-de-app'];

export const getPektoMarketingPath = (path: string): string =>
  MARKETING_PAGES.some((page) => path.includes(page)) ? PEKTO_HOME_PATH : path;

const ORDER_DETAIL_PATH = register('pekto/order-detail', { description: 'Specific order' });
const MARKETING_LIST_PATH = register('pekto/marketingLists/:listId', {
  description: 'Pekto marketing list by list name ',
});

export const PEKTO_MODAL_LINKS = {
  PEKTO_ORDER_DETAIL_SCREEN: ORDER_DETAIL_PATH,
  MODAL_PEKTO_ASSORTMENT_NAVIGATOR: {
    screens: {
      PEKTO_MARKETING_LIST_PRODUCTS_SCREEN: {
        path: MARKETING_LIST_PATH,
        parse: { listId: decodeListName },
      },
    },
  },
} as const satisfies LinkScreens;

/** Campaigns escape the names of their lists twice. A plain name may hold a percent sign of its own. */
function decodeListName(name: string): string {
  try {
    return decodeURI(name);
  } catch {
    return name;
  }
}
