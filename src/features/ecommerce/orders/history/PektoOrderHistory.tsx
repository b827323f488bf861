/*
 * Shows orders as a horizontal row of cards that snaps from one to the next, with a placeholder
 * while loading and an optional message when there are none. The card width is worked out here
 * from the window and the column, and the list is told the same numbers for its layout and its
 * snapping. Pressing a card's action calls the caller's handler if there is one, and otherwise
 * opens the order's detail screen.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { FlatList, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { DIMENSIONS } from '@/theme/metrics';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { Text } from '@/ui/text/Text';
import type { PektoOrderSummary } from '../data/orders';
import { PektoOrderSummaryCard } from '../summary/PektoOrderSummaryCard';

type PektoOrderHistoryProps = {
  orders: readonly PektoOrderSummary[];
  isLoading?: boolean;
  /** Says so when there are none. */
  showEmptyState?: boolean;
  orderButtonTitle?: string;
  /** In place of opening the order. */
  onPressOrderAction?: (order: PektoOrderSummary) => void;
  isActionLoading?: boolean;
  /**
   * Applied after the computed width and margin, so it can override them. The list's offsets don't
   * follow such a change: keep width and marginRight out of it.
   */
  cardStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const { gridSize } = DIMENSIONS.metrics;
const HORIZONTAL_PADDING = 2 * gridSize;
const VERTICAL_PADDING = gridSize;
/**
 * Used for the margin between cards, the item offsets and the snap interval. These must agree, or
 * the list comes to rest beside the start of a card.
 */
const GAP = 2 * gridSize;
/**
 * For the placeholder alone; the cards aren't given this height.
 */
const HEIGHT = 200;

/** Orders side by side. With more than one, the next looks in at the edge. */
export const PektoOrderHistory = memo(function PektoOrderHistory({
  orders,
  isLoading = false,
  showEmptyState = false,
  orderButtonTitle,
  onPressOrderAction,
  isActionLoading = false,
  cardStyle,
  containerStyle,
}: PektoOrderHistoryProps) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // Read before the early returns, because hooks have to run in the same order on each render.
  const usableWidth = useUsableWidth();
  // Comes before the check for an empty list, so that orders still on their way aren't reported as
  // none.
  if (isLoading) return <PektoOrderHistoryLoader width={usableWidth} />;
  if (orders.length === 0) return showEmptyState ? <NoActiveOrders /> : null;

  const hasMore = orders.length > 1;
  // The padding equals the gap, so the next card shows by exactly the width taken off here. Say
  // gridSize is 8, xl is 24 and the window is 390 within the column: 358 is usable, a card is 334
  // wide, and the next starts at 16 + 334 + 16 = 366, leaving 24 in view.
  const width = hasMore ? usableWidth - DIMENSIONS.spacing.xl : usableWidth;
  const open = ({ orderId }: PektoOrderSummary) =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'PEKTO_ORDER_DETAIL_SCREEN',
      params: { orderId },
    });
  return (
    <FlatList
      horizontal
      data={orders}
      keyExtractor={({ orderId }) => orderId}
      renderItem={({ item, index }) => (
        <PektoOrderSummaryCard
          order={item}
          buttonTitle={orderButtonTitle}
          isActionLoading={isActionLoading}
          onPressAction={() => (onPressOrderAction ?? open)(item)}
          cardStyle={[{ width, marginRight: index < orders.length - 1 ? GAP : 0 }, cardStyle]}
        />
      )}
      getItemLayout={(_, index) => ({ length: width, offset: (width + GAP) * index, index })}
      scrollEnabled={hasMore}
      snapToAlignment="start"
      snapToInterval={width + GAP}
      decelerationRate="fast"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, containerStyle]}
    />
  );
});

/** Also once the phone is turned. */
const useUsableWidth = () =>
  Math.min(useWindowDimensions().width, COLUMN.maxWidth) - 2 * HORIZONTAL_PADDING;

/**
 * Takes the full usable width, as a single order would, since the number of orders isn't known
 * yet.
 */
function PektoOrderHistoryLoader({ width }: { width: number }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...accessibilityProps({ accessibilityState: { busy: true } })} style={styles.row}>
      <Skeleton
        width={width}
        height={HEIGHT}
        shapes={[{ x: 0, y: 0, width, height: HEIGHT, radius: DIMENSIONS.borderRadius.l }]}
      />
    </View>
  );
}

function NoActiveOrders() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.empty}>
      <Icon source="FunctionalBox" color={theme.colors.colorNeutral800} />
      <Text.Body medium>{t('pekto:OrderHistory.ActiveOrders.EmptyState.Title')}</Text.Body>
      <Text.Body style={styles.centred}>
        {t('pekto:OrderHistory.ActiveOrders.EmptyState.Subtitle')}
      </Text.Body>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: { paddingHorizontal: HORIZONTAL_PADDING, paddingVertical: VERTICAL_PADDING },
  empty: {
    alignItems: 'center',
    gap: spacing.s,
    margin: spacing.m,
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: borderRadius.l,
    borderColor: colors.colorNeutral200,
  },
  centred: { textAlign: 'center' },
}));
