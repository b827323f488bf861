/*
 * Shows the recent transactions, a history row, the discount section and a floating button for the
 * energy stations. The screen calls the transactions hook once and passes the rows, the error flag
 * and the retry down to the list, while the sections fetch their own translations and navigation.
 * Placeholders fill the page during loading. After that a failure is reported inside the list
 * section, so the rest of the page stays usable.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FloatingActionButton } from '@/ui/lists/FloatingActionButton';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { EmptyList } from '../history/EmptyList';
import type { MobilityTransaction } from '../history/mobilityTransaction';
import {
  getTransactionKey,
  MobilityTransactionHistoryItem,
} from '../history/MobilityTransactionHistoryItem';
import { useMobilityRecentTransactions } from '../history/useMobilityRecentTransactions';

/** What the customer has fuelled and charged lately, and the way to do it again. */
export function MobilityOverviewScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { transactions, isLoading, isError, refetch } = useMobilityRecentTransactions();
  // This return replaces the whole page, the floating button included. The hooks stand above it,
  // so they run in the same order on each render.
  if (isLoading) {
    return (
      <View style={styles.page}>
        <ListContentLoaders testID={makeTestID('mobilityOverviewHomepageScreenContentLoaders')} />
      </View>
    );
  }
  // There is no separate page for errors. The hook gives an empty array when it has no data, so
  // after a failed first load the history row is hidden, just as it is for a customer without
  // transactions.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.aboveButton}>
        <RecentTransactionsList transactions={transactions} isError={isError} onRetry={refetch} />
        {transactions.length > 0 && <MobilityHistoryListMenuItem />}
        <DiscountSection />
      </ScrollView>
      <FloatingActionButton
        expanded
        shadow
        text={t('Profile.Mobility.Overview.FloatingButton')}
        onPress={() =>
          navigation.navigate('MODAL_NAVIGATOR', { screen: 'MODAL_ENERGY_STATION_NAVIGATOR' })
        }
        testID={makeTestID('mobilityOverviewFloatingButton')}
      />
    </View>
  );
}

type ListProps = {
  transactions: readonly MobilityTransaction[];
  /**
   * Matters just for an empty list: when rows are present they stay, and a failed refetch shows no
   * message.
   */
  isError: boolean;
  /**
   * What it returns is ignored, so the query's own `refetch` fits as it is.
   */
  onRetry: () => unknown;
};

/**
 * The rows decide first, the error second. With 3 transactions and an error, the 3 rows show and
 * nothing else. With 0 and an error, the error text shows with a retry; with 0 and no error, the
 * text for no data shows without one. The index goes into the key because the transactions come
 * without an id.
 */
function RecentTransactionsList({ transactions, isError, onRetry }: ListProps) {
  const { t } = useTranslation();
  return (
    <>
      <SectionHeader title={t('Profile.Mobility.Overview.SectionBreak.LastTransactionsTitle')} />
      {transactions.map((transaction, index) => (
        <MobilityTransactionHistoryItem
          key={getTransactionKey(transaction, index)}
          transaction={transaction}
        />
      ))}
      {transactions.length === 0 && (
        <EmptyList
          text={
            isError
              ? t('errors:Profile.Mobility.Overview.LastTransactions.HeroMessage')
              : t('Profile.Mobility.Overview.LastTransactions.NoTransactionsData')
          }
          onRetry={isError ? onRetry : undefined}
        />
      )}
    </>
  );
}

function MobilityHistoryListMenuItem() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      accessibilityLabel={t(
        'accessibility:Profile.Mobility.Overview.MenuCardTitle.AccessibilityLabel.History',
      )}
      onPress={() => navigation.navigate(' MOBILITY_TRANSACTIONS_HISTORY_SCREEN')}
      testID={makeTestID('mobilityTransactionsHistoryList')}
    >
      <ListItem.Content>
        <ListItem.Title>{t('Profile.Mobility.Overview.History.MenuCardTitle')}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

/**
 * Doesn't depend on the transactions, so it shows whether they are present, empty or failed.
 */
function DiscountSection() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Used twice: as the visible line and as the accessibility hint. The row has its own
  // accessibility label, which a screen reader uses instead of the texts inside it.
  const subtitle = t('Profile.Mobility.Overview.Discount.MenuCardSubtitle');
  return (
    <>
      <SectionHeader title={t('Profile.Mobility.Overview.SectionBreak.DiscountTitle')} />
      <ListItem
        bottomDivider
        accessibilityRole="button"
        accessibilityLabel={t(
          'accessibility:Profile.Mobility.Overview.MenuCardTitle.AccessibilityLabel.Discount',
        )}
        accessibilityHint={subtitle}
        onPress={() => navigation.navigate('MOBILITY_PROMO_CODE_SCREEN')}
      >
        <ListItem.Content>
          <ListItem.Title>{t('Profile.Mobility.Overview.Discount.MenuCardTitle')}</ListItem.Title>
          <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
    </>
  );
}

/**
 * `flexGrow` stretches short content to the height of the scroll view. The padding scales with the
 * grid: a grid size of 8, for example, leaves 88 below the last row. COLUMN is spread first, so
 * the values after it win.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  // The last row can be scrolled out from under it.
  aboveButton: { ...COLUMN, flexGrow: 1, paddingBottom: 11 * metrics.gridSize },
}));
