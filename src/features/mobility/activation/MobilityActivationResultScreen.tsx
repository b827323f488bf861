/*
 * Shows the outcome of the activation in a modal. A boolean from the route's parameters chooses
 * the picture, the texts and the tracked events. The button and the back button share `leave`,
 * which reports the press, hides the modal and then navigates.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import {
  illustrationsMobilityOnboardingActivationFailed,
  illustrationsMobilityOnboardingActivationSuccess,
} from '@/theme/illustrations/pictures';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import {
  trackMobilityActivationResult,
  trackMobilityActivationResultConfirm,
} from './activationEvents';
import { useMobilityOnboardingNavigation } from './useMobilityOnboardingNavigation';

/** How the activation has ended. From here the customer returns to the map, or to where it began. */
export function MobilityActivationResultScreen() {
  const { t } = useTranslation();
  const { activationResult: isSuccess } =
    useRoute<RouteProp<RouteParameters, 'MOBILITY_ACTIVATION_RESULT_SCREEN'>>().params;
  // The modal's visibility is kept apart from the route, so it can be hidden before the navigation
  // has taken the screen away.
  const [isDismissed, setIsDismissed] = useState(false);
  const { navigateBackToMobility } = useMobilityOnboardingNavigation();
  // Part of the translation keys: `true` leads to `Mobility.Activation.Result.Success.Title`.
  // Renaming a value here breaks the lookup of the texts.
  const result = isSuccess ? 'Success' : 'Failure';
  const buttonText = t(`Mobility.Activation.Result.${result}.TertiaryButton`);

  const leave = () => {
    // Once the modal is dismissed, a further press must not report or navigate again.
    if (isDismissed) return;
    trackMobilityActivationResultConfirm(isSuccess, buttonText);
    setIsDismissed(true);
    navigateBackToMobility();
  };
  return (
    <CTAModal
      visible={!isDismissed}
      mode="secondary"
      image={
        isSuccess
          ? illustrationsMobilityOnboardingActivationSuccess
          : illustrationsMobilityOnboardingActivationFailed
      }
      title={t(`Mobility.Activation.Result.${result}.Title`)}
      description={isSuccess ? undefined : t('Mobility.Activation.Result.Failure.Description')}
      modalProps={{ withBackdrop: false }}
      onModalShow={() => trackMobilityActivationResult(isSuccess)}
      onBackButtonPress={leave}
      buttons={
        <Button.Tertiary
          title={buttonText}
          onPress={leave}
          testID={makeTestID('goToMapViewButton')}
        />
      }
    />
  );
}
