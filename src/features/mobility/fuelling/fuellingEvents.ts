import { Analytics, type AnalyticsEvent } from '@/identity/analytics/analytics';
import { getFuellingSessionStepName } from '../domain/sessionSteps';
import type { CompletedFuelling } from '../state/mobilityStore';
import { StartFuellingTransactionError } from './startErrors';

const PETROLEUM = { name: 'petroleum', owner: 'petrava24' };

export const formStep = (step: number): AnalyticsEvent => ({
  event_name: 'form step',
  form_name: 'fuel function',
  form_step_number: step,
  form_step_name: getFuellingSessionStepName(step),
});

export const fuellingTransactionInProgressEvent: AnalyticsEvent = {
  event_name: 'checkout',
  products: [PETROLEUM],
};

export function fuellingTransactionConfirmation({
  transactionId,
  transactionInformation,
}: CompletedFuelling): AnalyticsEvent {
  const { totalCost, pricePerUnit, quantity } = transactionInformation ?? {};
  return {
    event_name: 'order',
    order_id: `petrava24_${transactionId}`,
    order_payment_method: 'yelto pay',
    order_payment_value: totalCost,
    products: [{ ...PETROLEUM, price: pricePerUnit, quantity: quantity ?? 0 }],
  };
}

const POPUP_NAMES = {
  [StartFuellingTransactionError.IN_USE]: 'fuelling: in use',
  [StartFuellingTransactionError.TECH_PROBLEM]: 'fuelling: tech problem',
  [StartFuellingTransactionError.UNKNOWN]: 'fuelling: unknown',
};

export const trackStartFuellingTransactionError = (
  error: StartFuellingTransactionError,
  buttonTitle: string,
) =>
  Analytics.trackEvent({
    event_name: 'popup action',
    popup_name: POPUP_NAMES[error],
    popup_type: 'error',
    popup_style: 'bottom sheet',
    popup_action_name: 'click: button',
    popup_action_details1: buttonTitle,
  });
