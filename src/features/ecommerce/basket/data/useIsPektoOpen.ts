import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useIsUserRegistered } from '@/identity/session/authAccessors';

/** Whether this customer has a basket at all: only who is registered, while the web shop is on. */
export function useIsPektoOpen() {
  const isOn = useFeatureFlag('pekto');
  const isInMaintenance = useRemoteConfig(isPektoInMaintenanceMode);
  const isRegistered = useIsUserRegistered();
  return isRegistered && isOn && !isInMaintenance;
}
