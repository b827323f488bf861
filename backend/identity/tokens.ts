import {
  exportJWK,
  generateKeyPair,
  importJWK,
  jwtVerify,
  SignJWT,
  type CryptoKey,
  type JWK,
  type JWTPayload,
} from 'jose';
import { read, SIGNING_KEY_KIND, write } from '../database.ts';
import { findCustomer, type Customer } from '../world/customers.ts';
import { lifetimes } from './lifetimes.ts';
import { isSessionEnded } from './sessions.ts';

/** What the app and the back end read from an access token. */
export type AccessClaims = {
  sub: string;
  /** Null for somebody who tries the app without an account. */
  ecoid: string | null;
  'mfa.enabled': boolean;
  /** `mfa` after a second factor, until `amr_exp` (Unix time in seconds). */
  amr: 'pwd' | 'mfa' | null;
  amr_exp?: number;
  /** The policy that issued the token. */
  tfp: string;
  /** The device that the sign-in took place on. */
  my_deviceid?: string;
  /** The sign-in it belongs to: ends for all its tokens at once. */
  sid: string;
  /** When it was issued, Unix time in seconds. */
  iat?: number;
};

/** Kinds of token; none is accepted where another is asked for. */
type TokenKind = 'access' | 'id' | 'refresh' | 'hint' | 'step';

const ALGORITHM = 'ES256';
const ISSUER = 'yelto-local-identity';
const HINT_SECONDS = 10 * 60;

export const signAccessToken = (claims: AccessClaims): Promise<string> =>
  sign('access', claims, lifetimes().accessToken);

/** Gives the claims of a valid `Bearer …` header; null for anybody else, `Bearer null` included. */
export async function verifyAccessToken(
  authorization: string | undefined,
): Promise<AccessClaims | null> {
  const token = /^Bearer (.+)$/i.exec(authorization ?? '')?.[1];
  const claims = token ? await verify<AccessClaims>('access', token) : null;
  if (!claims || isSessionEnded(claims.sid) || !findCustomer(claims.sub)) return null;
  return claims;
}

/** The short-lived proof with which the step-up knows who is to confirm; the back end hands it out. */
export const issueTokenHint = (customer: Pick<Customer, 'sub'>): Promise<string> =>
  sign('hint', { sub: customer.sub }, HINT_SECONDS);

export async function sign(kind: TokenKind, claims: object, seconds: number): Promise<string> {
  const { privateKey } = await loadKeys();
  const now = Math.floor(Date.now() / 1000);
  return new SignJWT({ ...claims } as JWTPayload)
    .setProtectedHeader({ alg: ALGORITHM, typ: kind })
    .setIssuer(ISSUER)
    .setIssuedAt(now)
    .setExpirationTime(now + seconds)
    .sign(privateKey);
}

export async function verify<Claims extends object>(
  kind: TokenKind,
  token: string,
): Promise<Claims | null> {
  const { publicKey } = await loadKeys();
  try {
    const { payload } = await jwtVerify(token, publicKey, {
      algorithms: [ALGORITHM],
      issuer: ISSUER,
      typ: kind,
    });
    return payload as Claims;
  } catch {
    return null;
  }
}

type Keys = { privateKey: CryptoKey; publicKey: CryptoKey };
let keys: Promise<Keys> | undefined;

const loadKeys = (): Promise<Keys> => (keys ??= readOrMakeKeys());

async function readOrMakeKeys(): Promise<Keys> {
  const stored = read<{ private: JWK; public: JWK }>(SIGNING_KEY_KIND, ISSUER);
  if (stored) {
    const [privateKey, publicKey] = await Promise.all([
      importJWK(stored.private, ALGORITHM),
      importJWK(stored.public, ALGORITHM),
    ]);
    return { privateKey: privateKey as CryptoKey, publicKey: publicKey as CryptoKey };
  }
  const made = await generateKeyPair(ALGORITHM, { extractable: true });
  write(SIGNING_KEY_KIND, ISSUER, {
    private: await exportJWK(made.privateKey),
    public: await exportJWK(made.publicKey),
  });
  return made;
}
