import { Analytics } from '@/identity/analytics/analytics';
import type { AccountOperation } from '../mandate/accountOperation';

const OVERLAY = { popup_type: 'information', popup_style: 'overlay' };

const NAMES: Record<AccountOperation, string> = {
  LinkAccount: 'pay activation',
  ChangeAccount: 'change iban',
};

const DETAILS = {
  RequestDenied: 'request denied',
  Cancelled: 'request interrupted',
  Failure: 'request error',
  Success: 'success',
  Timeout: 'delayed success',
};

/** How the visit to the bank has ended, as analytics knows it. */
export const describeOutcome = (operation: AccountOperation, outcome: keyof typeof DETAILS) => ({
  event_name: 'popup impression',
  popup_name: `${NAMES[operation]}: ${DETAILS[outcome]}`,
  ...OVERLAY,
});

/** `label` is the text of the pressed button, if it was one. */
export const trackOutcomeConfirm = (
  operation: AccountOperation,
  outcome: keyof typeof DETAILS,
  label?: string,
) =>
  Analytics.trackEvent({
    ...describeOutcome(operation, outcome),
    event_name: 'popup action',
    popup_action_name: 'click: confirm',
    ...(label && { popup_action_details1: label }),
  });
