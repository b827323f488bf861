import { useSyncExternalStore } from 'react';
import { RemoteConfig } from './RemoteConfig';

/** Reads something simple from the configuration and draws again only when that has changed. */
export const useRemoteConfig = <Value extends string | number | boolean>(
  read: () => Value,
): Value => useSyncExternalStore(RemoteConfig.subscribe, read, read);
