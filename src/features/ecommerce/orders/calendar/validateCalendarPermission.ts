import { Analytics } from '@/identity/analytics/analytics';
import { requestCalendarPermission } from '@/platform/calendar';
import type { PermissionResult } from '@/platform/permissionResult';

/** Asks the customer for the calendar. Granted in part is enough. */
export async function validateCalendarPermission(): Promise<PermissionResult> {
  try {
    const result = await requestCalendarPermission();
    const isGranted = result === 'granted' || result === 'limited';
    Analytics.trackEvent({
      event_name: isGranted ? 'runtime permission accepted' : 'runtime permission denied',
      runtime_permission: 'calendar',
    });
    return isGranted ? 'granted' : result;
  } catch {
    return 'unavailable';
  }
}
