import type { AuthState } from './authState';

/** For the developer tools: tokens whose time is over, in the form of real ones, signed by nobody. */

const encode = (record: object) => btoa(JSON.stringify(record)).replace(/=+$/, '');

const makeToken = (claims: object) =>
  [encode({ alg: 'ES256', typ: 'JWT' }), encode(claims), 'expired'].join('.');

const EXPIRY = '2023-10-23T16:03:06Z';
const exp = Date.parse(EXPIRY) / 1000;

export const EXPIRED_ACCESS_TOKEN = {
  accessToken: makeToken({ sub: 'expired', exp }),
  accessTokenExpirationDate: EXPIRY,
} satisfies Partial<AuthState>;

export const EXPIRED_REFRESH_TOKEN = {
  refreshToken: makeToken({ exp }),
} satisfies Partial<AuthState>;
