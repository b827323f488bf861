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
  if (signing) return signing;
  useDeviceSignature.setState(({ encryptedDeviceId }) => ({ loading: !encryptedDeviceId }));
  signing = runExclusively('device-signature', sign)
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

const getKeyName = () => `${getTechnicalContext().appBundleId}/SIGN_OF_LIFE_RSA_KEYPAIR`;

/** With the key that signs the device's id. */
export async function signWithDeviceKey(text: string): Promise<string> {
  const { signWithKey } = await import('@/platform/keyStore');
  return signWithKey(getKeyName(), text);
}

/** For developers. The next screen that needs the key makes another one, with which the device isn't secured. */
export async function deleteDeviceKey(): Promise<void> {
  const { deleteKeyPair } = await import('@/platform/keyStore');
  await deleteKeyPair(getKeyName());
}

async function sign() {
  const { createKeyPair, findPublicKey, signWithKey } = await import('@/platform/keyStore');
  const { deviceId } = getTechnicalContext();
  const name = getKeyName();
  let publicKey = await findPublicKey(name);
  if (publicKey === null) {
    const measurement = Tracing.startTransaction({ name: 'generate_keypair' });
    publicKey = await createKeyPair(name);
    measurement?.end?.();
  }
  return { publicKey, encryptedDeviceId: await signWithKey(name, deviceId) };
}
