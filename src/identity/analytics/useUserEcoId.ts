/*
 * Reads the ecoID from the access token, again when the token changes rather than on each render.
 */
import { useMemo } from 'react';
import { useAccessToken } from '../session/authAccessors';
import { getTokenInfo } from '../session/tokenInfo';

/** The number by which measurements know a signed-in customer. */
export function useUserEcoId(): string | null {
  const accessToken = useAccessToken();
  return useMemo(() => readEcoId(accessToken), [accessToken]);
}

function readEcoId(accessToken: string | null) {
  try {
    return accessToken ? getTokenInfo(accessToken).ecoID : null;
  } catch {
    // An unreadable token counts as none.
    return null;
  }
}
