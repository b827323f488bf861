import { toHex } from '@/platform/bytes';
import { getRandomValues } from 'expo-crypto';

/** A random UUID (version 4). `randomUUID` won't do: browsers lack it on plain http addresses. */
export function createUUID(): string {
  const bytes = getRandomValues(new Uint8Array(16));
  bytes[6] = (bytes[6]! & 0x0f) | 0x40;
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  return toHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}
