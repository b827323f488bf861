import { CommunicationPreferenceCategory } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';

type NotificationSet = {
  category: CommunicationPreferenceCategory;
  icon: IconSource;
  name: TextKey;
};

/** Whose messages the customer can choose, in the order of the rows. */
export const notificationSets: readonly NotificationSet[] = [
  {
    category: CommunicationPreferenceCategory.Yelto,
    icon: 'ShopYelto',
    name: 'GlobalComponents.Store.Yelto',
  },
  {
    category: CommunicationPreferenceCategory.Dkm,
    icon: 'ShopHarvel',
    name: 'GlobalComponents.Store.Harvel',
  },
];

/** The screen of each category of the older settings. The server has more of them, which the app doesn't show. */
export const legacyNotificationSets = {
  CAT_PUSH_NOTIFICATION: {
    icon: 'FunctionalSend',
    screen: 'PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_PUSH',
  },
  CAT_INAPP_NOTIFICATION: {
    icon: 'FunctionalNotifications',
    screen: 'PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_INAPP',
  },
} as const satisfies Record<string, { icon: IconSource; screen: string }>;
