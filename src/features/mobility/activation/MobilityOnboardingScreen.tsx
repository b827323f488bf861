/*
 * Presents the features of mobility with two ways on: begin the set-up or put it off.
 * `useMobilityFunction` supplies the state that closes the main button and the handler that leads
 * to the next step. Both buttons report the press before they act on it.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import { HighlightedFeatures } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';
import { getCurrentTabNavigator } from '@/navigation/navigationState';
import { PROFILE_NAVIGATOR } from '@/navigation/routes';
import { imageEnergyStationsOnboardingHeader } from '@/theme/illustrations/pictures';
import { useLightStatusBar } from '@/theme/statusBar';
import { trackMobilityOnboardingScreenAction } from './activationEvents';
import { useMobilityFunction } from './useMobilityFunction';

/** Tells what fuelling and charging with the phone is like, and begins its set-up. */
export function MobilityOnboardingScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isInternetReachable } = useInternetStatus();
  const { isLoading, isActivatingMobility, paymentSetup, handleMobilityActivation } =
    useMobilityFunction();
  useLightStatusBar({ isTranslucent: true });
  // Each label is used twice, on the button and in its event, so the event carries the text in the
  // customer's language.
  const activateLabel = t('Mobility.Onboarding.PrimaryButton');
  const laterLabel = t('Mobility.Onboarding.TertiaryButton');
  // The main button is disabled without internet, while the status loads, while an activation runs
  // and while the payment set-up is waiting. The cancel button has no such condition, so the
  // customer can still leave.
  return (
    <HighlightedFeatures
      image={imageEnergyStationsOnboardingHeader}
      isLoading={isLoading}
      title={t('Mobility.Onboarding.HeroMessage')}
      features={[
        t('Mobility.Onboarding.Features.ListItem1'),
        t('Mobility.Onboarding.Features.ListItem2'),
        t('Mobility.Onboarding.Features.ListItem3'),
      ]}
      actionButtonProps={{
        label: activateLabel,
        testID: makeTestID('startMobilityActivationFlow'),
        disabled:
          !isInternetReachable || isLoading || isActivatingMobility || paymentSetup.isWaiting,
        onPress() {
          trackMobilityOnboardingScreenAction({ isConfirm: true, buttonText: activateLabel });
          // Not awaited: the button is closed by the hook's state, not by this promise.
          void handleMobilityActivation();
        },
      }}
      cancelButtonProps={{
        label: laterLabel,
        testID: makeTestID('skipMobilityActivationFlow'),
        // From the profile tab this returns to the screen before. Elsewhere the map replaces this
        // screen, so going back from the map doesn't lead here again.
        onPress() {
          trackMobilityOnboardingScreenAction({ isConfirm: false, buttonText: laterLabel });
          // The map is worth a look without the function too.
          if (getCurrentTabNavigator() === PROFILE_NAVIGATOR) navigation.goBack();
          else navigation.dispatch(StackActions.replace('ENERGY_STATION_FINDER_SCREEN'));
        },
      }}
    />
  );
}
