/*
 * Loads one gift card and shows its balance, expiry, reference number, transactions and
 * instructions. The screen itself settles the title, the tracking and what stands there while the
 * card is missing; `Details` and its parts get a loaded card and don't have to deal with loading.
 * The card's status, read through `getGiftCardStatus`, decides on the notices, the greyed amount
 * and whether instructions follow.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { SortOrder } from '@/api/schema/enums';
import { formatDate } from '@/app/dates/formatDate';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { formatSum } from '@/app/numbers/formatSum';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { yeltoColors } from '@/theme/palettes';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { FactRow } from './FactRow';
import { GiftCardInstructions } from './GiftCardInstructions';
import { GiftCardsFailure } from './GiftCardsFailure';
import { getGiftCardStatus } from './giftCardStatus';
import { TransactionItem } from './TransactionItem';
import { type GiftCardDetails, useGiftCardDetails } from './useGiftCardDetails';

/** What is left on a gift card, where the rest went, and how to pay with it. */
export function GiftCardDetailsScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'GIFT_CARD_DETAILS'>>();
  const { giftCardId } = params;
  const { giftCardDetails, isLoading, refetch } = useGiftCardDetails({
    giftCardId,
    sortOrder: SortOrder.Asc,
  });
  // The name handed over by the list serves until the card is loaded, and afterwards if the card
  // has none.
  const name = giftCardDetails?.name ?? params.name;
  useNavTitle(name);
  // The second argument turns true once the details are there, so that `name` is by then the best
  // one known.
  useAnalyticsEvent(
    { event_name: 'content view', content: [{ id: giftCardId, name, type: 'gift card' }] },
    giftCardDetails !== undefined,
  );
  // Comes before the other two cases: a card that is already there stays on the page while it is
  // loaded again or when that fails.
  if (giftCardDetails) return <Details giftCard={giftCardDetails} />;
  if (isLoading) {
    return <ActivityIndicator testID={makeTestID('giftCardDetailsScreenActivityIndicator')} />;
  }
  // Neither a card nor loading: the request has ended without a result.
  return <GiftCardsFailure onRetry={refetch} />;
}

function Details({ giftCard }: { giftCard: GiftCardDetails }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { availableAmount, referenceNumber, status, transactions } = giftCard;
  // More than one of these can matter on the page: a blocked card gets its notice, while the
  // expiry row looks at the same status for itself.
  const { isBlocked, isExpired, isUsed } = getGiftCardStatus(status);
  const amount = formatSum(availableAmount);
  // False for a card that can be used, which React Native ignores among styles. Otherwise the
  // amount turns grey, both at the top and in the last row.
  const amountStyle = (isBlocked || isExpired || isUsed) && styles.unusable;
  // Also decides on the divider of the last row, which draws its own upper line when a history
  // stands above it.
  const hasTransactions = isNonEmptyArray(transactions);
  const balance = t('Profile.GiftCards.Details.Balance');
  // The amount appears twice, as the headline and as the closing balance under the transactions.
  // These keep the order they came in, with their position as key. A used card gets no
  // instructions at all; an expired one does, and `GiftCardInstructions` adapts them.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {isBlocked && <BlockedNotice />}
      <View
        {...accessibilityProps({
          accessible: true,
          accessibilityRole: 'header',
          accessibilityLabel: balance,
          accessibilityValue: { text: amount },
        })}
        style={styles.balance}
      >
        <Text.Body>{balance}</Text.Body>
        <Text.Header2 accessibilityRole="text" style={amountStyle}>
          {amount}
        </Text.Header2>
      </View>
      <ExpiryRow giftCard={giftCard} />
      <FactRow
        label={t('Profile.GiftCards.Details.ReferenceNumber')}
        value={referenceNumber ?? ''}
      />
      {hasTransactions && (
        <>
          <SectionHeader title={t('Profile.GiftCards.Details.TransactionHistory')} />
          {transactions.map((transaction, position) => (
            <TransactionItem key={position} transactionItem={transaction} />
          ))}
        </>
      )}
      <FactRow
        topDivider={hasTransactions}
        label={t('Profile.GiftCards.Details.Saldo')}
        value={amount}
        isStrong
        valueStyle={amountStyle}
      />
      {!isUsed && <GiftCardInstructions giftCard={giftCard} />}
    </ScrollView>
  );
}

/**
 * The white comes from the fixed palette, so text and icon don't change with the theme, while the
 * background does.
 */
function BlockedNotice() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const navigation = useNavigation();
  return (
    <MessageListItem
      iconSource="FunctionalWarningCircle"
      iconColor={yeltoColors.white}
      title={t('Profile.GiftCards.Details.Blocked.Title')}
      titleColor={yeltoColors.white}
      subtitleCombinedLinkText={{
        translationKey: 'Profile.GiftCards.Details.Blocked.SubtitleCombinedLinkText',
        color: yeltoColors.white,
        onPres: () => navigation.navigate('PROFILE_SERVICES_CONTACTUS', { storeType: 'yelto' }),
      }}
      backgroundColor={colors.colorError500}
      bottomDivider={false}
    />
  );
}

function ExpiryRow({ giftCard }: { giftCard: GiftCardDetails }) {
  const { t } = useTranslation();
  const { validUntil, daysUntilExpiration, status } = giftCard;
  const { isExpired, isExpiringSoon } = getGiftCardStatus(status);
  // Expired is asked first and wins over expiring soon. With 3 days left the notice counts 3; a
  // missing number of days is counted as 0.
  const notice = isExpired
    ? t('Profile.GiftCards.Details.Expired')
    : isExpiringSoon
      ? t('Profile.GiftCards.Overview.ExpiresIn', { count: daysUntilExpiration ?? 0 })
      : undefined;
  // A separate form of the date for screen readers, as the one on screen is written with digits
  // and slashes.
  const spokenDate = formatDate(validUntil, { accessible: true });
  // An expired card is read out as the notice alone, without its date. Otherwise the date is
  // followed by the notice if there is one; `filter(Boolean)` keeps a missing notice from leaving
  // a stray comma.
  return (
    <FactRow
      topDivider
      label={t('Profile.GiftCards.Details.ExpirationDate')}
      value={formatDate(validUntil, { format: 'dd/MM/yyyy' })}
      notice={notice}
      spoken={isExpired ? notice : [spokenDate, notice].filter(Boolean).join(', ')}
    />
  );
}

/**
 * The column style sits on the content rather than on the page, so the background still fills the
 * whole width.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, paddingBottom: spacing.xl },
  balance: { alignItems: 'center', gap: spacing.xs, padding: spacing.l },
  unusable: { color: colors.colorNeutral500 },
}));
