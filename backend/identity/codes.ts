import { createHash, randomBytes } from 'node:crypto';
import type { PolicyName } from './policies.ts';

/** What a code stands for until the app exchanges it. */
export type Grant = {
  sub: string;
  policy: PolicyName;
  clientId: string;
  returnAddress: string;
  challenge: string;
  scope: string;
  hasSecondFactor: boolean;
  /** On which the customer signs in. */
  deviceId: string | null;
};

const LIFETIME = 5 * 60 * 1000;
const grants = new Map<string, Grant & { expires: number }>();

export function issueCode(grant: Grant): string {
  const now = Date.now();
  for (const [code, { expires }] of grants) if (expires < now) grants.delete(code);
  const code = randomBytes(32).toString('base64url');
  grants.set(code, { ...grant, expires: now + LIFETIME });
  return code;
}

/** A code works once, whether the rest of the exchange is right or not. */
export function takeGrant(code: string): Grant | null {
  const grant = grants.get(code);
  grants.delete(code);
  return grant && grant.expires >= Date.now() ? grant : null;
}

export const fitsChallenge = (verifier: string, challenge: string): boolean =>
  createHash('sha256').update(verifier).digest('base64url') === challenge;
