/*
 * Shows the request for a second factor as a screen of its own and leaves by itself once that
 * factor counts as active. The button only starts the flow; the effect watches the session and the
 * feature flag, calls the route's onStepUpSuccess and goes back. Closing the view goes back
 * without that call.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { createLogger } from '@/app/logging/logger';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { illustrationsSetupEnableMfa } from '@/theme/illustrations/pictures';
import { CTAView } from '@/ui/modals/CTAView';
import { useIsStepUpAuthActive } from '../session/authAccessors';
import { StepUpButton } from './StepUpButton';

type StepUpRoute = RouteProp<Pick<ScreenParameters, 'MODAL_PROFILE_STEP_UP'>>;

const logger = createLogger('🔒 StepUp');

/** Asks for the second factor, then goes on with what the screen before had in mind. */
export function StepUpModal() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<StepUpRoute>();
  const isEnabled = useFeatureFlag('stepUpAuthentication');
  const isActive = useIsStepUpAuthActive();

  // The flag is looked at first: when it is off, onStepUpSuccess isn't called even if a second
  // factor is active. A factor already active on arrival takes the success branch at once.
  useEffect(() => {
    if (!isEnabled) {
      logger.warn(
        'stepUpAuthentication FF is false, you should not navigate to StepUpModal (automatic navigation goBack)',
      );
      navigation.goBack();
    } else if (isActive) {
      params.onStepUpSuccess();
      navigation.goBack();
    }
  }, [isActive, isEnabled, navigation, params]);

  return (
    <CTAView
      mode="secondary"
      image={illustrationsSetupEnableMfa}
      title={t('GlobalComponents.StepUpAuth.Modal.Title')}
      description={t('GlobalComponents.StepUpAuth.Modal.Description')}
      onClose={() => navigation.goBack()}
      buttons={<StepUpButton />}
    />
  );
}
