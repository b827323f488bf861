import { Platform } from 'react-native';
import { reloadApp } from '@/platform/reloadApp';
import { openAppStore } from './openAppStore';

/** Phones get a new version from their store, browsers with the page. */
export const updateApp = (): void => {
  if (Platform.OS === 'web') reloadApp();
  else void openAppStore();
};
