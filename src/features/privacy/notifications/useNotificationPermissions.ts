import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { isPermissionGranted } from '@/app/device/permissionTests';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { askForPermission } from '@/app/device/usePermission';
import { openAppSettings } from '@/platform/appSettings';
import type { PermissionResult } from '@/platform/permissionResult';
import { notificationPermission } from '@/platform/permissions';

type Options = {
  /** Whether somebody who has refused for good is led to the settings of the device when they are asked again. */
  enableGoToSettings?: boolean;
  /** Once for each request, also when the customer allows it later, in the settings of the device. */
  onGranted?: () => void;
};

/** Nothing is true before the first look. */
const readStatus = (status: PermissionResult | undefined) => ({
  hasPermission: isPermissionGranted(status),
  hasBlockedPermission: status === 'blocked',
  hasDeniedPermission: status === 'denied',
});

/** All who follow the permission. What the customer answers on one screen holds for the whole app at once. */
const followers = new Set<(status: PermissionResult) => void>();

/**
 * Whether the customer lets the app show notifications, and the way to ask for it. Looked up again at each return to
 * the app: the customer may have been in the settings of the device.
 */
export function useNotificationPermissions({
  enableGoToSettings = false,
  onGranted,
}: Options = {}) {
  const [status, setStatus] = useState<PermissionResult>();
  const [requests, setRequests] = useState(0);
  /** How many of them have led to the permission. */
  const answered = useRef(0);
  const look = useCallback(() => void notificationPermission.check().then(setStatus), []);
  useForegroundEffect(look);
  useEffect(() => {
    followers.add(setStatus);
    return () => void followers.delete(setStatus);
  }, []);

  const tellGranted = useEffectEvent(() => onGranted?.());
  const { hasPermission } = readStatus(status);
  useEffect(() => {
    if (!hasPermission || answered.current === requests) return;
    answered.current = requests;
    tellGranted();
  }, [hasPermission, requests]);

  const requestNotificationPermission = useCallback(async () => {
    setRequests((count) => count + 1);
    if (status !== 'denied') {
      if (status === 'blocked' && enableGoToSettings) await openAppSettings();
      return readStatus(status);
    }
    const answer = await askForPermission(notificationPermission, 'notifications');
    followers.forEach((tell) => tell(answer));
    // The system has refused without a question, or for good: only there it can be changed.
    if (answer === 'blocked') await openAppSettings();
    return readStatus(answer);
  }, [status, enableGoToSettings]);

  return { isLoading: status === undefined, ...readStatus(status), requestNotificationPermission };
}
