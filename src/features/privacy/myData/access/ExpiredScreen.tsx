/*
 * Tells between which dates the overview could be had and lets the customer ask for a new one. The
 * dates come from the cached status, and a successful request replaces this screen with the
 * in-progress one.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { StatusPage } from './StatusPage';
import { useAskAgain } from './useAskAgain';
import { useAvailability } from './useAvailability';

/** The overview could be read, but no longer. */
export function ExpiredScreen() {
  const { t } = useTranslation();
  // Asking again changes the cached status at once, but that change rewrites `requestStatus`
  // alone. Both dates therefore keep their values while the button is loading.
  const { availableSince, availableUntil } = useAvailability();
  const { requestRightOfAccess, isRequesting, roaRequested } = useAskAgain();
  return (
    <StatusPage
      title={t('Profile.Privacy.MyData.RightOfAccess.Expired.Header5')}
      body={t('Profile.Privacy.MyData.RightOfAccess.Expired.BodyText')}
    >
      <Button.Primary
        testID={makeTestID('requestROAAgainButton')}
        title={t('Profile.Privacy.MyData.RightOfAccess.Expired.PrimaryButtonText')}
        loading={isRequesting}
        disabled={roaRequested}
        onPress={requestRightOfAccess}
      />
      <Text.Body>
        {t('Profile.Privacy.MyData.RightOfAccess.Expired.AvailableSince.BodyText', {
          availableSince,
        })}
      </Text.Body>
      <Text.Body>
        {t('Profile.Privacy.MyData.RightOfAccess.Expired.AvailableUntil.BodyText', {
          availableUntil,
        })}
      </Text.Body>
    </StatusPage>
  );
}
