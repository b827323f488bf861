/*
 * Describes the profile area as one large stack and four small ones for the preferred phone
 * number, newsletters, the notification inbox and the right of access request. The large stack
 * mixes plain screens with entries that stand for whole navigators. Where an entry opens a
 * navigator with headers of its own, the entry hides its header, so that two bars don't stack up.
 * Right of access works the other way round: the entry has the title and the inner stack has no
 * header. Change either side of such a pair only together with the other.
 */
import { defineStack } from './definitions';

/**
 * PROFILE_DETAIL stands far down the list, so initial is what makes it the opening screen; without
 * it the choice would no longer be stated here. Entries with neither a title nor a hidden header,
 * such as PROFILE_FOODPREFERENCES_DETAIL, need their heading from elsewhere, as the partner detail
 * shows. The current and the legacy notification settings share one title key, so a user sees the
 * same heading on both. Payments and fuelling carry flags, 'paymentYPF' and 'fueling', while the
 * other navigator entries have none. The order history key keeps its 'pekto:' prefix, which is
 * part of the key.
 */
export const ProfileNavigator = defineStack({
  catchesErrors: true,
  initial: 'PROFILE_DETAIL',
  screens: [
    { route: 'PROFILE_MANAGE', title: 'Profile.ManageProfile.FeatureTitle' },
    {
      route: 'PROFILE_PREFERRED_STORE',
      title: 'Profile.ManageProfile.PreferredStore.FeatureTitle',
    },
    {
      route: 'PROFILE_DIGITAL_PREFERENCES',
      title: 'Profile.ManageProfile.DigitalPreferences.FeatureTitle',
    },
    { route: 'PROFILE_ACCOUNT_EMAIL', title: 'Profile.ManageProfile.Account.Email.FeatureTitle' },
    { route: 'PROFILE_USERINFO', title: 'Profile.ManageProfile.UserInfo.FeatureTitle' },
    {
      route: 'PROFILE_USERINFO_ADDRESS',
      title: 'Profile.ManageProfile.UserInfo.Address.FeatureTitle',
    },
    {
      route: 'PROFILE_USERINFO_PERSONAL_DATA',
      title: 'Profile.ManageProfile.UserInfo.PersonalData.FeatureTitle',
    },
    {
      route: 'PROFILE_USERINFO_PHONENUMBER',
      title: 'Profile.ManageProfile.UserInfo.PhoneNumber.FeatureTitle',
    },
    {
      route: 'MFA_SETTINGS',
      title: 'Profile.ManageProfile.Account.MenuCardTitle.MultiFactorAuthentication',
    },
    { route: 'PROFILE_FOODPREFERENCES', title: 'Profile.ManageProfile.Preferences.FeatureTitle' },
    { route: 'PROFILE_FOODPREFERENCES_DETAIL' },
    { route: 'REGISTER_NAVIGATOR', header: 'hidden' },
    { route: 'PURCHASE_STATISTICS_NAVIGATOR', header: 'hidden' },
    { route: 'FAVORITES_NAVIGATOR', header: 'hidden' },
    { route: 'GIFT_CARDS_NAVIGATOR', header: 'hidden' },
    { route: 'PAYMENTS_NAVIGATOR', header: 'hidden', flag: 'paymentYPF' },
    { route: 'FUELLING_NAVIGATOR', header: 'hidden', flag: 'fueling' },
    { route: 'MOBILITY_OVERVIEW_NAVIGATOR', header: 'hidden' },
    { route: 'MOBILITY_ONBOARDING_NAVIGATOR', header: 'hidden' },
    { route: 'NEWSLETTER_NAVIGATOR', header: 'hidden' },
    {
      route: 'PROFILE_SETTINGS_NOTIFICATIONS',
      title: 'Profile.Settings.Notifications.FeatureTitle',
    },
    { route: 'PROFILE_SETTINGS_NOTIFICATION_CATEGORY' },
    {
      route: 'PROFILE_SETTINGS_LEGACY_NOTIFICATIONS',
      title: 'Profile.Settings.Notifications.FeatureTitle',
    },
    {
      route: 'PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_PUSH',
      title: 'Profile.Settings.Notifications.PushNotifications.FeatureTitle',
    },
    {
      route: 'PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_INAPP',
      title: 'Profile.Settings.Notifications.InAppNotifications.FeatureTitle',
    },
    {
      route: 'PROFILE_SETTINGS_OPEN_SOURCE_LICENSES',
      title: 'Profile.Settings.Licenses.FeatureTitle',
    },
    { route: 'PROFILE_PRIVACY_CONSENTS', title: 'Profile.Privacy.Consents.FeatureTitle' },
    {
      route: 'PROFILE_PRIVACY_CONSENTS_FOOD_PREFERENCES',
      title: 'Profile.Privacy.Consents.FoodPreferences.FeatureTitle',
    },
    {
      route: 'PROFILE_PRIVACY_CONSENTS_APP_PREFERENCES',
      title: 'Profile.Privacy.Consents.AppPreferences.FeatureTitle',
    },
    {
      route: 'PROFILE_PRIVACY_CONSENTS_PARTNERS',
      title: 'Profile.Privacy.Consents.Partners.Overview.FeatureTitle',
    },
    // Named after the partner.
    { route: 'PROFILE_PRIVACY_CONSENTS_PARTNERS_DETAIL' },
    { route: 'PROFILE_PRIVACY_MY_DATA', title: 'Profile.Privacy.Consents.MyData.FeatureTitle' },
    {
      route: 'PROFILE_PRIVACY_MY_DATA_RIGHT_OF_DELETION',
      title: 'Profile.Privacy.Consents.RightOfDeletion.FeatureTitle',
    },
    {
      // Its header stands above a stack that has none.
      route: 'PROFILE_PRIVACY_MY_DATA_RIGHT_OF_ACCESS',
      title: 'Profile.Privacy.Consents.RightOfAccess.FeatureTitle',
    },
    { route: 'PROFILE_DETAIL', title: 'Profile.ScreenTitle' },
    { route: 'RECEIPTS_NAVIGATOR', header: 'hidden' },
    { route: 'WARRANTIES_NAVIGATOR', header: 'hidden' },
    { route: 'PROFILE_SETTINGS', title: 'Profile.Settings.FeatureTitle' },
    { route: 'PROFILE_SETTINGS_LANGUAGE', title: 'Profile.Settings.Language.FeatureTitle' },
    { route: 'PROFILE_SETTINGS_COUNTRY', title: 'Profile.Settings.Country.FeatureTitle' },
    { route: 'PROFILE_PRIVACY', title: 'Profile.Privacy.FeatureTitle' },
    {
      route: 'PROFILE_PRIVACY_TERMSANDCONDITIONS',
      title: 'Profile.Privacy.TermsAndConditions.FeatureTitle',
    },
    { route: 'PROFILE_CUSTOMERSERVICES', title: 'Profile.CustomerServices.FeatureTitle' },
    {
      route: 'PROFILE_SERVICES_CONTACTUS',
      title: 'Profile.CustomerServices.ContactUs.FeatureTitle',
    },
    {
      route: 'PROFILE_SERVICES_CONTACTUS_OVERVIEW',
      title: 'Profile.CustomerServices.ContactUsOverview.FeatureTitle',
    },
    { route: 'PROFILE_PASS_ALONG', title: 'Profile.MenuCardTitle.PassAlong' },
    { route: 'PROFILE_DIGITAL_SAVINGS', title: 'Profile.MenuCardTitle.DigitalSavings' },
    { route: 'NOTIFICATION_INBOX_NAVIGATOR', header: 'hidden' },
    { route: 'PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN', title: 'pekto:OrderHistory.FeatureTitle' },
  ],
  soon: ['PROFILE_MANAGE', 'PROFILE_SETTINGS', 'RECEIPTS_NAVIGATOR', 'GIFT_CARDS_NAVIGATOR'],
});

/**
 * The hidden header covers both screens, which is why neither has a title. A title added to one of
 * them would need a visible header on that entry as well.
 */
export const PreferredPhoneNavigator = defineStack({
  header: 'hidden',
  screens: [
    { route: 'PREFERRED_PHONE_NUMBER_CHOICE_SCREEN' },
    { route: 'PREFERRED_PHONE_NUMBER_ADD_NEW_SCREEN' },
  ],
});

/**
 * The overview has a fixed title key, whereas the detail screen has none, so its heading isn't
 * settled in this list. The profile stack hides its own header for NEWSLETTER_NAVIGATOR, which
 * leaves this stack's header as the one on view.
 */
export const NewsletterNavigator = defineStack({
  screens: [
    { route: 'NEWSLETTER_OVERVIEW_SCREEN', title: 'Profile.Newsletter.Overview.FeatureTitle' },
    { route: 'NEWSLETTER_DETAIL_SCREEN' },
  ],
  soon: ['NEWSLETTER_DETAIL_SCREEN'],
});

/**
 * Both screens have a fixed title, so a message opens under a general heading and not under its
 * own subject. The heading of the home screen uses a MenuCardTitle key, so a change to that text
 * reaches every place that uses the key.
 */
export const NotificationInboxNavigator = defineStack({
  screens: [
    { route: 'NOTIFICATION_INBOX_HOME', title: 'Profile.MenuCardTitle.NotificationInbox' },
    {
      route: 'NOTIFICATION_INBOX_MESSAGE_DETAIL',
      title: 'Profile.NotificationInbox.NotificationDetail.FeatureTitle',
    },
  ],
  soon: ['NOTIFICATION_INBOX_MESSAGE_DETAIL'],
});

/**
 * The screens stand for the states a request can be in, from asking for it to in progress, ready,
 * aborted or expired. No initial is set, so this list doesn't say which state to open with. The
 * header is hidden for all five because PROFILE_PRIVACY_MY_DATA_RIGHT_OF_ACCESS in the profile
 * stack already shows one; turning it on here would put two above each other.
 */
export const RightOfAccessNavigator = defineStack({
  header: 'hidden',
  screens: [
    { route: 'RIGHT_OF_ACCESS_IN_PROGRESS' },
    { route: 'RIGHT_OF_ACCESS_READY' },
    { route: 'RIGHT_OF_ACCESS_ABORTED' },
    { route: 'RIGHT_OF_ACCESS_EXPIRED' },
    { route: 'RIGHT_OF_ACCESS_REQUEST' },
  ],
});
