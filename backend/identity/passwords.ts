import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const PREFIX = 'scrypt';
const LENGTH = 32;

/** People type passwords here that they use elsewhere, so only a digest is kept. */
export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  const digest = scryptSync(password, salt, LENGTH);
  return [PREFIX, salt.toString('hex'), digest.toString('hex')].join(':');
}

/** The kept form is a digest, or the open text of an example customer. */
export function isPasswordRight(password: string, kept: string | null): boolean {
  if (!kept) return false;
  const [prefix, salt, digest] = kept.split(':');
  if (prefix !== PREFIX || !salt || !digest) return password === kept;
  return timingSafeEqual(
    scryptSync(password, Buffer.from(salt, 'hex'), LENGTH),
    Buffer.from(digest, 'hex'),
  );
}

export const isPasswordStrong = (password: string): boolean =>
  password.length >= 8 && /\p{L}/u.test(password) && /\d/.test(password);
