import { View } from 'react-native';
import { formatNotificationDate } from '@/app/dates/formatNotificationDate';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem, type ListItemProps } from '@/ui/lists/ListItem';

type Props = Pick<ListItemProps, 'accessibilityActions' | 'onAccessibilityAction' | 'onPress'> & {
  icon?: IconSource;
  title: string;
  titleLines: number;
  subtitle?: string | null;
  date: string | null;
  isRead: boolean;
  /** It has been pressed, and what it leads to is on its way. */
  isOpening?: boolean;
  /** For screen readers: what the message is about. */
  topic?: string;
};

/** One message of an inbox. What hasn't been read stands out. */
export function InboxRow({
  icon,
  title,
  titleLines,
  subtitle,
  date,
  isRead,
  isOpening = false,
  topic,
  ...row
}: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  const when = formatNotificationDate(date);
  const unread = !isRead && t('accessibility:Profile.NotificationInbox.Overview.Unread');
  return (
    <ListItem
      {...row}
      bottomDivider
      accessibilityLabel={title}
      accessibilityValue={{ text: [unread, topic, when].filter(Boolean).join(', ') }}
      containerStyle={isRead && styles.read}
    >
      {isOpening ? (
        <View style={styles.icon}>
          <Icon.SpinnerAnimation>
            <Icon source="FunctionalLoading" color={theme.colors.colorNeutral800} />
          </Icon.SpinnerAnimation>
        </View>
      ) : (
        icon && (
          <ListItem.Icon source={icon} color={theme.colors.colorNeutral800} style={styles.icon} />
        )
      )}
      <ListItem.Content>
        {subtitle && (
          <ListItem.Subtitle numberOfLines={accessibleNumberOfLines(1)}>
            {subtitle}
          </ListItem.Subtitle>
        )}
        <ListItem.Title
          numberOfLines={accessibleNumberOfLines(titleLines)}
          style={isRead ? styles.readTitle : styles.unreadTitle}
        >
          {title}
        </ListItem.Title>
        <ListItem.Subtitle style={styles.date}>{when}</ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  read: { backgroundColor: colors.colorNeutral100 },
  icon: { alignSelf: 'flex-start' },
  readTitle: FontStyles.fontStyleBody,
  unreadTitle: FontStyles.fontStyleBodyBold,
  date: { ...FontStyles.fontStyleSubtext, color: colors.colorNeutral600 },
}));
