import {
  AddressFormSteps,
  getOnboardingSetupStepName,
  type OnboardingSetupStep,
} from '@/app/helpers/formSteps';
import { Analytics } from '@/identity/analytics/analytics';

const { EnterAddressInfoStep, SubmitAddressInfoStep } = AddressFormSteps;

const describeForm = (step: OnboardingSetupStep) => ({
  form_name: 'add alternative address',
  form_step_number: step,
  form_step_name: getOnboardingSetupStepName(step),
});

export const trackAddressForm = () =>
  Analytics.trackEvent({ event_name: 'form step', ...describeForm(EnterAddressInfoStep) });

export const trackAddressSubmit = () =>
  Analytics.trackEvent({ event_name: 'form submit', ...describeForm(SubmitAddressInfoStep) });

/** What the customer gets to read, by field: while they fill in the form, or when they save it. */
export const trackAddressErrors = (errors: Record<string, string>, isSubmit: boolean) => {
  const step = isSubmit ? SubmitAddressInfoStep : EnterAddressInfoStep;
  for (const [field, message] of Object.entries(errors)) {
    Analytics.trackEvent({
      event_name: 'form error',
      ...describeForm(step),
      form_error_message: `${field}: ${message}`,
    });
  }
};
