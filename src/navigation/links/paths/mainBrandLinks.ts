import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';
import { isTrue, splitIds } from './parameters';

const SHOPS_PATH = appLinks.register('shops', {
  documentAs: 'universalLink',
  description: 'Shop & Partners overview',
  supportedVersionSince: '2.37.0',
});

export const SHOPS_LINK = { SHOPS_SCREEN: SHOPS_PATH } as const satisfies LinkScreens;

const HOME_PATH = appLinks.register('dkm', {
  documentAs: 'universalLink',
  category: 'dkm',
  description: 'DKM Home screen',
  supportedVersionSince: '2.37.0',
  featureFlags: ['dkm'],
});

export const DKM_HOME_LINK = { DKM_HOME_SCREEN: HOME_PATH } as const satisfies LinkScreens;

const PRODUCT_SEARCH_PATH = appLinks.register('dkm/product-search', {
  documentAs: 'deeplink',
  category: 'dkm',
  description: 'Product search for DKM catalogue',
  supportedVersionSince: '2.28.0',
  featureFlags: ['dkm'],
});

appLinks.register('dkm-product-search', {
  documentAs: 'deeplink',
  category: 'dkm',
  description: 'Product search for DKM catalogue',
  supportedVersionSince: '2.26.0',
  featureFlags: ['dkm'],
  deprecatedBy: { path: PRODUCT_SEARCH_PATH, since: '2.28.0' },
});

export const DKM_PRODUCT_SEARCH_LINK = {
  DKM_PRODUCT_SEARCH_SCREEN: { path: PRODUCT_SEARCH_PATH, parse: { inActions: isTrue } },
} as const satisfies LinkScreens;

const ALL_ACTIONS_PATH = appLinks.register('dkm/all-actions', {
  documentAs: 'universalLink',
  category: 'dkm',
  description: 'List of aggregated promotions',
  supportedVersionSince: '2.28.0',
  featureFlags: ['dkm'],
});

appLinks.register('dkm-all-actions', {
  documentAs: 'deeplink',
  category: 'dkm',
  description: 'List of aggregated promotions',
  supportedVersionSince: '2.26.0',
  featureFlags: ['dkm'],
  deprecatedBy: { path: ALL_ACTIONS_PATH, since: '2.28.0' },
});

export const DKM_ALL_ACTIONS_LINK = {
  DKM_AGGREGATED_PROMOTIONS_SCREEN: ALL_ACTIONS_PATH,
} as const satisfies LinkScreens;

const RECIPES_PATH = appLinks.register('dkm/recipes', {
  documentAs: 'deeplink',
  category: 'dkm',
  description: 'DKM specific recipes',
  supportedVersionSince: '2.37.0',
  featureFlags: ['recipes', 'dkm'],
});

const RECIPE_DETAIL_PATH = appLinks.register('dkm/recipe/:recipeId', {
  documentAs: 'deeplink',
  category: 'dkm',
  description: 'DKM specific recipe by id',
  supportedVersionSince: '2.37.0',
  featureFlags: ['recipes', 'dkm'],
});

const RECIPES_LIST_PATH = appLinks.register('dkm/recipes/:recipeIds', {
  documentAs: 'deeplink',
  category: 'dkm',
  description: 'DKM specific recipe list, by ids seperated by comma',
  supportedVersionSince: '2.37.0',
  featureFlags: ['recipes', 'dkm'],
});

export const DKM_RECIPES_LINK = {
  DKM_RECIPES_NAVIGATOR: {
    screens: {
      RECIPES_HOME: RECIPES_PATH,
      RECIPE_DETAIL: RECIPE_DETAIL_PATH,
      RECIPES_LIST: { path: RECIPES_LIST_PATH, parse: { recipeIds: splitIds } },
    },
  },
} as const satisfies LinkScreens;
