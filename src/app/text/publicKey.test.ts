/** @jest-environment node */
import { createPublicKey, generateKeyPairSync } from 'node:crypto';
import { base64 } from './base64';
import { convertAndroidPublicKey, sanitizeRSAPublicKey } from './publicKey';

test('the general form holds the very same key', () => {
  // The conversion puts a fixed header for 2048 bits before the key, so a key of another length
  // would not fit it.
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const exported = publicKey.export({ type: 'pkcs1', format: 'pem' }).toString();
  const bare = publicKey.export({ type: 'pkcs1', format: 'der' }).toString('base64');

  // Windows line ends are put in to show that both characters of a break go, together with the two
  // frame lines.
  expect(sanitizeRSAPublicKey(exported.replaceAll('\n', '\r\n'))).toBe(bare);
  expect(convertAndroidPublicKey(exported)).toBe(convertAndroidPublicKey(bare));
  // Node has to parse the general form, which proves that header and key belong together.
  expect(createPublicKey(convertAndroidPublicKey(bare)).equals(publicKey)).toBe(true);
});

test('texts survive Base64 in any language', () => {
  expect(base64.encode('Één € 🛒')).toBe(Buffer.from('Één € 🛒').toString('base64'));
  expect(base64.decode(base64.encode('Één € 🛒'))).toBe('Één € 🛒');
});
