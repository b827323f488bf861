import { useAppStorageString } from '@/app/storage/useAppStorage';
import { usePlatformId } from '@/identity/session/authAccessors';

type MobilitySetupProgress = 'not_started' | 'ongoing' | 'done';

/** Whether this customer is on the way to fuelling and charging, which also leads through the set-up of payment. */
export function useMobilitySetupProgress() {
  const customer = usePlatformId() ?? '';
  const [progress, setProgress] = useAppStorageString(`MOBILITY_SETUP_PROGRESS/${customer}`);
  const setMobilitySetupProgress: (progress: MobilitySetupProgress) => void = setProgress;
  return { isSettingUpMobility: progress === 'ongoing', setMobilitySetupProgress };
}
