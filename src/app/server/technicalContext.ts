import { Platform } from 'react-native';
import {
  getApplicationId,
  getApplicationName,
  getDeviceId,
  getManufacturer,
  getModel,
  getReadableVersion,
  getSystemVersion,
} from '@/platform/deviceInfo';

export type TechnicalContext = ReturnType<typeof getTechnicalContext>;

/** How the server and the identity provider know app and device. The order counts where it is sent as text. */
export const getTechnicalContext = () => ({
  appBundleId: getApplicationId(),
  appName: getApplicationName(),
  appVersion: getReadableVersion(),
  deviceId: getDeviceId(),
  deviceOs: Platform.OS === 'ios' ? 'ios' : 'android',
  manufacturer: getManufacturer(),
  model: getModel(),
  osVersionCode: getSystemVersion(),
  signatureDate: new Date().toISOString(),
});
