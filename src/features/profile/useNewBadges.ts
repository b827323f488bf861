import { useEffect } from 'react';
import { getFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useStore } from '@/app/store/useStore';

/** Points to the web shop, once for each customer who finds it open. The tab bar draws the badges. */
export function useNewBadges(): void {
  useEffect(() => {
    const state = useStore.getState();
    if (state.pektoRemoteConfigFlagState) return;
    if (!getFeatureFlag('pekto') || isPektoInMaintenanceMode()) return;
    state.setShowNewStoreBadge(true);
    state.setPektoRemoteConfigFlagState(true);
  }, []);
}
