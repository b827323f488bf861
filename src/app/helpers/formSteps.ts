/** How analytics numbers and names the steps of the forms that several features share. */

export const AddressFormSteps = { EnterAddressInfoStep: 1, SubmitAddressInfoStep: 2 } as const;

export const AddressFormStepNames = {
  EnterAddressInfoName: 'enter address info',
  SubmitAddressInfoName: 'submit address info',
} as const;

/**
 * Takes its numbers from the address form, so that both count alike: entering is 1 and submitting
 * is 2.
 */
export const OnboardingSetupSteps = {
  EnterAddressInfo: AddressFormSteps.EnterAddressInfoStep,
  FormSubmitAddressInfo: AddressFormSteps.SubmitAddressInfoStep,
} as const;
/**
 * The union 1 | 2, read from the values, so a step added there widens it too.
 */
export type OnboardingSetupStep = (typeof OnboardingSetupSteps)[keyof typeof OnboardingSetupSteps];

/**
 * Whatever isn't the first step gets the submit name, so a third step would need a branch of its
 * own.
 */
export const getOnboardingSetupStepName = (step: OnboardingSetupStep) =>
  step === OnboardingSetupSteps.EnterAddressInfo
    ? AddressFormStepNames.EnterAddressInfoName
    : AddressFormStepNames.SubmitAddressInfoName;

export const PaymentSetupSteps = { SelectAccountType: 1, EnterAccountDetails: 2 } as const;
export type PaymentSetupStep = (typeof PaymentSetupSteps)[keyof typeof PaymentSetupSteps];

export const getPaymentSetupStepName = (step: PaymentSetupStep) =>
  step === PaymentSetupSteps.SelectAccountType ? 'select account type' : 'enter account details';
