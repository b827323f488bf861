import { useNavigation } from '@react-navigation/native';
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

/** Whoever could begin with mobile payment hears first what it is; all others go to their payments. */
export function useNavigateToPayments() {
  const navigation = useNavigation();
  const { isLoading, paymentStatus } = usePaymentStatus();
  const { isVerificationPending } = useEmailStatus({ withUserFeedback: false });
  const isOnboardingDue = useShowSeamlessPayOnboarding();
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
