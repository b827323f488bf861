import { useMemo } from 'react';
import { SectionList } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { getMonthlyTransactions } from './mobilityTransaction';
import {
  getTransactionKey,
  MobilityTransactionHistoryItem,
} from './MobilityTransactionHistoryItem';
import { useMobilityTransactionsHistory } from './useMobilityTransactionsHistory';

/** Everything that the customer has fuelled and charged, month by month. */
export function MobilityTransactionsHistoryScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const { transactions, isLoading, isError, refetch } = useMobilityTransactionsHistory();
  const sections = useMemo(() => getMonthlyTransactions(transactions), [transactions]);
  if (isLoading) return <ActivityIndicator />;
  if (isError) return <FailureState onRetry={refetch} />;
  return (
    <SectionList
      sections={sections}
      keyExtractor={getTransactionKey}
      renderSectionHeader={({ section: { title } }) =>
        title ? <SectionHeader title={title} /> : null
      }
      renderItem={({ item }) => <MobilityTransactionHistoryItem transaction={item} />}
      testID={makeTestID('mobilityTransactionsHistorySectionList')}
      style={styles.list}
      contentContainerStyle={COLUMN}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
