import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useStore } from '@/app/store/useStore';
import { useSetUserError } from '@/app/store/useUserError';
import { signAfterUnlocking } from '@/platform/keyStore';
import { PAYMENTS_KEYS, PAYMENTS_SEAMLESS_PAY_KEYS } from '../data/queryKeys';
import { isBiometricsCancelledByUser, SIGNING_KEY } from '../domain/signingKey';
import { payWithDevice } from './payWithDevice';
import { getValidationError } from './verificationError';

/** The customer hasn't unlocked the device, and knows it. */
class NotUnlockedError extends Error {}

type Texts = {
  /** Shown while the phone asks for face, finger or code. */
  promptMessage: string;
  errorMessage: string;
};

/** Proves with the mailed code that the device's key is the customer's. The code is signed, and never sent itself. */
export function useSeamlessPayVerifyOTP({ promptMessage, errorMessage }: Texts) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const resetSeamlessPayDeactivation = useStore((app) => app.resetSeamlessPayDeactivation);

  const { mutateAsync, isPending, error } = useMutation({
    mutationKey: PAYMENTS_SEAMLESS_PAY_KEYS.verifySeamlessPayOtp,
    async mutationFn(code: string) {
      const signing = await signAfterUnlocking(SIGNING_KEY, code, promptMessage);
      if (!signing.success) throw new NotUnlockedError();
      await payWithDevice({ signedOTP: signing.signature });
    },
    onSuccess: resetSeamlessPayDeactivation,
    onError: () => void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus }),
  });

  /** Answers whether the device may pay from now on. `onVerified` also hears of it when only a retry works. */
  const verifyOTP = async (code: string, onVerified: () => void): Promise<boolean> => {
    try {
      await mutateAsync(code);
    } catch (failure) {
      const isKnown =
        failure instanceof NotUnlockedError ||
        isBiometricsCancelledByUser(failure) ||
        getValidationError(failure) !== undefined;
      if (!isKnown) {
        setUserError({
          error: failure,
          message: errorMessage,
          retryAction: () => void verifyOTP(code, onVerified),
          tracking: { topic: 'failed to verify seamless pay OTP' },
        });
      }
      return false;
    }
    onVerified();
    return true;
  };
  return { verifyOTP, isLoadingVerifyOTP: isPending, validationError: getValidationError(error) };
}
