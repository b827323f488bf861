import { useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { getDeviceSignature } from '../device/deviceSignature';
import { getFuelStatusDocument } from '../operations';
import type { UnansweredStart } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';

/** Takes up the fuelling whose start was never answered, if it runs. Nothing is started for it. */
export function useFindFuelling() {
  const ask = useRequest(getFuelStatusDocument);
  const { setCurrentTransaction } = useCurrentEnergyTransaction();
  return async ({ activatedSocketLabel, energyStationId, energyType }: UnansweredStart) => {
    const { encryptedDeviceId } = await getDeviceSignature();
    const answer = await ask({ encryptedDeviceUniqueId: encryptedDeviceId }).catch(() => null);
    const { busyTransactionId: transactionId, busyTransactionIdInitiatedFromDeviceId: device } =
      answer?.fuelStatus ?? {};
    if (transactionId && device === getTechnicalContext().deviceId)
      setCurrentTransaction({ transactionId, activatedSocketLabel, energyStationId, energyType });
  };
}
