import { useEffect } from 'react';
import { useIsLoggedIn } from './authAccessors';
import { shouldRefreshAccessToken } from './predicates';
import { useEncryptedStore } from './useEncryptedStore';
import { useRefreshAccessToken } from './useRefreshAccessToken';

const CHECK_EVERY = 10_000;

/** Keeps the access token good while somebody is signed in. */
export function useRefreshSession(): void {
  const isLoggedIn = useIsLoggedIn();
  const { refreshAccessToken } = useRefreshAccessToken();

  useEffect(() => {
    if (!isLoggedIn) return;
    // Offline a refresh waits for the network; a second one would only wait behind it.
    let isRefreshing = false;
    const timer = setInterval(async () => {
      if (isRefreshing || !shouldRefreshAccessToken(useEncryptedStore.getState())) return;
      isRefreshing = true;
      await refreshAccessToken();
      isRefreshing = false;
    }, CHECK_EVERY);
    return () => clearInterval(timer);
  }, [isLoggedIn, refreshAccessToken]);
}
