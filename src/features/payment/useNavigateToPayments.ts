import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useShowSeamlessPayOnboarding } from '@/app/store/useUi';
import { useEmailStatus } from '@/features/profile';
import { usePaymentStatus } from './data/usePaymentStatus';
import { useIsSeamlessPayStartFromScratch } from './data/useIsSeamlessPayStartFromScratch';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    MODAL_SEAMLESS_PAY_ONBOARDING_SCREEN: { goBackOnDismissal?: boolean } | undefined;
  }
}

/** Whoever could begin to pay with this phone hears first what that is; all others go to their payments. */
export function useNavigateToPayments() {
  const navigation = useNavigation();
  const { isLoading, paymentStatus } = usePaymentStatus();
  const { isVerificationPending } = useEmailStatus({ withUserFeedback: false });
  const paysAtTill = useFeatureFlag('seamlessPay');
  const isOnboardingDue = useShowSeamlessPayOnboarding() && paysAtTill;
  const { isInternetReachable } = useInternetStatus();
  const isStartFromScratch = useIsSeamlessPayStartFromScratch();

  const handleNavigateToPayments = () => {
    const isSettled = !isLoading && !isVerificationPending;
    const canBegin = paymentStatus.seamlessPay.canActivate || isStartFromScratch;
    if (isSettled && isOnboardingDue && isInternetReachable && canBegin) {
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_SEAMLESS_PAY_ONBOARDING_SCREEN',
        // Whoever has an account already can put this off and still see what was paid.
        params: { goBackOnDismissal: isStartFromScratch },
      });
    } else {
      navigation.navigate('PAYMENTS_NAVIGATOR');
    }
  };
  return { handleNavigateToPayments };
}
