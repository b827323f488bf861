import {
  getPaymentSetupStepName,
  type PaymentSetupStep,
  PaymentSetupSteps,
} from '@/app/helpers/formSteps';

/** A first account is linked, or another one takes the place of the linked one. Names texts and events too. */
export type AccountOperation = 'LinkAccount' | 'ChangeAccount';

/** How analytics knows a step of the request. */
export const getFormEventData = (operation: AccountOperation, formStep: PaymentSetupStep) => ({
  form_name: operation === 'ChangeAccount' ? 'payment account change' : 'payment account setup',
  form_step_number: formStep,
  form_step_name: getPaymentSetupStepName(formStep),
});

/** The step that ends at the bank. */
export const getAccountStepData = (operation: AccountOperation) => ({
  ...getFormEventData(operation, PaymentSetupSteps.EnterAccountDetails),
  form_details1: 'user is payment account owner',
});
