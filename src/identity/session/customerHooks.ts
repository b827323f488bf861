import type { GetProfileQuery } from '@/api/schema';
import type { Answer } from '@/app/cache/answer';

type Profile = NonNullable<GetProfileQuery['profile']>;

/** What measurements may know of a customer. */
export type CustomerProfile = Partial<
  Pick<Profile, 'firstName' | 'lastName' | 'phone' | 'dateOfBirth' | 'genderCode'>
> & { address?: Partial<NonNullable<Profile['address']>> | null };

/**
 * What identity has to know of the customer's account. Features own these, and core may not know features: the
 * start of the app hands them in before the first screen is drawn.
 */
export type CustomerHooks = {
  useProfileState(options: { withUserFeedback: boolean }): { refetch(): Promise<unknown> };
  useEmailStatus(options: { withUserFeedback: boolean }): {
    isVerificationPending: boolean;
    email?: string | null;
    /** Another address, which waits for its confirmation. */
    emailChangeRequest?: string | null;
    refetch(): Promise<unknown>;
  };
  useResendEmailVerification(): {
    handleResendEmailVerification(variables: undefined, onFailure: (error: Error) => void): void;
    isResending: boolean;
    isSentSuccessful: boolean;
  };
  useYeltoQRCodeData(options: { errorMessage?: string }): {
    answer: Answer<{ qrCode: { validUntil?: string | null } | null }>;
  };
  useRegisterNavigation(): {
    handleRegisterNavigation(options?: { navigateViaModal?: boolean }): void;
  };
  /** Nothing for customers without a profile, and until it is loaded. */
  useCustomerProfile(): CustomerProfile | null | undefined;
  useIsUserProfileComplete(): Answer<boolean>;
  usePaymentStatus(): {
    isLoading: boolean;
    paymentStatus: { canPay: boolean; seamlessPay: { canPay: boolean } };
  };
  useFuelStatus(): { isLoading: boolean; hasFuellingSetup: boolean };
  useDigitalPreferences(): { isPreferringDigital: Answer<boolean> };
};

const loaded = { refetch: async () => undefined };

/** An account without surprises, until the features say otherwise. */
let hooks: CustomerHooks = {
  useProfileState: () => loaded,
  useEmailStatus: () => ({ ...loaded, isVerificationPending: false }),
  useResendEmailVerification: () => ({
    handleResendEmailVerification: () => undefined,
    isResending: false,
    isSentSuccessful: false,
  }),
  useYeltoQRCodeData: () => ({ answer: { is: 'none' } }),
  useRegisterNavigation: () => ({ handleRegisterNavigation: () => undefined }),
  useCustomerProfile: () => undefined,
  useIsUserProfileComplete: () => ({ is: 'some', value: false }),
  usePaymentStatus: () => ({
    isLoading: true,
    paymentStatus: { canPay: false, seamlessPay: { canPay: false } },
  }),
  useFuelStatus: () => ({ isLoading: true, hasFuellingSetup: false }),
  useDigitalPreferences: () => ({ isPreferringDigital: { is: 'unknown' } }),
};

export function provideCustomerHooks(provided: Partial<CustomerHooks>): void {
  hooks = { ...hooks, ...provided };
}

export const useProfileState: CustomerHooks['useProfileState'] = (options) =>
  hooks.useProfileState(options);
export const useEmailStatus: CustomerHooks['useEmailStatus'] = (options) =>
  hooks.useEmailStatus(options);
export const useResendEmailVerification: CustomerHooks['useResendEmailVerification'] = () =>
  hooks.useResendEmailVerification();
export const useYeltoQRCodeData: CustomerHooks['useYeltoQRCodeData'] = (options) =>
  hooks.useYeltoQRCodeData(options);
export const useRegisterNavigation: CustomerHooks['useRegisterNavigation'] = () =>
  hooks.useRegisterNavigation();
export const useCustomerProfile: CustomerHooks['useCustomerProfile'] = () =>
  hooks.useCustomerProfile();
export const useIsUserProfileComplete: CustomerHooks['useIsUserProfileComplete'] = () =>
  hooks.useIsUserProfileComplete();
export const usePaymentStatus: CustomerHooks['usePaymentStatus'] = () => hooks.usePaymentStatus();
export const useFuelStatus: CustomerHooks['useFuelStatus'] = () => hooks.useFuelStatus();
export const useDigitalPreferences: CustomerHooks['useDigitalPreferences'] = () =>
  hooks.useDigitalPreferences();
