import { getPricePerUnit } from '@/app/numbers/precision';
import { Analytics, type AnalyticsEvent } from '@/identity/analytics/analytics';
import { getChargingSessionStepName } from '../domain/sessionSteps';
import type { CompletedCharging } from './chargingStatus';

/** Who runs the station; null when nobody can tell. */
type Owner = string | null;

export const formStep = (step: number): AnalyticsEvent => ({
  event_name: 'form step',
  form_name: 'charging function',
  form_step_number: step,
  form_step_name: getChargingSessionStepName(step),
});

export const trackChargingTransactionInProgressEvent = (owner: Owner): AnalyticsEvent => ({
  event_name: 'checkout',
  products: [{ name: 'electricity', owner }],
});

export function trackChargingTransactionConfirmation(
  { transactionId, transactionInformation }: CompletedCharging,
  owner: Owner,
): AnalyticsEvent {
  const { cost, chargedKwhs } = transactionInformation ?? {};
  return {
    event_name: 'order',
    order_id: owner ? `${owner}_${transactionId}` : transactionId,
    order_payment_method: 'yelto pay',
    order_payment_value: cost,
    products: [
      {
        name: 'electricity',
        owner,
        price: getPricePerUnit(cost, chargedKwhs),
        quantity: chargedKwhs ?? 0,
      },
    ],
  };
}

/** The blank at the end of the name belongs to it. */
export const chargingUnavailableError = {
  popup_name: 'charging: charging is unavailable ',
  popup_type: 'error',
  popup_style: 'overlay',
};

export const trackPopupErrorButton = (buttonText: string) =>
  Analytics.trackEvent({
    event_name: 'popup action',
    ...chargingUnavailableError,
    popup_action_name: 'click: button',
    popup_action_details1: buttonText,
  });
