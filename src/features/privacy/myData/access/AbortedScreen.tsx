/*
 * Offers another try after an aborted request. The press goes through the shared asking hook,
 * which on success resets the stack to the in-progress screen.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { StatusPage } from './StatusPage';
import { useAskAgain } from './useAskAgain';

/** The request has come to nothing. */
export function AbortedScreen() {
  const { t } = useTranslation();
  // `roaRequested` keeps the button locked between the success and the reset. After a failure both
  // flags are false again and the button can be pressed once more.
  const { requestRightOfAccess, isRequesting, roaRequested } = useAskAgain();
  return (
    <StatusPage
      title={t('Profile.Privacy.MyData.RightOfAccess.Aborted.Header5')}
      body={t('Profile.Privacy.MyData.RightOfAccess.Aborted.BodyText')}
    >
      <Button.Primary
        testID={makeTestID('tryAgainButton')}
        title={t('Profile.Privacy.MyData.RightOfAccess.Aborted.PrimaryButtonText')}
        loading={isRequesting}
        disabled={roaRequested}
        onPress={requestRightOfAccess}
      />
    </StatusPage>
  );
}
