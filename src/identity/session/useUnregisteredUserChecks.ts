import { NavigationContainerRefContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { useIsUserRegistered } from './authAccessors';
import { useEmailStatus } from './customerHooks';

/** Notices soon when a customer has confirmed an e-mail address, which happens outside the app. */
export function useUnregisteredUserChecks(): void {
  const isRegistered = useIsUserRegistered();
  const { isVerificationPending, emailChangeRequest, refetch } = useEmailStatus({
    withUserFeedback: false,
  });
  const isWaiting = isRegistered && isVerificationPending;
  const navigation = useContext(NavigationContainerRefContext);

  const look = useCallback(() => {
    if (isWaiting) void refetch();
  }, [isWaiting, refetch]);

  useEffect(() => navigation?.addListener('state', look), [navigation, look]);

  // Much waits for the first address. Another one can wait for weeks: it is looked for only when the customer comes back.
  const lookForChange = useCallback(() => {
    if (isWaiting || emailChangeRequest) void refetch();
  }, [isWaiting, emailChangeRequest, refetch]);
  useForegroundEffect(lookForChange);
}
