/*
 * Reports two moments of the address form to analytics: the form coming to the front, and an
 * address being submitted. The second is sent after a save and also when the customer accepts a
 * suggested address.
 */
import { AddressFormStepNames, AddressFormSteps } from '@/app/helpers/formSteps';
import { Analytics } from '@/identity/analytics/analytics';

export const trackAddressForm = () =>
  Analytics.trackEvent({
    event_name: 'form step',
    form_name: 'address completion',
    form_step_number: AddressFormSteps.EnterAddressInfoStep,
    form_step_name: AddressFormStepNames.EnterAddressInfoName,
  });

export const trackAddressSubmit = () =>
  Analytics.trackEvent({
    event_name: 'form submit',
    form_name: 'address change',
    form_step_number: AddressFormSteps.SubmitAddressInfoStep,
    form_step_name: AddressFormStepNames.SubmitAddressInfoName,
  });
