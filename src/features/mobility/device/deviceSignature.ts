import { create } from 'zustand';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { Tracing } from '@/identity/tracing/tracing';
import { runExclusively } from '@/platform/exclusively';

/** By its signature the back end recognises the device on which somebody fuels or charges. */
type DeviceSignature = {
  publicKey?: string;
  /** The device's id, signed with the key. */
  encryptedDeviceId?: string;
  loading: boolean;
};

export const useDeviceSignature = create<DeviceSignature>(() => ({ loading: true }));

let signing: Promise<void> | undefined;

/** Makes the key on first use. Whoever asks meanwhile waits for the same one. */
export function signDevice(): Promise<void> {
  // Tabs that start together would otherwise each make a key of their own.
  signing ??= runExclusively('device-signature', sign)
    .then((signature) => useDeviceSignature.setState({ ...signature, loading: false }))
    .catch((error) => {
      useDeviceSignature.setState({ loading: false });
      void Tracing.traceException(error);
    })
    .finally(() => (signing = undefined));
  return signing;
}

/** The same for who can't go on without it: tried again when it has failed before. */
export async function getDeviceSignature(): Promise<DeviceSignature> {
  if (!useDeviceSignature.getState().encryptedDeviceId) await signDevice();
  return useDeviceSignature.getState();
}

async function sign() {
  const { createKeyPair, findPublicKey, signWithKey } = await import('@/platform/keyStore');
  const { appBundleId, deviceId } = getTechnicalContext();
  const name = `${appBundleId}/SIGN_OF_LIFE_RSA_KEYPAIR`;
  let publicKey = await findPublicKey(name);
  if (publicKey === null) {
    const measurement = Tracing.startTransaction({ name: 'generate_keypair' });
    publicKey = await createKeyPair(name);
    measurement?.end?.();
  }
  return { publicKey, encryptedDeviceId: await signWithKey(name, deviceId) };
}
