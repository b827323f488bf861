import { memo } from 'react';
import { PublicServiceAnnouncement, useHomeCmsNotificationContent } from '@/features/home';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/** The same news as on the app's home screen: closed there, it is gone here too. */
export const PektoPublicServiceAnnouncement = memo(function PektoPublicServiceAnnouncement() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PublicServiceAnnouncement
      notification={useHomeCmsNotificationContent()}
      containerStyle={styles.container}
      testID="pektoPublicServiceAnnouncement"
      closeTestID="pektoPublicServiceAnnouncementCloseButton"
    />
  );
});

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  container: { paddingHorizontal: spacing.m },
}));
