import { useNavigation } from '@react-navigation/native';
import type { InboxMessageFragment } from '@/api/schema';
import { InboxMessageCategory } from '@/api/schema/enums';
import { formatNotificationDate } from '@/app/dates/formatNotificationDate';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { TextPage } from '../../components/TextPage';
import { getTopicKey } from './messageTopics';

/** Where a message leads to. */
const SCREENS = {
  [InboxMessageCategory.PurchaseStatistics]: 'PURCHASE_STATISTICS_NAVIGATOR',
  [InboxMessageCategory.Receipts]: 'RECEIPTS_NAVIGATOR',
  [InboxMessageCategory.Warranties]: 'WARRANTIES_NAVIGATOR',
  [InboxMessageCategory.GiftCards]: 'GIFT_CARDS_NAVIGATOR',
  [InboxMessageCategory.ShoppingLists]: 'SHOPPING_LIST_NAVIGATOR',
  [InboxMessageCategory.Default]: undefined,
} as const;

/** A message of the app's own inbox, and the way to what it is about. */
export function MessageScreen({ message }: { message: InboxMessageFragment }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { categoryName, title, body, createdAt } = message;
  const category = t(getTopicKey(categoryName));
  useNavTitle(category);
  const screen = categoryName ? SCREENS[categoryName] : undefined;
  return (
    <TextPage style={styles.page}>
      <Text.Subtext style={styles.date}>{formatNotificationDate(createdAt)}</Text.Subtext>
      <Text.Header4>{title}</Text.Header4>
      <Text.Body>
        {body || t('Profile.NotificationInbox.NotificationDetail.EmptyBody.BodyCopy')}
      </Text.Body>
      {screen && (
        <Button.Primary
          title={t('Profile.NotificationInbox.NotificationDetail.PrimaryButton', {
            category: category.toLowerCase(),
          })}
          testID={makeTestID('notificationDetailPrimaryButton')}
          containerStyle={styles.button}
          onPress={() => navigation.navigate(screen)}
        />
      )}
    </TextPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { gap: spacing.s, paddingTop: spacing.l },
  date: { color: colors.colorNeutral600 },
  button: { marginTop: spacing.m },
}));
