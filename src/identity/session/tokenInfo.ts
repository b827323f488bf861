import { jwtDecode } from 'jwt-decode';
import { getUnixTimeStampToIOSString } from '@/app/dates/unixTime';
import type { AuthState } from './authState';

type Claims = {
  sub?: string;
  ecoid?: string | null;
  'mfa.enabled'?: boolean;
  amr?: string | null;
  /** Unix time in seconds. */
  amr_exp?: number | string | null;
};

/** What an access token says. The server checks its signature; an unreadable token throws. */
export function getTokenInfo(accessToken: string) {
  const { sub, ecoid, 'mfa.enabled': hasSecondFactor, ...others } = jwtDecode<Claims>(accessToken);
  return {
    ...others,
    platformID: sub ?? null,
    ecoID: ecoid ?? null,
    isMfaTokenEnabled: hasSecondFactor ?? false,
  };
}

export type TokenInfo = ReturnType<typeof getTokenInfo>;

/** How long the second factor of a token counts. */
export const readStepUp = ({
  amr,
  amr_exp: expires,
}: TokenInfo): Pick<AuthState, 'stepUpAmr' | 'stepUpAmrExpirationDate'> => ({
  stepUpAmr: amr ?? null,
  stepUpAmrExpirationDate: getUnixTimeStampToIOSString(String(expires ?? '')) || null,
});
