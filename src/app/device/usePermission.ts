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
    return current === 'denied' ? await askForPermission(permission, trackingName) : current;
  } catch {
    return undefined;
  }
}

const questions = new WeakMap<Permission, Promise<PermissionResult>>();

/** A map and its screen may both want to know: the customer is asked once. */
export function askForPermission(
  permission: Permission,
  trackingName: string,
): Promise<PermissionResult> {
  const question =
    questions.get(permission) ??
    permission
      .request()
      .then((answer) => {
        Analytics.trackEvent({
          event_name: `runtime permission ${isPermissionGranted(answer) ? 'accepted' : 'denied'}`,
          runtime_permission: trackingName,
        });
        return answer;
      })
      .finally(() => questions.delete(permission));
  questions.set(permission, question);
  return question;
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
