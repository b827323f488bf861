/*
 * Presents the advantages of paying with the phone and leads on to the carousel that explains it.
 * The payment status decides which list of advantages appears, the connection whether the customer
 * can go on. Postponing goes back or opens the payments overview, depending on the connection and
 * on how the screen was opened.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import { HighlightedFeatures } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { imagePaymentSeamlessPayOnboardingHeader } from '@/theme/illustrations/pictures';
import { useLightStatusBar } from '@/theme/statusBar';
import { PaymentMaintenanceWrapper } from '../components/PaymentMaintenanceWrapper';
import { usePaymentStatus } from '../data/usePaymentStatus';
import { hasNotActivatedYPF } from '../domain/paymentStatus';
import { useOpenPayments } from '../useOpenPayments';

/**
 * The hooks sit in Onboarding, so they run only when the wrapper renders its children.
 */
export const SeamlessPayOnboardingScreen = () => (
  <PaymentMaintenanceWrapper>
    <Onboarding />
  </PaymentMaintenanceWrapper>
);

/** What paying with the phone is good for. */
function Onboarding() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const openPayments = useOpenPayments();
  const { params } = useRoute<RouteProp<RouteParameters, 'MODAL_SEAMLESS_PAY_ONBOARDING_SCREEN'>>();
  const { isInternetReachable } = useInternetStatus();
  const { paymentStatus } = usePaymentStatus();
  useLightStatusBar();

  // Without an activated payment function there are four lines from Setup, otherwise three from
  // Upgrade. The numbers are literal types, so that each joined key is checked: a fifth line needs
  // its text first. Title and buttons come from Upgrade in both cases.
  const features = hasNotActivatedYPF(paymentStatus)
    ? ([1, 2, 3, 4] as const).map((line) =>
        t(`Profile.Payments.SeamlessPayOnboarding.Setup.ListItem${line}`),
      )
    : ([1, 2, 3] as const).map((line) =>
        t(`Profile.Payments.SeamlessPayOnboarding.Upgrade.ListItem${line}`),
      );
  // The overview's banner opens this screen with goBackOnDismissal, so postponing returns to the
  // overview already there. Without params the overview is opened instead, unless the internet is
  // out of reach: then it goes back too.
  const postpone = () => {
    if (!isInternetReachable || params?.goBackOnDismissal) navigation.goBack();
    else openPayments({ screen: 'PAYMENTS_OVERVIEW' });
  };
  return (
    <HighlightedFeatures
      image={imagePaymentSeamlessPayOnboardingHeader}
      title={t('Profile.Payments.SeamlessPayOnboarding.Upgrade.HeroMessage')}
      features={features}
      actionButtonProps={{
        label: t('Profile.Payments.SeamlessPayOnboarding.Upgrade.PrimaryButton'),
        disabled: !isInternetReachable,
        onPress: () =>
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_SEAMLESS_PAY_ONBOARDING_CAROUSEL_SCREEN',
          }),
        testID: makeTestID('upgradeSeamlessPayButton'),
      }}
      cancelButtonProps={{
        label: t('Profile.Payments.SeamlessPayOnboarding.Upgrade.TertiaryButton'),
        onPress: postpone,
        testID: makeTestID('cancelUpgradeSeamlessPayButton'),
      }}
    />
  );
}
