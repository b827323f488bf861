import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import type { Permission, PermissionResult } from './permissionResult';

export { photoLibraryPermission } from './permissionResult';

type Answer = { granted: boolean; canAskAgain: boolean };

const readAnswer = ({ granted, canAskAgain }: Answer): PermissionResult => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

export const cameraPermission: Permission = {
  check: async () => readAnswer(await Camera.getCameraPermissionsAsync()),
  request: async () => readAnswer(await Camera.requestCameraPermissionsAsync()),
};

/** Android lets the customer grant the rough position only. */
const readLocation = (answer: Location.LocationPermissionResponse): PermissionResult =>
  answer.granted && answer.android?.accuracy === 'coarse' ? 'limited' : readAnswer(answer);

export const locationPermission: Permission = {
  check: async () => readLocation(await Location.getForegroundPermissionsAsync()),
  request: async () => readLocation(await Location.requestForegroundPermissionsAsync()),
};

/** Nothing shows notifications yet: see `systemNotifications.ts`. */
export const notificationPermission: Permission = {
  check: async () => 'unavailable',
  request: async () => 'unavailable',
};
