import * as Brightness from 'expo-brightness';

/** Of the app's own window, from 0 to 1. Each may fail. */
export const brightness = {
  read: Brightness.getBrightnessAsync,
  set: Brightness.setBrightnessAsync,
  /** Only Android knows a brightness that the system decides on. */
  followSystem: Brightness.restoreSystemBrightnessAsync,
};
