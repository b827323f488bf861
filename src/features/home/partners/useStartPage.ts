import { useEffect, useState } from 'react';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useBaseRequestHeaders } from '@/app/server/requestHeaders';
import { useApiEndpointToGenerateTokenForPartner } from '@/app/server/useApi';
import { useRefreshAccessToken } from '@/identity/session/useRefreshAccessToken';
import { findPageStart } from '@/platform/pageStart';

type Answer = { asked: string; page?: string };

/**
 * The first page, and what goes with its request: the customer's token to our sign-on, which leads to the partner, and
 * to no page of the partner itself, wherever that is served.
 */
export function useStartPage(url: string) {
  const { appLanguage } = useAppLanguage();
  const baseHeaders = useBaseRequestHeaders(appLanguage);
  const signOn = useApiEndpointToGenerateTokenForPartner();
  const { authorization: _, ...strangersHeaders } = baseHeaders;
  const headers = url.startsWith(`${signOn}?`) ? baseHeaders : strangersHeaders;
  const { refreshAccessToken } = useRefreshAccessToken();
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<Answer>();
  const asked = `${attempt} ${url}`;
  useEffect(() => {
    let isCurrent = true;
    const tell = (page?: string) => {
      if (isCurrent) setAnswer({ asked, page });
    };
    const ask = async () => {
      // It may have been the token that was refused. A new one begins a new visit.
      if (attempt > 0) await refreshAccessToken();
      return findPageStart(url, headers);
    };
    ask().then(tell, () => tell());
    return () => {
      isCurrent = false;
    };
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- a new token begins a new visit
  }, [asked]);
  const isSettled = answer?.asked === asked;
  return {
    page: isSettled ? answer.page : undefined,
    hasFailed: isSettled && answer.page === undefined,
    headers,
    retry: () => setAttempt((count) => count + 1),
  };
}
