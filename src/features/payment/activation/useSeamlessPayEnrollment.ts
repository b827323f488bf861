import { useMutation } from '@tanstack/react-query';
import { RefusedError } from '@/app/cache/changes/judge';
import { defineSave } from '@/app/cache/defineSave';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../data/queryKeys';
import { enrolDeviceInSeamlessPayDocument } from '../operations';

const enrolDevice = defineSave<{ publicKey: string }, true>({
  name: 'payment.enrolDevice',
  async send({ publicKey }, { request }) {
    const { enrolDeviceInSeamlessPay: answer } = await request(enrolDeviceInSeamlessPayDocument, {
      seamlessPayPublicKey: publicKey,
      appSignature: getTechnicalContext(),
      createdAt: new Date().toISOString(),
    });
    if (answer?.result !== true) throw new RefusedError('The server did not enrol the device');
    return true;
  },
  // Nobody can tell whether a mail has left. The code of the last one counts.
  find: 'sendAgain',
  outdates: () => [],
});

/** Shows the server the device's key. It then mails the customer a code, which has to be signed with that key. */
export function useSeamlessPayEnrollment({ errorMessage }: { errorMessage: string }) {
  const setUserError = useSetUserError();
  const { mutateAsync, isPending } = useMutation({
    mutationKey: PAYMENTS_SEAMLESS_PAY_KEYS.seamlessPayEnrollment,
    mutationFn: enrolDevice,
  });
  /** Answers whether a code is on its way. */
  const enrollDevice = async (publicKey: string): Promise<boolean> => {
    try {
      return await mutateAsync({ publicKey });
    } catch (error) {
      setUserError({
        error,
        message: errorMessage,
        retryAction: () => void enrollDevice(publicKey),
        tracking: { topic: 'failed to enroll device in seamless pay' },
      });
      return false;
    }
  };
  return { enrollDevice, isLoadingEnrollDeviceInSeamlessPay: isPending };
}
