/*
 * Turns what a customer does around a partner's shop into analytics events. The exported functions
 * are thin: they fix the wording of one event and either pass it through a private builder or
 * spread a shared set of fields, after which Analytics.trackEvent receives the result. Nothing is
 * kept between calls, so the caller decides when and how often an event counts.
 */
import { getOnboardingSetupStepName, type OnboardingSetupStep } from '@/app/helpers/formSteps';
import { Analytics } from '@/identity/analytics/analytics';

/**
 * Without an env_brand the key is left out altogether, since spreading false adds nothing.
 */
const interaction = (interaction_name: string, event_details1: string, env_brand?: string) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name,
    event_details1,
    ...(env_brand !== undefined && { env_brand }),
  });

export const trackUserOpenPartner = (slug: string) =>
  interaction('click: partner store open', 'open', slug);
export const trackUserClosePartner = (slug: string) =>
  interaction('click: partner store close', 'close', slug);
export const trackUsersOnboardingConfirm = (label: string) =>
  interaction('click: onboarding confirm', label);
export const trackUserOnboardingClose = (label: string) =>
  interaction('click: onboarding close', label);

/**
 * Only builds the fields and tracks nothing, so that the error event can add its message to the
 * same form fields that the submit event has.
 */
const addressForm = (event_name: string, step: OnboardingSetupStep) => ({
  event_name,
  form_name: 'address completion',
  form_step_number: step,
  form_step_name: getOnboardingSetupStepName(step),
});

export const trackUserSubmitAddressForm = (step: OnboardingSetupStep) =>
  Analytics.trackEvent(addressForm('form submit', step));
export const trackUserErrorAddressForm = (form_error_message: string, step: OnboardingSetupStep) =>
  Analytics.trackEvent({ ...addressForm('form error', step), form_error_message });

/**
 * Callers pass the popup name without its prefix: a rejected merge ends up as 'partner store:
 * reject account merge' with 'no button' as its details.
 */
const answer = (popup_name: string, popup_action_name: string, popup_action_details1: string) =>
  Analytics.trackEvent({
    event_name: 'popup action',
    popup_name: `partner store: ${popup_name}`,
    popup_type: 'confirmation request',
    popup_style: 'overlay',
    popup_action_name,
    popup_action_details1,
  });

export const trackUserResponseAccountMergePartner = (isAccepted: boolean) =>
  answer(
    `${isAccepted ? 'accept' : 'reject'} account merge`,
    'click: button',
    `${isAccepted ? 'yes' : 'no'} button`,
  );
/**
 * Both consent answers share one popup name, so only the action and its details tell them apart.
 * For the account merge the name differs too.
 */
export const trackUserGiveConsentPartner = () =>
  answer('accept data sharing', 'click: confirm', 'give consent button');
export const trackUserDeclineConsentPartner = () =>
  answer('accept data sharing', 'click: cancel', 'decline consent button');

/**
 * Shared by the impression, confirmation and cancel events, so that all three carry the same popup
 * name.
 */
const LEAVING = {
  popup_name: 'partner store: open url in a browser',
  popup_type: 'confirmation request',
  popup_style: 'bottom sheet',
};

export const trackPopupLeavingYeltoImpressionEvent = (externalUrl: string) =>
  Analytics.trackEvent({
    event_name: 'popup impression',
    ...LEAVING,
    popup_action_details2: externalUrl,
  });
export const trackPopupLeavingYeltoConfirmationEvent = (externalUrl: string, action: string) =>
  Analytics.trackEvent({
    event_name: 'popup action',
    popup_action_name: 'click: confirm',
    ...LEAVING,
    popup_action_details1: action,
    popup_action_details2: externalUrl,
  });
export const trackPopupLeavingYeltoCancelEvent = (externalUrl: string, action: string) =>
  Analytics.trackEvent({
    event_name: 'popup close',
    popup_action_name: 'click: cancel',
    ...LEAVING,
    popup_action_details1: action,
    popup_action_details2: externalUrl,
  });
