/*
 * Registers the links into the profile part of the app and ties each path to the route it opens.
 * Registration happens while the module loads, so a path is known only after something has
 * imported it. Where an address carries a value, a small parser narrows it to what the screen
 * understands. A return from the identity provider takes two steps: its address is first rewritten
 * to the account setup path, whose parser then reads the added `returnFrom`.
 */
import { CommunicationPreferenceCategory } from '@/api/schema/enums';
import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';

export const ACCOUNT_SETUP_PATH = appLinks.register('oauth/account_setup', {
  documentAs: 'deeplink',
  description: 'Manage profile page',
  supportedVersionSince: '2.37.0',
});

type ReturnFrom = 'mfaSetup' | 'passwordChange' | 'notReturned';

/**
 * The value comes from an address, so it can be anything. Whatever isn't one of the two known
 * returns counts as `notReturned`.
 */
const readReturnFrom = (value: string): ReturnFrom =>
  value === 'mfaSetup' || value === 'passwordChange' ? value : 'notReturned';

export const MANAGE_PROFILE_LINK = {
  PROFILE_MANAGE: { path: ACCOUNT_SETUP_PATH, parse: { returnFrom: readReturnFrom } },
} as const satisfies LinkScreens;

/** Where the identity provider returns to once the customer has changed something there. */
const RETURNS: readonly { path: string; returnFrom: ReturnFrom }[] = [
  { path: 'oauth/password_edit_success', returnFrom: 'passwordChange' },
  { path: 'oauth/setup_mfa_success', returnFrom: 'mfaSetup' },
];

/** The provider always adds a query of its own, so this goes after it. */
export function getNewAccountSetupPath(path: string): string {
  // Looks anywhere in the text, so a scheme, host or query around the path does no harm.
  const found = RETURNS.find((each) => path.includes(each.path));
  if (!found) return path;
  // "oauth/setup_mfa_success?code=1" becomes "oauth/account_setup?code=1&returnFrom=mfaSetup": the
  // provider's query survives, and the "&" relies on it being there.
  return `${path.replace(found.path, ACCOUNT_SETUP_PATH)}&returnFrom=${found.returnFrom}`;
}

export const FOOD_PREFERENCES_PATH = appLinks.register('food-preferences', {
  documentAs: 'deeplink',
  description: 'Food preferences overview',
  supportedVersionSince: '2.37.0',
  featureFlags: ['foodPreferences'],
});

export const FOOD_PREFERENCES_LINK = {
  PROFILE_FOODPREFERENCES: FOOD_PREFERENCES_PATH,
} as const satisfies LinkScreens;

export const APPLINK_PATH = appLinks.register('notifications', {
  documentAs: 'deeplink',
  description: 'Notification inbox',
  supportedVersionSince: '2.37.0',
});

export const NOTIFICATION_INBOX_LINK = {
  NOTIFICATION_INBOX_NAVIGATOR: APPLINK_PATH,
} as const satisfies LinkScreens;

export const CUSTOMER_SERVICES_PATH = appLinks.register('customer-services', {
  documentAs: 'deeplink',
  description: 'Customer services',
  supportedVersionSince: '2.37.0',
});

export const CUSTOMER_SERVICES_LINK = {
  PROFILE_CUSTOMERSERVICES: CUSTOMER_SERVICES_PATH,
} as const satisfies LinkScreens;

const COMMUNICATION_PREFERENCES_PATH = appLinks.register('communication-preferences', {
  documentAs: 'deeplink',
  description: 'Communication preferences',
  supportedVersionSince: '2.38.0',
});

const COMMUNICATION_PREFERENCE_CATEGORY_PATH = appLinks.register(
  'communication-preferences/:category',
  {
    documentAs: 'deeplink',
    description: 'Communication preference category',
    supportedVersionSince: '2.38.0',
  },
);

/**
 * Upper and lower case are alike: "DKM" and "dkm" both give `Dkm`. Every other value falls back to
 * `Yelto`, even an unknown one.
 */
const readCategory = (value: string) =>
  value.toLowerCase() === 'dkm'
    ? CommunicationPreferenceCategory.Dkm
    : CommunicationPreferenceCategory.Yelto;

export const NOTIFICATIONS_LINK = {
  PROFILE_SETTINGS_NOTIFICATIONS: COMMUNICATION_PREFERENCES_PATH,
  PROFILE_SETTINGS_NOTIFICATION_CATEGORY: {
    path: COMMUNICATION_PREFERENCE_CATEGORY_PATH,
    parse: { category: readCategory },
  },
} as const satisfies LinkScreens;
