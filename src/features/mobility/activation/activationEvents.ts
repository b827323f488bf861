/*
 * Reports the presses and popups of the mobility set-up to analytics, with the variable parts of
 * each event worked out from the outcome or the button pressed.
 */
import { Analytics } from '@/identity/analytics/analytics';

/** `detail` is the key of the pressed button's text. */
export const trackMobilityActivateAction = (detail: string) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: activate fuelling and charging mobility',
    interaction_details1: detail,
  });

type Press = {
  /** The customer goes on; else they come back to it later. */
  isConfirm: boolean;
  /**
   * The onboarding screen passes the translated label here, not its key.
   */
  buttonText: string;
};

/**
 * Putting it off is reported as `click: fuelling and charging onboarding button`.
 */
export const trackMobilityOnboardingScreenAction = ({ isConfirm, buttonText }: Press) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: `click: fuelling and charging onboarding ${isConfirm ? 'confirm' : 'button'}`,
    interaction_details1: buttonText,
  });

/**
 * Shared by impression and action, so that both name the same popup, such as `mobility: activation
 * failed`.
 */
const resultPopup = (isSuccess: boolean) => ({
  popup_name: `mobility: activation ${isSuccess ? 'success' : 'failed'}`,
  popup_type: 'information',
  popup_style: 'overlay',
});

export const trackMobilityActivationResult = (isSuccess: boolean) =>
  Analytics.trackEvent({ event_name: 'popup impression', ...resultPopup(isSuccess) });

export const trackMobilityActivationResultConfirm = (isSuccess: boolean, buttonText: string) =>
  Analytics.trackEvent({
    event_name: 'popup action',
    ...resultPopup(isSuccess),
    popup_action_name: isSuccess ? 'click: button' : 'click: confirm',
    popup_action_details1: buttonText,
  });
