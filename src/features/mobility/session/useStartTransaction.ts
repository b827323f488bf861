import { onlineManager, type QueryKey, useMutation } from '@tanstack/react-query';
import { RefusedError } from '@/app/cache/changes/judge';
import { InDoubtError } from '@/app/cache/doOnce';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { useMobilityOnboardingNavigation } from '../activation/useMobilityOnboardingNavigation';
import { getDeviceSignature } from '../device/deviceSignature';
import type { EnergyStart, EnergyTransaction } from '../state/mobilityStore';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { sendOnce } from './sendOnce';
import { useLostStart } from './useLostStart';

type Options = {
  mutationKey: QueryKey;
  /** Gives the id of the session. */
  send: (start: EnergyStart, encryptedDeviceUniqueId: string) => Promise<string | null | undefined>;
  onStarted: () => void;
  /** An `InDoubtError` says that nobody knows whether the session has begun. */
  onFailed: (error: unknown) => void;
};

/** Begins one session at a pump or plug, or finds the one that an earlier press has begun. */
export function useStartTransaction({ mutationKey, send, onStarted, onFailed }: Options) {
  const { setUnansweredStart, setCurrentTransaction } = useCurrentEnergyTransaction();
  const lostStart = useLostStart();
  const { navigateToSecuritySetup } = useMobilityOnboardingNavigation();
  const { performOnline } = useOfflineToast();

  const { mutateAsync, isPending } = useMutation({
    mutationKey,
    async mutationFn(start: EnergyStart): Promise<EnergyTransaction> {
      const { encryptedDeviceId } = await getDeviceSignature();
      if (!encryptedDeviceId) throw new Error('This device has no signature');
      const begin = async (wanted: EnergyStart) => {
        const { activatedSocketLabel, energyStationId, energyType } = wanted;
        const transactionId = await sendOnce(async () => {
          const id = await send(wanted, encryptedDeviceId);
          if (!id) throw new RefusedError('The server began a session without an id');
          return id;
        });
        return { transactionId, activatedSocketLabel, energyStationId, energyType };
      };
      // Offline nothing leaves the device, so nothing can begin.
      if (!onlineManager.isOnline()) return begin(start);
      // Noted before it is sent: the app can be closed before the answer is there.
      setUnansweredStart({ ...start, askedAt: Date.now() });
      try {
        return await begin(start);
      } catch (error) {
        if (error instanceof InDoubtError) throw error;
        const earlier = lostStart?.outletId === start.outletId ? null : lostStart;
        setUnansweredStart(earlier);
        // The session that is in the way can only be the one whose answer got lost.
        if (earlier?.energyType === start.energyType && hasType(error, 'other-session'))
          return await begin(earlier);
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
