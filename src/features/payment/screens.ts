/*
 * Maps the route names of the payment feature to its screens, and one navigator name to the frame
 * around them. Each entry hands `lazyScreen` a function with a dynamic import, so listing a screen
 * here doesn't load its module. The modules export their components by name, which is why each
 * loader picks one out of the loaded file.
 */
import type { ComponentProps } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';

/**
 * The keys are what `navigate` and `reset` are called with: card settings goes to
 * 'PIN_CODE_MANAGEMENT_SCREEN' and 'PAYMENTS_OVERVIEW', for example, so a renamed key must be
 * renamed at its callers too. The two notification keys, with and without FROM_SCRATCH, load the
 * same component, so a change to it shows under both routes. The import paths are written out in
 * full in each entry because the bundler has to find them as literal strings; a helper that puts a
 * path together at run time would not work.
 */
export const screens: FeatureScreens = {
  screens: {
    PAYMENTS_OVERVIEW: lazyScreen(() =>
      import('./overview/PaymentsOverviewScreen').then((file) => file.PaymentsOverviewScreen),
    ),
    PAYMENTS_HISTORY: lazyScreen(() =>
      import('./history/PaymentsHistoryScreen').then((file) => file.PaymentsHistoryScreen),
    ),
    PAYMENTS_HISTORY_FILTER: lazyScreen(() =>
      import('./history/PaymentsHistoryFilterScreen').then(
        (file) => file.PaymentsHistoryFilterScreen,
      ),
    ),
    PAYMENTS_CARD_SETTINGS_SCREEN: lazyScreen(() =>
      import('./settings/CardSettingsScreen').then((file) => file.CardSettingsScreen),
    ),
    PIN_CODE_MANAGEMENT_SCREEN: lazyScreen(() =>
      import('./pin/PinCodeManagementScreen').then((file) => file.PinCodeManagementScreen),
    ),
    PIN_CODE_CHANGE_SCREEN: lazyScreen(() =>
      import('./pin/PinCodeChangeScreen').then((file) => file.PinCodeChangeScreen),
    ),
    PIN_CODE_FORGOTTEN_SCREEN: lazyScreen(() =>
      import('./pin/PinCodeForgottenScreen').then((file) => file.PinCodeForgottenScreen),
    ),
    PAYMENTS_LINK_ACCOUNT: lazyScreen(() =>
      import('./mandate/LinkAccountScreen').then((file) => file.LinkAccountScreen),
    ),
    PAYMENTS_LINK_ACCOUNT_SELECTION: lazyScreen(() =>
      import('./mandate/LinkAccountSelectionScreen').then(
        (file) => file.LinkAccountSelectionScreen,
      ),
    ),
    PAYMENTS_LINK_ACCOUNT_OWNER: lazyScreen(() =>
      import('./providerReturn/GuardedLinkAccountOwnerScreen').then(
        (file) => file.GuardedLinkAccountOwnerScreen,
      ),
    ),
    SEAMLESS_PAY_VERIFICATION_SCREEN: lazyScreen(() =>
      import('./activation/SeamlessPayVerificationScreen').then(
        (file) => file.SeamlessPayVerificationScreen,
      ),
    ),
    MODAL_SEAMLESS_PAY_ONBOARDING_SCREEN: lazyScreen(() =>
      import('./onboarding/SeamlessPayOnboardingScreen').then(
        (file) => file.SeamlessPayOnboardingScreen,
      ),
    ),
    MODAL_SEAMLESS_PAY_ONBOARDING_CAROUSEL_SCREEN: lazyScreen(() =>
      import('./onboarding/SeamlessPayOnboardingCarouselScreen').then(
        (file) => file.SeamlessPayOnboardingCarouselScreen,
      ),
    ),
    MODAL_SEAMLESS_PAY_NOTIFICATION_SCREEN: lazyScreen(() =>
      import('./onboarding/SeamlessPayNotificationScreen').then(
        (file) => file.SeamlessPayNotificationScreen,
      ),
    ),
    MODAL_SEAMLESS_PAY_FROM_SCRATCH_NOTIFICATION_SCREEN: lazyScreen(() =>
      import('./onboarding/SeamlessPayNotificationScreen').then(
        (file) => file.SeamlessPayNotificationScreen,
      ),
    ),
    MODAL_PAYMENTS_ACCELERATED_DIGITEAL_RESULT_SCREEN: lazyScreen(() =>
      import('./providerReturn/AcceleratedPaymentOperationResultScreen').then(
        (file) => file.AcceleratedPaymentOperationResultScreen,
      ),
    ),
  },
  frames: {
    PaymentsNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./PaymentsFrame').then((file) => file.PaymentsFrame),
    ),
  },
};
