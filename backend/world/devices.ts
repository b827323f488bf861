import { now } from '../control/state.ts';
import { saved } from './saved.ts';
import { isSignedBy } from './signatures.ts';

/** What the app says about the phone with each sensitive request. */
export type AppSignature = {
  appBundleId: string;
  appName: string;
  appVersion: string;
  deviceId: string;
  deviceOs: string;
  manufacturer: string;
  model: string;
  osVersionCode: string;
};

export type Device = AppSignature & { publicKey: string; enrolledAt: string };

/** Where a customer has signed in, by phone: a till reads it from the code that the phone shows. */
export const installations = saved<{ latest: string | null; ofPhones: Record<string, string> }>(
  'installations',
  () => ({ latest: null, ofPhones: {} }),
);

/** Devices that a customer has secured with a code from the mailbox, the latest first. */
export const devices = saved<Device[]>('devices', () => []);

export const enrol = (sub: string, signature: AppSignature, publicKey: string) =>
  devices.replace(sub, (known) => [
    { ...signature, publicKey, enrolledAt: now().toISOString() },
    ...known.filter(({ deviceId }) => deviceId !== signature.deviceId),
  ]);

/** The enrolled device that signed its own id, if any did. */
export const deviceThatSigned = (sub: string, signedId: string) =>
  devices.get(sub).find(({ publicKey, deviceId }) => isSignedBy(publicKey, deviceId, signedId));
