/*
 * Shows the title and long description of one newsletter, and below them a sentence on the
 * subscription itself. That sentence depends on the subscription type and names the store and the
 * date of the last update.
 */
import { View } from 'react-native';
import { CommunicationSubscriptionType } from '@/api/schema/enums';
import { formatDate } from '@/app/dates/formatDate';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import type { NewsletterSubscription } from './useNewsletterSubscriptions';

type Props = { subscription: NewsletterSubscription; store: string };

/** What a newsletter is about, and how the customer has come to get it. */
export function NewsletterInfoSheet({ subscription, store }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { shortDescription, longDescription, subscriptionType, updatedAt } = subscription;
  // The type becomes the last part of a translation key, so null has to be ruled out along with
  // `NotSubscribed`. The sentence also needs a date: 5 March 2024 is shown as 05/03/2024, and
  // without `updatedAt` the whole paragraph is left out.
  const isChosen =
    subscriptionType !== null && subscriptionType !== CommunicationSubscriptionType.NotSubscribed;
  return (
    <View style={styles.sheet}>
      <Text.Header5 style={styles.title}>{shortDescription}</Text.Header5>
      <Text.Body>{longDescription}</Text.Body>
      {isChosen && updatedAt && (
        <Text.Body>
          {t(`Profile.Newsletter.Subscriptions.MoreInfo.BodyCopy.${subscriptionType}`, {
            updatedAt: formatDate(updatedAt, { format: 'dd/MM/yyyy' }),
            store,
          })}
        </Text.Body>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  sheet: { gap: spacing.m, paddingHorizontal: spacing.l, paddingVertical: spacing.m },
  title: { textAlign: 'center' },
}));
