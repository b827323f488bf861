import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';

export const DIGITAL_RECEIPTS_PATH = appLinks.register('digital-receipts', {
  documentAs: 'universalLink',
  description: 'Digital Receipts overview',
  supportedVersionSince: '2.37.0',
  featureFlags: ['digitalReceipts'],
});

export const DIGITAL_RECEIPTS_SETTINGS_PATH = appLinks.register(
  'yelto-app/digital-receipts-settings',
  {
    documentAs: 'universalLink',
    description: 'Digital Receipts settings',
    supportedVersionSince: '2.37.0',
    featureFlags: ['digitalReceiptsPreferences'],
  },
);

export const DIGITAL_RECEIPTS_LINK = {
  RECEIPTS_NAVIGATOR: { screens: { RECEIPTS_OVERVIEW: DIGITAL_RECEIPTS_PATH } },
  PROFILE_DIGITAL_PREFERENCES: DIGITAL_RECEIPTS_SETTINGS_PATH,
} as const satisfies LinkScreens;

/** The websites open their dialogs by these codes. In the app, what they propose is a setting. */
const MODAL_CODES = ['1477791497', '1233109115', 'yelto-app'];

export const mapAemModalToDeeplink = (path: string): string =>
  MODAL_CODES.some((code) => path.includes(code)) ? DIGITAL_RECEIPTS_SETTINGS_PATH : path;

const GIFT_CARDS_PATH = appLinks.register('vouchers', {
  documentAs: 'universalLink',
  description: 'Gift cards overview',
  supportedVersionSince: '2.37.0',
  featureFlags: ['giftCard'],
});

export const GIFT_CARDS_LINK = {
  GIFT_CARDS_NAVIGATOR: { screens: { GIFT_CARDS: GIFT_CARDS_PATH } },
} as const satisfies LinkScreens;

export const PURCHASE_STATISTICS_PATH = appLinks.register('purchase-stats', {
  documentAs: 'universalLink',
  description: 'Purchase history / statistics',
  supportedVersionSince: '2.37.0',
  featureFlags: ['purchaseStatistics'],
});

export const PURCHASE_STATS_LINK = {
  PURCHASE_STATISTICS_NAVIGATOR: PURCHASE_STATISTICS_PATH,
} as const satisfies LinkScreens;

export const WARRANTIES_PATH = appLinks.register('warranties', {
  documentAs: 'universalLink',
  description: 'Profile warranties overview',
  supportedVersionSince: '2.37.0',
  featureFlags: ['warranties'],
});

export const WARRANTIES_LINK = {
  WARRANTIES_NAVIGATOR: { screens: { WARRANTIES_OVERVIEW: WARRANTIES_PATH } },
} as const satisfies LinkScreens;
