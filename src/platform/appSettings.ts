import { Linking } from 'react-native';

/** The app's own page in the settings of the device. */
export const openAppSettings = (): Promise<void> => Linking.openSettings().catch(() => {});

export const canOpenAppSettings = true;
