import { createPublicKey, verify, type KeyObject } from 'node:crypto';

/** Phones export the key in one of two forms, as one line of Base64 or with its PEM lines. */
function readKey(text: string): KeyObject | null {
  const key = Buffer.from(text.replace(/-----[^-]+-----|\s/g, ''), 'base64');
  for (const type of ['spki', 'pkcs1'] as const) {
    try {
      return createPublicKey({ key, format: 'der', type });
    } catch {
      // Perhaps it has the other form.
    }
  }
  return null;
}

/** Whether the key made the signature (SHA256withRSA, Base64) of the text. */
export function isSignedBy(publicKey: string, text: string, signature: string): boolean {
  const key = readKey(publicKey);
  return (
    key !== null && verify('RSA-SHA256', Buffer.from(text), key, Buffer.from(signature, 'base64'))
  );
}

export const isPublicKey = (text: string) => readKey(text) !== null;
