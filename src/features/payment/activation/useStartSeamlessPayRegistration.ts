/*
 * Takes the customer through the registration in a fixed order: device security, then the keys,
 * then the verification screen. Without an account to pay from, the linking screen opens instead
 * and the run ends there.
 */
import { useNavigation } from '@react-navigation/native';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useIsSeamlessPayStartFromScratch } from '../data/useIsSeamlessPayStartFromScratch';
import { useOpenPayments } from '../useOpenPayments';
import { useDeviceSecurity } from './useDeviceSecurity';
import { useSeamlessPayKeyPair } from './useSeamlessPayKeyPair';

/** Makes this device the one with which the customer pays. Without an account to pay from, that comes first. */
export function useStartSeamlessPayRegistration() {
  const navigation = useNavigation();
  const openPayments = useOpenPayments();
  const showOutcome = useShowOutcome();
  const isStartFromScratch = useIsSeamlessPayStartFromScratch();
  const { checkDeviceSecurity } = useDeviceSecurity();
  const { createPublicKey } = useSeamlessPayKeyPair();
  return useOneAtATime(async () => {
    if (isStartFromScratch)
      return openPayments({ screen: 'PAYMENTS_LINK_ACCOUNT', initial: false });
    // `||` stops at the first no: an unsecured device gets no keys, and without keys no
    // verification screen opens.
    if (!(await checkDeviceSecurity()) || !(await createPublicKey())) return;
    showOutcome(() => {
      // Asks the current navigator for its routes when the outcome is shown, not earlier. If it
      // knows the verification screen, navigating directly will do; otherwise the payments have to
      // be opened around it.
      const isInPayments = navigation
        .getState()
        ?.routeNames.includes('SEAMLESS_PAY_VERIFICATION_SCREEN' as never);
      if (isInPayments) navigation.navigate('SEAMLESS_PAY_VERIFICATION_SCREEN');
      else openPayments({ screen: 'SEAMLESS_PAY_VERIFICATION_SCREEN', initial: false });
    });
  });
}
