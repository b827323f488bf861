import { useNavigation } from '@react-navigation/native';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useMobilitySetupProgress } from '@/features/mobility';
import { MOBILITY_SECURE_YOUR_DEVICE } from '@/navigation/routes';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useDeviceSecurity } from '../activation/useDeviceSecurity';
import { useSeamlessPayKeyPair } from '../activation/useSeamlessPayKeyPair';
import { useIsSeamlessPayStartFromScratch } from '../data/useIsSeamlessPayStartFromScratch';
import { usePaymentStatus } from '../data/usePaymentStatus';

/** Leads on to the account. Whoever begins with payments makes the device able to sign them first. */
export function useLinkAccountAction() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { setMobilitySetupProgress } = useMobilitySetupProgress();
  const isStartFromScratch = useIsSeamlessPayStartFromScratch();
  const { isDeviceRegistered } = usePaymentStatus().paymentStatus.seamlessPay;
  const { checkDeviceSecurity } = useDeviceSecurity();
  const { createPublicKey, promptMessage } = useSeamlessPayKeyPair();
  return useOneAtATime(async () => {
    // The way to fuelling has secured the device already, and goes on after the bank.
    const isOnWayToMobility = navigation
      .getParent()
      ?.getState()
      .routeNames.includes(MOBILITY_SECURE_YOUR_DEVICE as never);
    // Who broke that way off once is on another one now.
    if (!isOnWayToMobility) setMobilitySetupProgress('not_started');
    if (isStartFromScratch && !isOnWayToMobility) {
      if (!isDeviceRegistered) {
        if ((await checkDeviceSecurity()) && (await createPublicKey()))
          showOutcome(() => navigation.navigate('SEAMLESS_PAY_VERIFICATION_SCREEN'));
        return;
      }
      if (!(await promptMessage())) return;
    }
    showOutcome(() =>
      navigation.navigate('PAYMENTS_LINK_ACCOUNT_SELECTION', { operation: 'LinkAccount' }),
    );
  });
}
