import { useCallback, useRef, useState } from 'react';
import { Analytics } from '@/identity/analytics/analytics';
import type { Permission, PermissionResult } from '@/platform/permissionResult';
import { isPermissionGranted } from './permissionTests';

/**
 * Looks at a permission and asks the customer when that is still possible; analytics hears the answer
 * under the given name. Nothing when the system fails to tell.
 */
export async function validatePermission(
  permission: Permission,
  trackingName: string,
): Promise<PermissionResult | undefined> {
  try {
    const current = await permission.check();
    if (current !== 'denied') return current;
    const answer = await permission.request();
    Analytics.trackEvent({
      event_name: `runtime permission ${isPermissionGranted(answer) ? 'accepted' : 'denied'}`,
      runtime_permission: trackingName,
    });
    return answer;
  } catch {
    return undefined;
  }
}

/** The same for a screen, which keeps the result of the latest look. */
export function usePermission(permission: Permission, trackingName: string) {
  const [status, setStatus] = useState<PermissionResult>();
  const [loading, setLoading] = useState(false);
  const latest = useRef(0);

  const validate = useCallback(async () => {
    const run = ++latest.current;
    setLoading(true);
    const result = await validatePermission(permission, trackingName);
    if (run === latest.current) {
      setStatus(result);
      setLoading(false);
    }
    return result;
  }, [permission, trackingName]);

  return { status, loading, validate };
}
