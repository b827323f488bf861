import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const getApplicationId = () => Application.applicationId ?? '';
export const getApplicationName = () => Application.applicationName ?? '';
export const getReadableVersion = () =>
  `${Application.nativeApplicationVersion ?? ''}.${Application.nativeBuildVersion ?? ''}`;
export const getManufacturer = () => Device.brand ?? 'unknown';
/** As the maker's engineers call it, not as it is sold: iOS and Android each know one of the two. */
export const getModel = () => Device.modelId ?? Device.designName ?? 'unknown';
/** The name that the customer gave the phone, as far as the system tells it. */
export const getDeviceName = () => Device.deviceName ?? getModel();
export const getSystemVersion = () => Device.osVersion ?? 'unknown';

let deviceId = Platform.OS === 'android' ? Application.getAndroidId() : '';

export const getDeviceId = () => deviceId;

/** iOS tells its identifier only later: wait for this before the first screen. */
export async function readDeviceId() {
  if (Platform.OS === 'ios') deviceId = (await Application.getIosIdForVendorAsync()) ?? '';
}
