import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { illustrationsSetupEnableMfa } from '@/theme/illustrations/pictures';
import { CTAModal } from '@/ui/modals/CTAModal';
import { useIsStepUpAuthActive } from '../session/authAccessors';
import { StepUpButton } from './StepUpButton';

type Props = PropsWithChildren<{ title: string; description: string; onClose?: () => void }>;

/** For customers who have just confirmed with a second factor. */
export function StepUpGuard({ title, description, onClose, children }: Props) {
  const isEnabled = useFeatureFlag('stepUpAuthentication');
  const isActive = useIsStepUpAuthActive();
  const isFocused = useIsFocused();
  if (!isEnabled || isActive) return children;
  return (
    <CTAModal
      // Modals lie above all screens, also above one that a notification opens.
      visible={isFocused}
      mode="secondary"
      image={illustrationsSetupEnableMfa}
      title={title}
      description={description}
      onClose={onClose}
      onBackButtonPress={onClose}
      buttons={<StepUpButton />}
    />
  );
}
