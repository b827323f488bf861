/*
 * Chooses the texts, icon, style and test ID of the payment banner from the payment status and a
 * few facts about the app. `getPaymentBannerProps` starts from a default and lays one partial
 * description over it. That comes from `describeExisting`, or from `describeOffer` when the former
 * has nothing to say. The order of the checks is the priority of the messages.
 */
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';
import {
  isActivating,
  isChangingIban,
  isDeactivating,
  isResettingPin,
  isTemporarilyBlocked,
  type PaymentStatus,
} from './paymentStatus';

export type PaymentBannerStyle = 'default' | 'cta' | 'deactivation' | 'blocked' | 'processing';

/**
 * The keys are translated by whoever renders the banner. Without `actionKey` or `subtitleKey` that
 * text is absent.
 */
type Description = {
  titleKey: TextKey;
  subtitleKey?: TextKey;
  actionKey?: TextKey;
  icon?: IconSource;
  testId: 'activateSeamlessPay' | 'openPaymentOverview';
  style: PaymentBannerStyle;
};

type Facts = {
  hasSeamlessPayFlag: boolean;
  hasDigitalReceiptPreferences: boolean;
  showOffline: boolean;
  paymentStatus: PaymentStatus;
  /** The app itself has switched mobile payment off on this device. */
  isSeamlessPayDeactivated: boolean;
};

/** What the payment function says of itself. The first thing that applies is said. */
export function getPaymentBannerProps(facts: Facts): Description {
  const { hasSeamlessPayFlag, paymentStatus } = facts;
  const base: Description = {
    titleKey: paymentStatus.seamlessPay.isSeamlessPayUser
      ? 'Yeltocard.ActivateYeltoPayBanner.SeamlessPayTitle'
      : 'Yeltocard.ActivateYeltoPayBanner.Title',
    icon: hasSeamlessPayFlag ? 'ToolsPayment' : undefined,
    testId: 'activateSeamlessPay',
    style: 'default',
  };
  // `??` moves on only for `undefined`. An empty object from `describeOffer` is a valid answer and
  // leaves the default as it is.
  return { ...base, ...(describeExisting(facts) ?? describeOffer(facts)) };
}

/** The payment function is there, or something is happening to it. */
function describeExisting(facts: Facts): Partial<Description> | undefined {
  const { hasSeamlessPayFlag, hasDigitalReceiptPreferences, showOffline, paymentStatus } = facts;
  const testId = 'openPaymentOverview';
  // Comes first, because it hides whatever the status says. It also sets its own icon, even where
  // the default has none.
  if (showOffline) {
    return {
      testId,
      titleKey: 'Yeltocard.ActivateYeltoPayBanner.NoConnectionTitle',
      subtitleKey: 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.NoConnection',
      icon: 'FunctionalNoConnection',
    };
  }
  if (isDeactivating(paymentStatus)) {
    const subtitleKey = 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.PendingCancel';
    return { testId, style: 'deactivation', subtitleKey };
  }
  // Stands before the check for `canPay`: a blocked customer can still have `canPay` set and would
  // otherwise be shown as active.
  if (isTemporarilyBlocked(paymentStatus)) {
    const subtitleKey = 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.Blocked';
    return { testId, style: 'blocked', subtitleKey };
  }
  const isChanging = isActivating(paymentStatus) || isChangingIban(paymentStatus);
  // A PIN reset counts only without the mobile payment flag. With the flag the checks go on, so
  // someone with `seamlessPay.canPay` is still shown as active.
  if (isChanging || (isResettingPin(paymentStatus) && !hasSeamlessPayFlag)) {
    const subtitleKey = 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.Pending';
    return { testId, style: 'processing', subtitleKey };
  }
  // With the flag on, `canPay` alone isn't enough. That customer falls through to `describeOffer`,
  // which can propose mobile payment.
  if (paymentStatus.seamlessPay.canPay || (paymentStatus.canPay && !hasSeamlessPayFlag)) {
    const subtitleKey = hasDigitalReceiptPreferences
      ? 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.ActiveDigitalReceipts'
      : 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.Active';
    return { testId, subtitleKey };
  }
  // Has to be `undefined` and not an empty object, or the offer would never be looked at.
  return undefined;
}

/** The customer could do more with it than now. */
function describeOffer({
  paymentStatus: { canPay, seamlessPay },
  isSeamlessPayDeactivated,
}: Facts): Partial<Description> {
  if (seamlessPay.canPayWithOtherDeviceOnly) {
    return { subtitleKey: 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.SwitchDevice' };
  }
  if (!seamlessPay.canActivate) {
    // Someone who can pay already gets the bare default, and anyone else gets the call to action.
    return canPay ? {} : { actionKey: 'Yeltocard.ActivateYeltoPayBanner.Action' };
  }
  // Reached only when activation is possible, so the invitation to reactivate isn't shown to
  // someone who can't follow it.
  if (isSeamlessPayDeactivated) {
    return {
      titleKey: 'Yeltocard.ActivateYeltoPayBanner.ReactivateSeamlessPayTitle',
      subtitleKey: 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.ReactivateSeamlessPay',
    };
  }
  return {
    titleKey: 'Yeltocard.ActivateYeltoPayBanner.CTATitle',
    subtitleKey: 'Yeltocard.ActivateYeltoPayBanner.BodyCopy.ActivateSeamlessPay',
  };
}
