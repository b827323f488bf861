/*
 * Shows the CMS notification from the home feature on the code screen as well. The content comes
 * from the hook and the drawing from the shared component; only the margins and the test IDs are
 * set here.
 */
import { PublicServiceAnnouncement, useHomeCmsNotificationContent } from '@/features/home';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/** Whatever concerns all customers concerns them at the checkout as well. */
export function QRPublicServiceAnnouncement() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PublicServiceAnnouncement
      notification={useHomeCmsNotificationContent()}
      testID="qrPublicServiceAnnouncement"
      closeTestID="qrPublicServiceAnnouncementCloseButton"
      containerStyle={styles.announcement}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  announcement: { marginHorizontal: spacing.m, marginBottom: spacing.m },
}));
