/*
 * Lists the payment screens, from overview and history to PIN codes and account linking, in a
 * single stack. Seven other stacks take it in through the route PAYMENTS_NAVIGATOR, and each of
 * those entries carries the flag 'paymentYPF'. A new entry point needs that flag too, or payments
 * would be listed there unconditionally.
 */
import { defineStack } from './definitions';

/**
 * The id equals the route other stacks use, so keep the two in step. Address and phone number have
 * their own PAYMENTS_ routes but borrow the profile title keys, while PROFILE_DIGITAL_PREFERENCES
 * is the same route in both stacks.
 */
export const PaymentsNavigator = defineStack({
  id: 'PAYMENTS_NAVIGATOR',
  screens: [
    { route: 'PAYMENTS_OVERVIEW', title: 'Profile.Payments.Overview.FeatureTitle' },
    { route: 'PAYMENTS_HISTORY', title: 'Profile.Payments.History.FeatureTitle' },
    { route: 'PAYMENTS_HISTORY_FILTER', title: 'Profile.Payments.History.Filters.FeatureTitle' },
    {
      route: 'PAYMENTS_CARD_SETTINGS_SCREEN',
      title: 'Profile.Payments.CardSettings.FeatureTitle',
    },
    {
      route: 'PIN_CODE_MANAGEMENT_SCREEN',
      title: 'Profile.Payments.PinCodeManagement.FeatureTitle',
    },
    { route: 'PIN_CODE_CHANGE_SCREEN', title: 'Profile.Payments.PinCodeChange.FeatureTitle' },
    {
      route: 'PIN_CODE_FORGOTTEN_SCREEN',
      title: 'Profile.Payments.PinCodeForgotten.FeatureTitle',
    },
    {
      route: 'SEAMLESS_PAY_VERIFICATION_SCREEN',
      title: 'Profile.Payments.SeamlessPayVerification.FeatureTitle',
    },
    { route: 'PAYMENTS_LINK_ACCOUNT', header: 'plain' },
    {
      route: 'PAYMENTS_LINK_ACCOUNT_SELECTION',
      title: 'Profile.Payments.LinkAccountSelection.FeatureTitle',
    },
    {
      route: 'PROFILE_DIGITAL_PREFERENCES',
      title: 'Profile.ManageProfile.DigitalPreferences.FeatureTitle',
    },
    {
      route: 'PAYMENTS_LINK_ACCOUNT_OWNER',
      title: 'Profile.Payments.LinkAccountOwner.FeatureTitle',
    },
    {
      route: 'PAYMENTS_USERINFO_ADDRESS',
      title: 'Profile.ManageProfile.UserInfo.Address.FeatureTitle',
    },
    {
      route: 'PAYMENTS_USERINFO_PHONENUMBER',
      title: 'Profile.ManageProfile.UserInfo.PhoneNumber.FeatureTitle',
    },
  ],
  soon: ['PAYMENTS_HISTORY'],
});
