/*
 * Puts the open orders in a horizontal row at the top of a vertical list, with the collected ones
 * as rows below. One query feeds both parts, and isCollected splits its result. The spinner and
 * the error page stand in for the list only while there is no answer at all; once there is one, it
 * stays on screen through a reload or a failure.
 */
import { SectionList, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Button } from '@/ui/buttons/Button';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { isCollected } from '../detail/isCollected';
import { usePektoOrderHistory } from '../data/usePektoOrderHistory';
import { PektoMaintenanceWrapper } from '../shop/PektoMaintenanceWrapper';
import { PektoOrderDetailListItem } from './PektoOrderDetailListItem';
import { PektoOrderHistory } from './PektoOrderHistory';

/**
 * Overview is a component of its own so that its hooks run inside the theme and the maintenance
 * wrapper, not above them.
 */
export const PektoOrderHistoryOverviewScreen = () => (
  <ThemeProvider theme="pekto">
    <PektoMaintenanceWrapper>
      <Overview />
    </PektoMaintenanceWrapper>
  </ThemeProvider>
);

/** Every order of the customer: what is still to come, then what was collected. */
function Overview() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { orders, isLoading, hasAnswer, isError, refetch } = usePektoOrderHistory();
  if (isLoading && !hasAnswer) return <ActivityIndicator />;
  // This is for a failed request without an earlier answer. A customer who simply has no orders
  // gets the list, with the empty message in its header.
  if (isError && !hasAnswer)
    return (
      <EmptyState
        isPage
        icon="FunctionalBox"
        title={t('pekto:OrderHistory.EmptyState.Title')}
        body={t('pekto:OrderHistory.EmptyState.Body')}
      >
        <Button.Tertiary
          title={t('pekto:OrderHistory.EmptyState.RetryButton')}
          onPress={() => void refetch()}
        />
      </EmptyState>
    );

  // The two filters are each other's opposite, so an order lands in exactly one part. Of three
  // orders with one collected, two become cards and one becomes a row.
  const openOrders = orders.filter((order) => !isCollected(order));
  // With nothing collected the list gets no section, not an empty one, so the heading for past
  // orders isn't drawn either.
  const pastOrders = orders.filter(isCollected);
  return (
    <SectionList
      sections={pastOrders.length > 0 ? [{ data: pastOrders }] : []}
      keyExtractor={({ orderId }) => orderId}
      renderItem={({ item }) => <PektoOrderDetailListItem order={item} />}
      renderSectionHeader={() => (
        <SectionHeader title={t('pekto:OrderHistory.SectionHeader.PastOrders')} />
      )}
      ListHeaderComponent={
        <>
          <SectionHeader title={t('pekto:OrderHistory.SectionHeader.AmendableOrders')} />
          <View style={styles.openOrders}>
            <PektoOrderHistory orders={openOrders} showEmptyState />
          </View>
        </>
      }
      stickySectionHeadersEnabled={false}
      style={styles.screen}
      contentContainerStyle={COLUMN}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  openOrders: { paddingVertical: spacing.s },
}));
