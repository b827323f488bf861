import { useNavigation } from '@react-navigation/native';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { usePaymentStatus } from '../data/usePaymentStatus';
import { hasEverRequestedYPF } from '../domain/paymentStatus';
import type { AccountOperation } from './accountOperation';

/**
 * The way back from the bank leads past the form as it was: a second request of who has an account would be refused.
 * They come to their payments. True while that is so.
 */
export function useLeaveOnceLinked(operation: AccountOperation | undefined): boolean {
  const navigation = useNavigation();
  const { paymentStatus } = usePaymentStatus();
  const isLinked = operation === 'LinkAccount' && hasEverRequestedYPF(paymentStatus);
  useFrontEffect(isLinked, () =>
    navigation.reset({ index: 0, routes: [{ name: 'PAYMENTS_OVERVIEW' }] }),
  );
  return isLinked;
}
