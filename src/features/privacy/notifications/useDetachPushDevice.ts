import { useCallback } from 'react';
import { useNotificareRemoveDevice } from './useNotificareRemoveDevice';

/** For whoever signs out: the next customer must not get the messages of this one. */
export function useDetachPushDevice() {
  const removeDevice = useNotificareRemoveDevice();
  return useCallback(async () => {
    const { push } = await import('@/platform/push');
    // Not one after the other: a slow answer to the first would switch off the messages of the next customer.
    await Promise.all([removeDevice(), push.disableRemoteNotifications()]);
  }, [removeDevice]);
}
