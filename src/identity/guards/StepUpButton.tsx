import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { useInitiateStepUpAuth } from '../session/stepUp';
import { GuardButtonColumn } from './GuardButtonColumn';

/** Opens the page that asks for the second factor. */
export function StepUpButton() {
  const { t } = useTranslation();
  const initiateStepUpAuth = useInitiateStepUpAuth();
  const { performOnline } = useOfflineToast();
  return (
    <GuardButtonColumn>
      <Button.Primary
        title={t('GlobalComponents.StepUpAuth.PrimaryButton.Proceed')}
        testID={makeTestID('stepUpButton')}
        onPress={() => void performOnline({ onSuccess: initiateStepUpAuth })}
      />
    </GuardButtonColumn>
  );
}
