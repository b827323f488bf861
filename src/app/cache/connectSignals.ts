import { focusManager, onlineManager } from '@tanstack/react-query';
import { Tracing } from '@/identity/tracing/tracing';
import { followNetwork } from '@/platform/network';
import { followAppState } from '../device/appLifecycle';

/** Offline, requests wait; back online or in the foreground, what is shown and old is fetched again. */
export function initialize(): void {
  // Until the device knows better, requests would only fail.
  onlineManager.setOnline(false);
  onlineManager.setEventListener((setOnline) =>
    followNetwork(({ connectionType, isConnected, isInternetReachable }) => {
      const hasInternet = isInternetReachable === true;
      Tracing.breadcrumb('network state change', 'connection', {
        connectionType,
        isConnected,
        hasInternet,
      });
      setOnline(hasInternet);
    }),
  );
  focusManager.setEventListener((setFocused) =>
    followAppState((state) => setFocused(state === 'active')),
  );
}
