import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import type { RouteParameters } from '@/navigation/routeParameters';
import { isRunning, useFuellingSession } from './transaction/useFuellingSession';

/** Leads straight to a fuelling that runs already. Tells whether that isn't known yet. */
export function useRedirectToTransactionEffect(): boolean {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'FUELLING_HOMEPAGE_SCREEN'>>();
  const { session, isLoading } = useFuellingSession();
  const transactionId =
    !params?.startFuelling && session && isRunning(session) ? session.transactionId : undefined;
  useFrontEffect(transactionId !== undefined, () =>
    navigation.reset({
      index: 0,
      routes: [{ name: 'FUELLING_TRANSACTION_SCREEN', params: { transactionId } }],
    }),
  );
  return isLoading;
}
