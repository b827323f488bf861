import { useEffect, useState } from 'react';
import { useAccessToken, useIsAccessTokenExpired } from '@/identity/session/authAccessors';
import { useRefreshAccessToken } from '@/identity/session/useRefreshAccessToken';

/** Signing on needs a token that still lasts a while. Without a new one our back end decides. */
export function useAccessTokenForPartner() {
  const token = useAccessToken();
  const isExpired = useIsAccessTokenExpired();
  const { refreshAccessToken } = useRefreshAccessToken();
  const [checked, setChecked] = useState<boolean>();
  useEffect(() => {
    let isCurrent = true;
    const check = async () => {
      if (isExpired) await refreshAccessToken().catch(() => undefined);
      if (isCurrent) setChecked(isExpired);
    };
    void check();
    return () => {
      isCurrent = false;
    };
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- once for each state
  }, [isExpired]);
  return { token, isRefreshingToken: checked !== isExpired };
}
