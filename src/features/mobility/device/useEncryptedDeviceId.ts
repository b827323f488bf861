import { useEffect } from 'react';
import { signDevice, useDeviceSignature } from './deviceSignature';

/** The device's id as the back end accepts it, with the key that proves it. */
export function useEncryptedDeviceId() {
  useEffect(() => void signDevice(), []);
  return useDeviceSignature();
}
