import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';

const description = 'Specific products for advertisements';

export const DKM_PRODUCTS_BY_AD_PATH = appLinks.register('dkm/ads', {
  documentAs: 'universalLink',
  category: 'dkm',
  description,
  supportedVersionSince: '2.28.0',
  featureFlags: ['dkm'],
});

appLinks.register('dkm-ads', {
  documentAs: 'deeplink',
  category: 'dkm',
  description,
  supportedVersionSince: '2.26.0',
  featureFlags: ['dkm'],
  deprecatedBy: { path: DKM_PRODUCTS_BY_AD_PATH, since: '2.28.0' },
});

export const PEKTO_PRODUCTS_BY_AD_PATH = appLinks.register('pekto/ads', {
  documentAs: 'deeplink',
  category: 'pekto',
  description,
  supportedVersionSince: '2.28.0',
  featureFlags: ['pekto'],
});

appLinks.register('pekto-ads', {
  documentAs: 'deeplink',
  category: 'pekto',
  description,
  supportedVersionSince: '2.26.0',
  featureFlags: ['pekto'],
  deprecatedBy: { path: PEKTO_PRODUCTS_BY_AD_PATH, since: '2.28.0' },
});

export const DKM_PRODUCTS_BY_AD_LINK = {
  HOME_DKM_PRODUCTS_BY_AD_SCREEN: DKM_PRODUCTS_BY_AD_PATH,
} as const satisfies LinkScreens;

export const PEKTO_PRODUCTS_BY_AD_LINK = {
  HOME_PEKTO_PRODUCTS_BY_AD_SCREEN: PEKTO_PRODUCTS_BY_AD_PATH,
} as const satisfies LinkScreens;
