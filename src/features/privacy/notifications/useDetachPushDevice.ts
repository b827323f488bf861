import { useCallback } from 'react';
import { useNotificareRemoveDevice } from './useNotificareRemoveDevice';

/** For whoever signs out: the next customer must not get the messages of this one. */
export function useDetachPushDevice() {
  const removeDevice = useNotificareRemoveDevice();
  return useCallback(async () => {
    await removeDevice();
    const { push } = await import('@/platform/push');
    await push.disableRemoteNotifications();
  }, [removeDevice]);
}
