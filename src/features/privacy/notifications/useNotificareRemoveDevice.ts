import { useCallback } from 'react';
import { env } from '@/app/buildSettings';
import { isYes } from '@/app/cache/answer';
import { useCommand } from '@/app/cache/useRequest';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useIsUserProfileComplete } from '@/features/profile';
import { Tracing } from '@/identity/tracing/tracing';
import { notificareRemoveDeviceDocument } from '../operations';

/** Takes this device away from the customer at the back end. Fails when the back end does. */
export function useNotificareRemoveDevice() {
  const isProfileComplete = isYes(useIsUserProfileComplete());
  const hasNotifications = useFeatureFlag('notificare');
  const request = useCommand(notificareRemoveDeviceDocument);

  return useCallback(async () => {
    if (env.isDebugBuild || !isProfileComplete || !hasNotifications) return;
    const { push } = await import('@/platform/push');
    const device = push.getCurrentDevice();
    if (!device) return;
    Tracing.breadcrumb('removeDevice', 'notificare');
    try {
      await request({ deviceId: device.id });
    } catch (error) {
      traceRequestError(error);
      throw error;
    }
  }, [isProfileComplete, hasNotifications, request]);
}
