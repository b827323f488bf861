import Constants from 'expo-constants';
import { toHex } from './bytes';

export const getApplicationId = () => Constants.expoConfig?.android?.package ?? 'be.harvel.yelto';
export const getApplicationName = () => Constants.expoConfig?.name ?? 'Yelto';
export const getReadableVersion = () => Constants.expoConfig?.version ?? '1.0.0';
export const getManufacturer = () => 'browser';
export const getModel = () => browser().name;
export const getSystemVersion = () => browser().version;
/** Nobody names a browser, so it is called what it is: "Chrome (Windows)". */
export const getDeviceName = () => `${browser().name} (${browser().system})`;

const DEVICE_ID_KEY = 'device-id';

let deviceId: string | undefined;

/** Browsers have no device identifier, so each browser profile gets one of its own and keeps it. */
export function getDeviceId() {
  deviceId ??= readStoredId() ?? createStoredId();
  return deviceId;
}

export async function readDeviceId() {}

function readStoredId() {
  try {
    return localStorage.getItem(DEVICE_ID_KEY) ?? undefined;
  } catch {
    return undefined;
  }
}

function createStoredId() {
  const id = toHex(crypto.getRandomValues(new Uint8Array(8)));
  try {
    localStorage.setItem(DEVICE_ID_KEY, id);
  } catch {
    // Storage switched off: the id lives as long as the page.
  }
  return id;
}

function browser() {
  const agent = globalThis.navigator?.userAgent ?? '';
  const [, name, version] = /(Firefox|Edg|Chrome|Version)\/([\d.]+)/.exec(agent) ?? [];
  return {
    name: name === 'Version' ? 'Safari' : (name ?? 'unknown'),
    version: version ?? 'unknown',
    // Those that name another system as well come first.
    system: /Android|iPhone|iPad|Windows|Mac|Linux/.exec(agent)?.[0] ?? 'unknown',
  };
}
