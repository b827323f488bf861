/*
 * Asks the customer in the app's own words first, so the system's question only follows a yes. The
 * main button goes to `onAllow`, while the cross, the back button and the "later" button end in
 * `onClose`. Nothing here remembers an answer: visibility follows the focus of the screen, and the
 * modal is gone for good only when the parent stops rendering it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { illustrationsPermissionNotificationsHeader } from '@/theme/illustrations/pictures';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';
import { Modal } from '@/ui/modals/Modal';

type Props = { onAllow: () => Promise<unknown>; onClose: () => void };

/**
 * Without `details` nothing is added, as spreading undefined is a no-op. The detail passed below
 * is the translated label, so its value differs by language.
 */
const track = (name: string, details?: { event_details1: string }) =>
  Analytics.trackEvent({ event_name: 'interaction', interaction_name: name, ...details });

/** Explains what notifications are good for before the system asks. It goes with the answer. */
export function NotificationPermissionsModal({ onAllow, onClose }: Props) {
  const { t } = useTranslation();
  const allow = t('Profile.Settings.Notifications.Permissions.PrimaryButton');
  const later = t('Profile.Settings.Notifications.Permissions.TertiaryButton');
  const title = t('Profile.Settings.Notifications.Permissions.Title');
  // While the system asks.
  const askSystem = useOneAtATime(async () => {
    // Tracked before the wait, so the click counts even if `onAllow` fails or never settles.
    track('click: onboarding confirm', { event_details1: allow });
    await onAllow();
  });
  const close = () => {
    track('click: onboarding close');
    onClose();
  };
  return (
    // A notification may open another screen meanwhile.
    <Modal
      isVisible={useIsFocused()}
      withBackdrop={false}
      accessibilityLabel={title}
      onBackButtonPress={close}
    >
      <ImageCTAModal
        hasCloseButton
        closeButtonCallback={close}
        image={illustrationsPermissionNotificationsHeader}
        title={title}
        subTitle={t('Profile.Settings.Notifications.Permissions.Body')}
        actionButtonProps={{
          label: allow,
          testID: 'primaryButton',
          onPress: () => void askSystem(),
        }}
        cancelButtonProps={{
          label: later,
          testID: 'tertiaryButton',
          // Doesn't reuse `close`: this way out is reported under another name, together with its
          // label.
          onPress() {
            track('click: onboarding button', { event_details1: later });
            onClose();
          },
        }}
      />
    </Modal>
  );
}
