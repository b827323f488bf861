import type { ComponentProps } from 'react';
import type {
  CommunicationPreferenceCategory,
  GetPartnerConsentsQuery,
  InboxMessageFragment,
} from '@/api/schema';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';
import type { PreferenceCategory } from './food/foodRules';
import type { UserInboxItem } from './inbox/pushes/userInbox';

type PartnerConsent = NonNullable<GetPartnerConsentsQuery['getPartnerConsents']>[number];

/** Who comes from a consent gives it together with a preference. */
type FoodPassage = { externalCheckedConsentCode?: string };

type LegacyCategory = { categoryCode: string; categoryLabel: string | null };

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PROFILE_SETTINGS_NOTIFICATION_CATEGORY: {
      category: CommunicationPreferenceCategory;
      /** For analytics, where the customer comes from the overview. */
      envBrand?: string;
    };
    PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_PUSH: LegacyCategory;
    PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_INAPP: LegacyCategory;
    PROFILE_FOODPREFERENCES: FoodPassage | undefined;
    PROFILE_FOODPREFERENCES_DETAIL: FoodPassage &
      Pick<PreferenceCategory, 'categoryCode' | 'categoryLabel' | 'categoryDescription'>;
    NOTIFICATION_INBOX_MESSAGE_DETAIL:
      | { message: InboxMessageFragment; trackingName: string }
      | { userInboxItem: UserInboxItem };
    NEWSLETTER_DETAIL_SCREEN: { commerceId: string; title: string; store: string };
    PROFILE_PRIVACY_CONSENTS_PARTNERS_DETAIL: PartnerConsent & {
      privacyStatementURL?: string | null;
    };
  }
}

export const screens: FeatureScreens = {
  screens: {
    PROFILE_PRIVACY: lazyScreen(() =>
      import('./myData/PrivacyScreen').then((file) => file.PrivacyScreen),
    ),
    PROFILE_PRIVACY_TERMSANDCONDITIONS: lazyScreen(() =>
      import('./myData/AcceptedTermsAndConditionsScreen').then(
        (file) => file.AcceptedTermsAndConditionsScreen,
      ),
    ),
    PROFILE_PRIVACY_MY_DATA: lazyScreen(() =>
      import('./myData/MyDataScreen').then((file) => file.MyDataScreen),
    ),
    PROFILE_PRIVACY_MY_DATA_RIGHT_OF_DELETION: lazyScreen(() =>
      import('./myData/deletion/RightOfDeletionScreen').then((file) => file.RightOfDeletionScreen),
    ),
    RIGHT_OF_ACCESS_REQUEST: lazyScreen(() =>
      import('./myData/access/RequestScreen').then((file) => file.RequestScreen),
    ),
    RIGHT_OF_ACCESS_IN_PROGRESS: lazyScreen(() =>
      import('./myData/access/InProgressScreen').then((file) => file.InProgressScreen),
    ),
    RIGHT_OF_ACCESS_READY: lazyScreen(() =>
      import('./myData/access/ReadyScreen').then((file) => file.ReadyScreen),
    ),
    RIGHT_OF_ACCESS_ABORTED: lazyScreen(() =>
      import('./myData/access/AbortedScreen').then((file) => file.AbortedScreen),
    ),
    RIGHT_OF_ACCESS_EXPIRED: lazyScreen(() =>
      import('./myData/access/ExpiredScreen').then((file) => file.ExpiredScreen),
    ),
    PROFILE_PRIVACY_CONSENTS: lazyScreen(() =>
      import('./consents/ConsentsOverviewScreen').then((file) => file.ConsentsOverviewScreen),
    ),
    PROFILE_PRIVACY_CONSENTS_PARTNERS: lazyScreen(() =>
      import('./consents/partners/PartnerConsentsOverviewScreen').then(
        (file) => file.GuardedPartnerConsentsOverviewScreen,
      ),
    ),
    PROFILE_PRIVACY_CONSENTS_PARTNERS_DETAIL: lazyScreen(() =>
      import('./consents/partners/PartnerConsentsDetailScreen').then(
        (file) => file.PartnerConsentsDetailScreen,
      ),
    ),
    PROFILE_FOODPREFERENCES: lazyScreen(() =>
      import('./food/FoodPreferencesScreen').then((file) => file.GuardedFoodPreferencesScreen),
    ),
    PROFILE_FOODPREFERENCES_DETAIL: lazyScreen(() =>
      import('./food/FoodPreferencesDetailScreen').then((file) => file.FoodPreferencesDetailScreen),
    ),
    PROFILE_PRIVACY_CONSENTS_FOOD_PREFERENCES: lazyScreen(() =>
      import('./food/FoodPreferencesConsentsScreen').then(
        (file) => file.GuardedFoodPreferencesConsentsScreen,
      ),
    ),
    PROFILE_SETTINGS_NOTIFICATIONS: lazyScreen(() =>
      import('./settings/NotificationsScreen').then((file) => file.NotificationsScreen),
    ),
    PROFILE_SETTINGS_NOTIFICATION_CATEGORY: lazyScreen(() =>
      import('./settings/NotificationCategoryScreen').then(
        (file) => file.NotificationCategoryScreen,
      ),
    ),
    PROFILE_SETTINGS_LEGACY_NOTIFICATIONS: lazyScreen(() =>
      import('./settings/legacy/LegacyNotificationsScreen').then(
        (file) => file.LegacyNotificationsScreen,
      ),
    ),
    PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_PUSH: lazyScreen(() =>
      import('./settings/legacy/PushNotificationsScreen').then(
        (file) => file.PushNotificationsScreen,
      ),
    ),
    PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_INAPP: lazyScreen(() =>
      import('./settings/legacy/NotificationsFlatList').then((file) => file.NotificationsFlatList),
    ),
    NOTIFICATION_INBOX_HOME: lazyScreen(() =>
      import('./inbox/InboxScreen').then((file) => file.InboxScreen),
    ),
    NOTIFICATION_INBOX_MESSAGE_DETAIL: lazyScreen(() =>
      import('./inbox/InboxMessageScreen').then((file) => file.InboxMessageScreen),
    ),
    NEWSLETTER_OVERVIEW_SCREEN: lazyScreen(() =>
      import('./newsletters/NewsletterStoreOverviewScreen').then(
        (file) => file.NewsletterStoreOverviewScreen,
      ),
    ),
    NEWSLETTER_DETAIL_SCREEN: lazyScreen(() =>
      import('./newsletters/NewsletterStoreSubscriptionsScreen').then(
        (file) => file.NewsletterStoreSubscriptionsScreen,
      ),
    ),
  },
  frames: {
    NewsletterNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./newsletters/NewsletterFrame').then((file) => file.NewsletterFrame),
    ),
    RightOfAccessNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./myData/access/RightOfAccessFrame').then((file) => file.RightOfAccessFrame),
    ),
  },
};
