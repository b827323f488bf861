import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { GuardButtonColumn } from '@/identity/guards/GuardButtonColumn';
import { useOnGuardClose } from '@/identity/guards/useOnGuardClose';
import { illustrationsPermissionStats } from '@/theme/illustrations/pictures';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { StatisticsFailure } from './StatisticsFailure';
import { useActivatePurchaseStatistics } from './useActivatePurchaseStatistics';
import { useUpdatePrivacyUser } from './useUpdatePrivacyUser';

/** Asks whether purchases may be looked at. Once they may, the statistics take its place. */
export function PurchaseStatisticsPermissionScreen({ isPrivacyUser }: { isPrivacyUser: boolean }) {
  const { t } = useTranslation();
  const { onClose } = useOnGuardClose({});
  // Modals lie above all screens, also above one that a notification opens.
  const isFocused = useIsFocused();
  const [hasFailed, setHasFailed] = useState(false);
  const { isUpdatingPrivacyUser, handleUpdatePrivacy } = useUpdatePrivacyUser();
  const { isActivatingPurchaseStatistics, activatePurchaseStatistics } =
    useActivatePurchaseStatistics();

  const handleActivatePurchaseStatistics = useOneAtATime(async () => {
    if (isPrivacyUser) handleUpdatePrivacy();
    setHasFailed((await activatePurchaseStatistics()) !== true);
  });

  // Another try can also come from the message about the failure.
  if (hasFailed && !isActivatingPurchaseStatistics) {
    return (
      <StatisticsFailure problem="Activation.UpdateFailed" onRetry={() => setHasFailed(false)} />
    );
  }
  return (
    <CTAModal
      visible={isFocused}
      mode="secondary"
      image={illustrationsPermissionStats}
      title={t('Profile.PurchaseStatistics.Permission.HeroMessage')}
      description={t(
        isPrivacyUser
          ? 'Profile.PurchaseStatistics.Permissions.PrivacyUser.BodyCopy'
          : 'Profile.PurchaseStatistics.Permission.BodyCopy',
      )}
      buttons={
        <GuardButtonColumn>
          <Button.Primary
            title={t('Profile.PurchaseStatistics.Permission.PrimaryButton')}
            loading={isUpdatingPrivacyUser || isActivatingPurchaseStatistics}
            onPress={() => void handleActivatePurchaseStatistics()}
            testID={makeTestID('activatePurchaseStatisticsButton')}
          />
          <Button.Tertiary
            title={t('Profile.PurchaseStatistics.Permission.TertiaryButton')}
            onPress={onClose}
            testID={makeTestID('cancelPurchaseStatisticsButton')}
          />
        </GuardButtonColumn>
      }
      onBackButtonPress={onClose}
    />
  );
}
