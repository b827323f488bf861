import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';

export const SHOPPING_LISTS_PATH = appLinks.register('shopping-lists', {
  documentAs: 'universalLink',
  description: 'Shopping lists overview',
  supportedVersionSince: '2.37.0',
  featureFlags: ['lists'],
});

const DKM_LIST_PATH = appLinks.register(`${SHOPPING_LISTS_PATH}/dkm`, {
  documentAs: 'universalLink',
  category: 'dkm',
  description:
    'Shopping lists - DKM List - supports highlighted features since 2.42.0: sortOptions, totalPrice (fe: /dkm?highlightedFeature=sortOptions)',
  supportedVersionSince: '2.37.0',
  featureFlags: ['lists'],
});

export const SHOPPING_LISTS_LINK = {
  SHOPPING_LIST_OVERVIEW: SHOPPING_LISTS_PATH,
  DKM_SHOPPING_LIST_ITEMS_SCREEN: DKM_LIST_PATH,
} as const satisfies LinkScreens;

export const PEKTO_BASKET_PATH = appLinks.register('pekto/basket', {
  documentAs: 'universalLink',
  category: 'pekto',
  description: 'Current user Pekto basket',
  supportedVersionSince: '2.37.0',
  featureFlags: ['pekto', 'lists'],
});

export const PEKTO_BASKET_LINK = {
  PEKTO_BASKET_SCREEN: PEKTO_BASKET_PATH,
} as const satisfies LinkScreens;

const FAVORITES_PATH = appLinks.register('favorites', {
  documentAs: 'universalLink',
  description: 'Favourite products overview',
  supportedVersionSince: '2.37.0',
  featureFlags: ['favorites'],
});

appLinks.register(`${FAVORITES_PATH}/dkm`, {
  documentAs: 'universalLink',
  category: 'dkm',
  description: 'Favourite dkm products',
  supportedVersionSince: '2.37.0',
  featureFlags: ['favorites'],
});

appLinks.register(`${FAVORITES_PATH}/pekto`, {
  documentAs: 'universalLink',
  category: 'pekto',
  description: 'Favourite pekto products',
  supportedVersionSince: '2.37.0',
  featureFlags: ['favorites'],
});

export const FAVORITES_LINK = {
  FAVORITES_NAVIGATOR: {
    screens: {
      FAVORITES_DETAIL_SCREEN: `${FAVORITES_PATH}/:shop`,
      FAVORITES_OVERVIEW_SCREEN: FAVORITES_PATH,
    },
  },
} as const satisfies LinkScreens;
