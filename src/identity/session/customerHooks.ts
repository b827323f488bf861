/**
 * What identity has to know of the customer's account. Features own these, and core may not know features: the
 * start of the app hands them in before the first screen is drawn.
 */
export type CustomerHooks = {
  useProfileState(options: { withUserFeedback: boolean }): { refetch(): Promise<unknown> };
  useEmailStatus(options: { withUserFeedback: boolean }): {
    isVerificationPending: boolean;
    refetch(): Promise<unknown>;
  };
  useResendEmailVerification(): {
    handleResendEmailVerification(
      variables: undefined,
      onClientError: (error: Error) => void,
    ): void;
    isResending: boolean;
    isSentSuccessful: boolean;
  };
  useYeltoQRCodeData(options: { errorMessage?: string }): {
    isLoading: boolean;
    qrCode?: { validUntil?: string | null } | null;
  };
  useRegisterNavigation(): {
    handleRegisterNavigation(options?: { navigateViaModal?: boolean }): void;
  };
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
  useYeltoQRCodeData: () => ({ isLoading: false }),
  useRegisterNavigation: () => ({ handleRegisterNavigation: () => undefined }),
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
