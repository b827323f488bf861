import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParameters } from '@/navigation/routeParameters';
import { LinkAccountOwnerScreen } from '../mandate/LinkAccountOwnerScreen';
import { NothingToTell } from './NothingToTell';
import { useIsReturnAwaited } from './useIsReturnAwaited';

/** The bank leads back to the form, which tells how it went there. Anybody could write the same link. */
export function GuardedLinkAccountOwnerScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'PAYMENTS_LINK_ACCOUNT_OWNER'>>();
  const isReturn = params !== undefined && 'type' in params;
  const isAwaited = useIsReturnAwaited(isReturn);
  return isReturn && !isAwaited ? <NothingToTell /> : <LinkAccountOwnerScreen />;
}
