import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';

export const PASS_ALONG_PATH = appLinks.register('pass-along', {
  documentAs: 'universalLink',
  category: 'partners',
  description: 'Points for good: customers give their points to a good cause',
  supportedVersionSince: '2.37.0',
  featureFlags: ['passAlong'],
});

export const PASS_ALONG_LINK = {
  PROFILE_PASS_ALONG: PASS_ALONG_PATH,
} as const satisfies LinkScreens;

export const DIGITAL_SAVINGS_PATH = appLinks.register('digital-savings', {
  documentAs: 'universalLink',
  category: 'partners',
  description: 'Digital savings cards',
  supportedVersionSince: '2.44.0',
  featureFlags: ['digitalSavings'],
});

export const DIGITAL_SAVINGS_LINK = {
  PROFILE_DIGITAL_SAVINGS: DIGITAL_SAVINGS_PATH,
} as const satisfies LinkScreens;

const PARTNER_PATH = appLinks.register('partners/:slug', {
  documentAs: 'deeplink',
  category: 'partners',
  description: 'Partner webview',
  supportedVersionSince: '2.37.0',
  featureFlags: ['integratedPartners'],
});

export const PARTNER_RETURN_LINK = {
  MODAL_PARTNER_WEBVIEW: PARTNER_PATH,
} as const satisfies LinkScreens;
