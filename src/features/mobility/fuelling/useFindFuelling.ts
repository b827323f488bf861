import { InDoubtError, lookUntilKnown } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { getDeviceSignature } from '../device/deviceSignature';
import { getFuelStatusDocument, getTransactionStatusDocument } from '../operations';
import { isBegunBy } from '../pumps/transaction/useFuellingSession';
import { LONGEST_START } from '../session/sendOnce';
import type { EnergyTransaction, SentStart, UnansweredStart } from '../state/mobilityStore';

/** Asks the server what a start came to whose answer got lost. Nothing is started for it. */
export function useFindFuelling() {
  const getStatus = useRequest(getFuelStatusDocument);
  const getLast = useRequest(getTransactionStatusDocument);

  /** To be noted before a start: whatever is there already can't come from it. */
  const findFormerId = async (): Promise<string | null | undefined> => {
    try {
      return (await getLast({})).transactionStatus?.transactionId ?? null;
    } catch (error) {
      if (error instanceof InDoubtError) throw error;
      return undefined;
    }
  };

  /** The fuelling that this device runs, at whichever pump, or what the start came to if that is over by now. */
  const findFuelling = async (start: SentStart): Promise<EnergyTransaction | undefined> => {
    const { encryptedDeviceId } = await getDeviceSignature();
    const [{ fuelStatus }, { transactionStatus: last }] = await Promise.all([
      getStatus({ encryptedDeviceUniqueId: encryptedDeviceId }),
      getLast({}),
    ]);
    const { busyTransactionId: runningId, busyTransactionIdInitiatedFromDeviceId: device } =
      fuelStatus ?? {};
    const isOurs = runningId
      ? device === getTechnicalContext().deviceId
      : last && isBegunBy(last, { pumpId: start.outletId, formerId: start.formerId });
    const transactionId = runningId ?? last?.transactionId;
    if (!isOurs || !transactionId) return undefined;
    const { activatedSocketLabel, energyStationId, energyType } = start;
    const pump = last?.transactionId === transactionId ? last.pump?.number : null;
    return {
      transactionId,
      activatedSocketLabel: pump ? String(pump) : activatedSocketLabel,
      energyStationId,
      energyType,
    };
  };
  const findUntilKnown = (lost: UnansweredStart) =>
    lookUntilKnown(() => findFuelling(lost), { overAt: lost.askedAt + LONGEST_START });
  return { findFormerId, findFuelling, findUntilKnown };
}
