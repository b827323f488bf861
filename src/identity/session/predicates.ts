import { isExpired } from '@/app/dates/moments';
import { isValidString } from '@/app/text/isString';
import type { AuthState } from './authState';

/** A token is renewed this long before it ends. */
export const TOKEN_PREFETCH_TIME_IN_MINUTES = 1;

const MINUTE = 60_000;

export const isLoggedIn = ({ accessToken, refreshToken }: AuthState): boolean =>
  isValidString(accessToken) || isValidString(refreshToken);

/** Who tries the app may keep the identity when registering or signing out, but is told other things by the server. */
export const isSameCustomer = (a: AuthState, b: AuthState): boolean =>
  a.platformID === b.platformID &&
  a.unregistered === b.unregistered &&
  isLoggedIn(a) === isLoggedIn(b);

/** Not before the server client carries the new token, so that nobody asks with the old one. */
export const isUserRegistered = (state: AuthState): boolean =>
  !state.unregistered && isLoggedIn(state) && !state.accessTokenChangeInProgress;

const hasPassed = (date: string | null, marginInMinutes: number) =>
  date === null || isExpired(date, -marginInMinutes * MINUTE);

/** Without a refresh token nothing could be done about it, so the token then counts as good. */
export const isAccessTokenExpired = (state: AuthState, marginInMinutes = 0): boolean =>
  isValidString(state.refreshToken) && hasPassed(state.accessTokenExpirationDate, marginInMinutes);

export const shouldRefreshAccessToken = (state: AuthState): boolean =>
  isAccessTokenExpired(state, TOKEN_PREFETCH_TIME_IN_MINUTES);

export const isAmrExpired = (state: AuthState, marginInMinutes = 0): boolean =>
  hasPassed(state.stepUpAmrExpirationDate, marginInMinutes);

export const isStepUpAuthActive = (state: AuthState): boolean =>
  state.stepUpAmr === 'mfa' && !isAmrExpired(state);
