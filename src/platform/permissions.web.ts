import { BUILD_VALUES } from './buildValues';
import type { Permission, PermissionResult } from './permissionResult';

export { photoLibraryPermission } from './permissionResult';

const RESULTS = { granted: 'granted', denied: 'blocked', prompt: 'denied' } as const;

/** A browser that won't tell may still ask when the time comes. */
async function query(name: string): Promise<PermissionResult> {
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    return RESULTS[state];
  } catch {
    return 'denied';
  }
}

/** Browsers ask when the camera is first used. */
export const cameraPermission: Permission = {
  check: async () => (navigator.mediaDevices ? query('camera') : 'unavailable'),
  async request() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      stream.getTracks().forEach((track) => track.stop());
      return 'granted';
    } catch (error) {
      return error instanceof DOMException && error.name === 'NotFoundError'
        ? 'unavailable'
        : query('camera');
    }
  },
};

export const locationPermission: Permission = {
  check: async () => (navigator.geolocation ? query('geolocation') : 'unavailable'),
  request: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve('granted'),
        // Also without a position the question has been answered.
        () => resolve(query('geolocation')),
        { maximumAge: Infinity, timeout: 10_000 },
      ),
    ),
};

/** Only the local back end sends messages: see `push.ts`. Nobody is asked to allow what never comes. */
const hasPushService = (BUILD_VALUES.api || 'Local') === 'Local';

export const notificationPermission: Permission = {
  check: async () =>
    hasPushService && 'Notification' in globalThis ? query('notifications') : 'unavailable',
  async request() {
    await Notification.requestPermission();
    return query('notifications');
  },
};
