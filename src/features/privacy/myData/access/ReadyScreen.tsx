/*
 * Opens the finished overview as a PDF and says from when until when it can be had. Address and
 * dates come out of the cached status, while the file helper does the opening and reports its
 * progress to the button.
 */
import { useOpenFile } from '@/app/files/useOpenFile';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { StatusPage } from './StatusPage';
import { useAvailability } from './useAvailability';

/** The overview can be read. */
export function ReadyScreen() {
  const { t } = useTranslation();
  // `availableUntil` is shown twice, in the body and in a line of its own. Both use the same
  // formatted text, so they can't differ.
  const { pdfUrl, availableSince, availableUntil } = useAvailability();
  const { handleOpenFile, isLoadingFile } = useOpenFile();
  // Made anew with each render, so a press uses the address from the latest status and not the one
  // from the first.
  const open = () =>
    handleOpenFile({
      uri: pdfUrl ?? '',
      type: 'application/pdf',
      name: 'right-of-access.pdf',
      // The next overview comes under the same address.
      isChanging: true,
    });
  return (
    <StatusPage
      title={t('Profile.Privacy.MyData.RightOfAccess.Ready.Header5')}
      body={t('Profile.Privacy.MyData.RightOfAccess.Ready.BodyText', { availableUntil })}
    >
      <Button.Primary
        testID={makeTestID('openPdfButton')}
        title={t('Profile.Privacy.MyData.RightOfAccess.Ready.PrimaryButtonText')}
        iconSource="FunctionalExternalLink"
        loading={isLoadingFile}
        onPress={() => void open()}
      />
      <Text.Body>
        {t('Profile.Privacy.MyData.RightOfAccess.Ready.AvailableSince.BodyText', {
          availableSince,
        })}
      </Text.Body>
      <Text.Body>
        {t('Profile.Privacy.MyData.RightOfAccess.Ready.AvailableUntil.BodyText', {
          availableUntil,
        })}
      </Text.Body>
    </StatusPage>
  );
}
