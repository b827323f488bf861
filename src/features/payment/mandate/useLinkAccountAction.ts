import { useNavigation } from '@react-navigation/native';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useMobilitySetupProgress } from '@/features/mobility';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useDeviceSecurity } from '../activation/useDeviceSecurity';
import { useSeamlessPayKeyPair } from '../activation/useSeamlessPayKeyPair';
import { useIsSeamlessPayStartFromScratch } from '../data/useIsSeamlessPayStartFromScratch';
import { usePaymentStatus } from '../data/usePaymentStatus';

/** Leads on to the account. Whoever begins with payments makes the device able to sign them first. */
export function useLinkAccountAction() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { isSettingUpMobility } = useMobilitySetupProgress();
  const isStartFromScratch = useIsSeamlessPayStartFromScratch();
  const { isDeviceRegistered } = usePaymentStatus().paymentStatus.seamlessPay;
  const { checkDeviceSecurity } = useDeviceSecurity();
  const { createPublicKey, promptMessage } = useSeamlessPayKeyPair();
  return useOneAtATime(async () => {
    // The way to fuelling has secured the device already.
    if (isStartFromScratch && !isSettingUpMobility) {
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
