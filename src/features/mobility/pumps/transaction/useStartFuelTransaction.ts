import { useMutation } from '@tanstack/react-query';
import { RefusedError } from '@/app/cache/changes/judge';
import { doOnce } from '@/app/cache/doOnce';
import { useCommand, useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { getDeviceSignature, signWithDeviceKey } from '../../device/deviceSignature';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { useFindFuelling } from '../../fuelling/useFindFuelling';
import {
  getTransactionNonceDocument,
  getTransactionStatusDocument,
  startFuelTransactionDocument,
} from '../../operations';
import { LONGEST_START } from '../../session/sendOnce';
import { isBegunBy } from './useFuellingSession';

export type FuelStart = {
  locationId: string;
  locationName: string;
  locationAddress: string;
  pumpId: string;
  pumpNumber: number;
};

/** Begins one fuelling, or fails at once: nothing may flow after the customer has gone. */
export function useStartFuelTransaction() {
  const getNonce = useRequest(getTransactionNonceDocument);
  const start = useCommand(startFuelTransactionDocument);
  const getStatus = useRequest(getTransactionStatusDocument);
  const { findFormerId } = useFindFuelling();

  return useMutation({
    mutationKey: MOBILITY_FUELING_KEYS.startFuelTransaction,
    async mutationFn(place: FuelStart) {
      const [{ transactionNonce }, formerId] = await Promise.all([getNonce({}), findFormerId()]);
      const nonce = transactionNonce?.nonce;
      if (!nonce) throw new RefusedError('The server gave nothing to sign');
      const appSignature = getTechnicalContext();
      await getDeviceSignature();
      const signed = [place.locationId, place.pumpId, appSignature.deviceId, nonce].join('/');
      const sign = await signWithDeviceKey(signed);

      const send = async () => {
        const { startFuelTransaction: answer } = await start({
          fuelTransactionStartRequestArgs: { ...place, nonce, appSignature, sign },
        });
        if (!answer?.transactionId) throw new RefusedError('The server began nothing to follow');
        return { transactionId: answer.transactionId, interval: answer.pollingIntervalMs };
      };
      const findBegun = async () => {
        const { transactionStatus: session } = await getStatus({});
        const isBegun = session && isBegunBy(session, { pumpId: place.pumpId, formerId });
        return isBegun ? { transactionId: session.transactionId, interval: null } : undefined;
      };
      return doOnce(send, findBegun, { overAt: Date.now() + LONGEST_START });
    },
  });
}
