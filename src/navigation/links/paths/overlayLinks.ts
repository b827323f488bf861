import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';

const SHARED_LIST_PATH = appLinks.register('sharedlist/yelto', {
  documentAs: 'universalLink',
  description: 'Transversal shared list',
  supportedVersionSince: '2.37.0',
  featureFlags: ['lists'],
});

const SHARED_DKM_LIST_PATH = appLinks.register('sharedlist/dkm', {
  documentAs: 'universalLink',
  category: 'dkm',
  description: 'DKM shared list',
  supportedVersionSince: '2.37.0',
  featureFlags: ['lists'],
});

export const BARCODE_SCANNER_PATH = appLinks.register('home/barcode-scanner', {
  documentAs: 'universalLink',
  description: 'Homescreen barcode scanner',
  supportedVersionSince: '2.37.0',
  featureFlags: ['transversalSearch'],
});

export const NEWS_PATH = appLinks.register('home/news', {
  documentAs: 'universalLink',
  description: 'Homescreen news website',
  supportedVersionSince: '2.37.0',
});

export const MOBILITY_MAP_PATH = appLinks.register('home/mobility', {
  documentAs: 'universalLink',
  description: 'Homescreen fuel & charging map',
  supportedVersionSince: '2.37.0',
  featureFlags: ['mobileCharging'],
});

/** What opens over the tabs. */
export const SHARE_LIST_ONBOARDING = {
  MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN: SHARED_LIST_PATH,
  MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN: SHARED_DKM_LIST_PATH,
  MODAL_TRANSVERSAL_BARCODE_NAVIGATOR: {
    screens: { TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN: BARCODE_SCANNER_PATH },
  },
  MODAL_NEWS_WEBVIEW: NEWS_PATH,
  MODAL_ENERGY_STATION_NAVIGATOR: MOBILITY_MAP_PATH,
} as const satisfies LinkScreens;
