/*
 * Gives the announcement its room on the home screen. The room is passed down as containerStyle
 * instead of being drawn around it here, so it goes away together with an announcement that is
 * absent or has been closed.
 */
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import type { useHomeCmsNotificationContent } from '../content/useHomeCmsNotificationContent';
import { PublicServiceAnnouncement } from './PublicServiceAnnouncement';

type Props = { notification: ReturnType<typeof useHomeCmsNotificationContent> };

export function HomeScreenNotification({ notification }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PublicServiceAnnouncement
      notification={notification}
      containerStyle={styles.container}
      testID="homeNotification"
      closeTestID="homeNotificationCloseButton"
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  container: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
}));
