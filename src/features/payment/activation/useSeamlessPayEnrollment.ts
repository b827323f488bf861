import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../data/queryKeys';
import { enrolDeviceInSeamlessPayDocument } from '../operations';

/** Shows the server the device's key. It then mails the customer a code, which has to be signed with that key. */
export function useSeamlessPayEnrollment({ errorMessage }: { errorMessage: string }) {
  const setUserError = useSetUserError();
  const { mutateAsync, isPending } = useCreateMutation({
    document: enrolDeviceInSeamlessPayDocument,
    mutationKey: PAYMENTS_SEAMLESS_PAY_KEYS.seamlessPayEnrollment,
    getVariables: (seamlessPayPublicKey: string) => ({
      seamlessPayPublicKey,
      appSignature: getTechnicalContext(),
      createdAt: new Date().toISOString(),
    }),
  });
  /** Answers whether a code is on its way. */
  const enrollDevice = async (publicKey: string): Promise<boolean> => {
    const tell = (error: unknown) =>
      setUserError({
        error,
        message: errorMessage,
        retryAction: () => void enrollDevice(publicKey),
        tracking: { topic: 'failed to enroll device in seamless pay' },
      });
    try {
      const { enrolDeviceInSeamlessPay: answer } = await mutateAsync(publicKey);
      if (answer?.result !== true) tell(new Error('The server did not enrol the device'));
      return answer?.result === true;
    } catch (error) {
      tell(error);
      return false;
    }
  };
  return { enrollDevice, isLoadingEnrollDeviceInSeamlessPay: isPending };
}
