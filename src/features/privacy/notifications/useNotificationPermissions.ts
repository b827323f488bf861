import { useCallback, useState } from 'react';
import { isPermissionGranted } from '@/app/device/permissionTests';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import type { PermissionResult } from '@/platform/permissionResult';
import { notificationPermission } from '@/platform/permissions';

/** Looked up again at each return to the app: the customer may have been in the system's settings. */
export function useNotificationPermissions() {
  const [status, setStatus] = useState<PermissionResult>();
  const look = useCallback(() => void notificationPermission.check().then(setStatus), []);
  useForegroundEffect(look);
  return { isLoading: status === undefined, hasPermission: isPermissionGranted(status) };
}
