import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** It covers the app until `hideSplashScreen`. Neither of the two fails. */
export const keepSplashScreen = (): void => void preventAutoHideAsync().catch(() => {});
export const hideSplashScreen = (): void => void hideAsync().catch(() => {});
