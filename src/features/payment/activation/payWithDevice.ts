import { RefusedError } from '@/app/cache/changes/judge';
import { defineSave } from '@/app/cache/defineSave';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { layStatus } from '../data/layStatus';
import { PAYMENTS_KEYS } from '../data/queryKeys';
import { getPaymentStatusDocument, verifySeamlessPayOTPDocument } from '../operations';

/** Makes this device the one that pays. It has signed the mailed code. */
export const payWithDevice = defineSave<{ signedOTP: string }, true>({
  name: 'payment.payWithDevice',
  async send({ signedOTP }, { request, madeAt }) {
    const { verifySeamlessPayOTP: answer } = await request(verifySeamlessPayOTPDocument, {
      signedOTP,
      appSignature: getTechnicalContext(),
      createdAt: new Date(madeAt).toISOString(),
    });
    if (answer?.result !== true) throw new RefusedError('The server did not verify the code');
    return true;
  },
  async find(_input, { request }) {
    const { paymentStatus } = await request(getPaymentStatusDocument, {});
    return paymentStatus?.seamlessPay.isDeviceRegistered || undefined;
  },
  outdates: () => [PAYMENTS_KEYS.paymentStatus],
}).showIn(PAYMENTS_KEYS.paymentStatus, (answer) => {
  // Who has linked no account yet has a device that could pay, and no more.
  const canPay = answer.paymentStatus?.canPay ?? false;
  return layStatus(answer, {
    seamlessPay: {
      canPay,
      canActivate: false,
      canPayWithOtherDeviceOnly: false,
      isSeamlessPayUser: canPay,
      isDeviceRegistered: true,
    },
  });
});
