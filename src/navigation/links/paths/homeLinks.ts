import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';
import { isPresent, isTrue, splitIds } from './parameters';

export const HOME_PATH = appLinks.register('home', {
  documentAs: 'universalLink',
  description: 'Homescreen',
  supportedVersionSince: '2.37.0',
});

export const STORE_FINDER_PATH = appLinks.register('store-finder', {
  documentAs: 'universalLink',
  description: 'Homescreen storefinder',
  supportedVersionSince: '2.37.0',
  featureFlags: ['storeAndStationFinder'],
});

export const RECIPES_PATH = appLinks.register('home/recipes', {
  documentAs: 'universalLink',
  description: 'Transversal recipes',
  supportedVersionSince: '2.37.0',
  featureFlags: ['recipes'],
});

export const RECIPES_WEEKLY_MENU_PATH = appLinks.register('home/recipes/weekly-menu', {
  documentAs: 'universalLink',
  description: 'Transversal weekly menu',
  supportedVersionSince: '2.42.0',
  featureFlags: ['recipes'],
});

export const RECIPES_FAVORITES_PATH = appLinks.register('home/recipes/favorites', {
  documentAs: 'universalLink',
  description:
    "Transversal favorites (fe. /favorites?shouldFilterByFavoriteRecipeIds=true&searchTerm='')",
  supportedVersionSince: '2.42.0',
  featureFlags: ['recipes'],
});

export const RECIPE_DETAIL_PATH = appLinks.register('home/recipe/:recipeId', {
  documentAs: 'universalLink',
  description: 'Transversal recipe detail',
  supportedVersionSince: '2.37.0',
  featureFlags: ['recipes'],
});

const RECIPES_LIST_PATH = appLinks.register('home/recipes/:recipeIds', {
  documentAs: 'universalLink',
  description: 'Transversal list of recipes',
  supportedVersionSince: '2.37.0',
  featureFlags: ['recipes'],
});

export const HOME_SCREEN_LINK = {
  HOME_SCREEN: HOME_PATH,
  HOME_STORE_AND_STATION_FINDER: {
    path: STORE_FINDER_PATH,
    parse: { disableChangeStore: isTrue },
  },
  RECIPES_NAVIGATOR: {
    screens: {
      RECIPES_HOME: RECIPES_PATH,
      RECIPE_DETAIL: RECIPE_DETAIL_PATH,
      RECIPES_LIST: { path: RECIPES_LIST_PATH, parse: { recipeIds: splitIds } },
      RECIPES_WEEKLY_MENU: RECIPES_WEEKLY_MENU_PATH,
      RECIPES_SEARCH_SCREEN: {
        path: RECIPES_FAVORITES_PATH,
        parse: { shouldFilterByFavoriteRecipeIds: isPresent, opensKeyboard: isTrue },
      },
    },
  },
} as const satisfies LinkScreens;

export const YELTO_QR_CODE_PATH = appLinks.register('yelto-qr', {
  documentAs: 'universalLink',
  description: 'Yelto QR code',
  supportedVersionSince: '2.37.0',
});

export const YELTO_QR_CODE_LINK = {
  HOME_YELTO_CODE_SCREEN: YELTO_QR_CODE_PATH,
} as const satisfies LinkScreens;
