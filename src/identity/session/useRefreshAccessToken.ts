import { useMutation } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useAuthActions } from './authAccessors';

/** Renews the access token now, or as soon as the device is online. Never fails: the sign-in state deals with it. */
export function useRefreshAccessToken() {
  const { refresh } = useAuthActions();
  const { mutateAsync } = useMutation({
    mutationFn: () => refresh(),
    networkMode: 'online',
    retry: 3,
    retryDelay: 500,
  });
  const refreshAccessToken = useCallback(async (): Promise<void> => {
    try {
      await mutateAsync();
    } catch {
      // Tried again before the next request at the latest.
    }
  }, [mutateAsync]);
  return { refreshAccessToken };
}
