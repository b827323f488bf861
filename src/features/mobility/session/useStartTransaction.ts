import { onlineManager, type QueryKey, useMutation } from '@tanstack/react-query';
import { RefusedError } from '@/app/cache/changes/judge';
import { InDoubtError } from '@/app/cache/doOnce';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { useMobilityOnboardingNavigation } from '../activation/useMobilityOnboardingNavigation';
import { getDeviceSignature } from '../device/deviceSignature';
import type { useFindFuelling } from '../fuelling/useFindFuelling';
import type { EnergyStart, EnergyTransaction, SentStart } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { sendAndFind, sendOnce } from './sendOnce';
import { useLostStart } from './useLostStart';

type Options = {
  mutationKey: QueryKey;
  /** Gives the id of the session. */
  send: (start: EnergyStart, encryptedDeviceUniqueId: string) => Promise<string | null | undefined>;
  /** For sessions that can be looked up. Without it a start is sent again, where the customer stands. */
  lookUp?: ReturnType<typeof useFindFuelling>;
  onStarted: () => void;
  /** An `InDoubtError` says that nobody knows whether the session has begun. */
  onFailed: (error: unknown) => void;
};

/** Begins one session at a pump or plug, or finds the one that an earlier press has begun. */
export function useStartTransaction({ mutationKey, send, lookUp, onStarted, onFailed }: Options) {
  const { setUnansweredStart, setCurrentTransaction } = useCurrentEnergyTransaction();
  const lostStart = useLostStart();
  const { navigateToSecuritySetup } = useMobilityOnboardingNavigation();
  const { performOnline } = useOfflineToast();

  const { mutateAsync, isPending } = useMutation({
    mutationKey,
    async mutationFn(start: EnergyStart): Promise<EnergyTransaction> {
      const { encryptedDeviceId } = await getDeviceSignature();
      if (!encryptedDeviceId) throw new Error('This device has no signature');
      const begin = (wanted: SentStart) => {
        const { activatedSocketLabel, energyStationId, energyType } = wanted;
        const sendStart = async () => {
          const transactionId = await send(wanted, encryptedDeviceId);
          if (!transactionId) throw new RefusedError('The server began a session without an id');
          return { transactionId, activatedSocketLabel, energyStationId, energyType };
        };
        return lookUp
          ? sendAndFind(sendStart, () => lookUp.findFuelling(wanted))
          : sendOnce(sendStart);
      };
      // Offline nothing leaves the device, so nothing can begin.
      if (!onlineManager.isOnline()) return begin(start);
      const ofThisKind = lostStart?.energyType === start.energyType ? lostStart : null;
      const isAgain = ofThisKind?.outletId === start.outletId;
      // What the first press has begun may be over by now: a second start would release the pump for whoever comes next.
      const found = isAgain && (await lookUp?.findUntilKnown(ofThisKind));
      if (found) return found;
      const sent = { ...start, formerId: await lookUp?.findFormerId() };
      // Noted before it is sent: the app can be closed before the answer is there.
      setUnansweredStart({ ...sent, askedAt: Date.now() });
      try {
        return await begin(sent);
      } catch (error) {
        if (error instanceof InDoubtError) throw error;
        setUnansweredStart(isAgain ? null : lostStart);
        if (isAgain || !hasType(error, 'other-session')) throw error;
        // The session that is in the way may be one whose answer got lost.
        if (lookUp) {
          const running = await lookUp.findFuelling(ofThisKind ?? start);
          if (running) return running;
        } else if (ofThisKind?.energyStationId === start.energyStationId) {
          // Nothing starts where the customer doesn't stand.
          return await begin(ofThisKind);
        }
        throw error;
      }
    },
    // Also when the screen has gone meanwhile: the session runs.
    onSuccess: setCurrentTransaction,
  });

  const startTransaction = useOneAtATime(async (start: EnergyStart) => {
    try {
      await mutateAsync(start);
    } catch (error) {
      // The key that proved this device is gone, and a new one has to be made known.
      if (hasType(error, 'device-not-enrolled')) navigateToSecuritySetup();
      else onFailed(error);
      return;
    }
    onStarted();
  });
  return {
    // Without a connection nothing is wrong with the pump or plug.
    startTransaction: (start: EnergyStart) =>
      performOnline({ onSuccess: () => startTransaction(start) }),
    isStartingTransaction: isPending,
  };
}

const hasType = (error: unknown, ending: string) =>
  String(getFirstErrorExtensions(error)?.type ?? '').endsWith(`/${ending}`);
