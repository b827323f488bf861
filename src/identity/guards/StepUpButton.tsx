/*
 * Draws the button with which both StepUpGuard and StepUpModal start the second factor. It takes
 * no callback: whoever shows it learns of the outcome through useIsStepUpAuthActive, not from the
 * button.
 */
import { useState } from 'react';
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
  const [isWaiting, setIsWaiting] = useState(false);
  // Runs only when performOnline calls onSuccess, so the button doesn't show as loading before
  // that.
  const proceed = async () => {
    setIsWaiting(true);
    await initiateStepUpAuth();
    setIsWaiting(false);
  };
  return (
    <GuardButtonColumn>
      <Button.Primary
        title={t('GlobalComponents.StepUpAuth.PrimaryButton.Proceed')}
        loading={isWaiting}
        testID={makeTestID('stepUpButton')}
        onPress={() => void performOnline({ onSuccess: proceed })}
      />
    </GuardButtonColumn>
  );
}
