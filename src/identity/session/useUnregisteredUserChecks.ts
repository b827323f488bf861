import { NavigationContainerRefContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { useIsUserRegistered } from './authAccessors';
import { useEmailStatus } from './customerHooks';

/** Notices soon when a customer has confirmed the e-mail address, which happens outside the app. */
export function useUnregisteredUserChecks(): void {
  const isRegistered = useIsUserRegistered();
  const { isVerificationPending, refetch } = useEmailStatus({ withUserFeedback: false });
  const isWaiting = isRegistered && isVerificationPending;
  const navigation = useContext(NavigationContainerRefContext);

  const look = useCallback(() => {
    if (isWaiting) void refetch();
  }, [isWaiting, refetch]);

  useEffect(() => navigation?.addListener('state', look), [navigation, look]);
  useForegroundEffect(look);
}
