/*
 * Draws the card for one order: a status in the header, up to two lines of handover details, and a
 * button whose action belongs to the caller. The exported component only sets the theme and passes
 * its props on to an inner one, which does the work. There the service type picks the texts and
 * the place to show, and the date line depends on the handover point alone, so an order that is
 * brought home can have one too.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { toTitleCase } from '@/app/text/casing';
import {
  formatHandoverPointDateTime,
  formatHomeDeliveryAddress,
  isHomeDeliveryService,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Text } from '@/ui/text/Text';
import type { PektoOrderSummary } from '../data/orders';
import { getOrderStatusLabel } from './getOrderStatusLabel';
import { OrderCard } from './OrderCard';

type PektoOrderSummaryCardProps = {
  order: PektoOrderSummary;
  onPressAction: () => void;
  /** Otherwise it invites to look at the order. */
  buttonTitle?: string;
  /**
   * Comes after the card's own style in the array, so where both set a property, such as
   * backgroundColor, the caller's value wins.
   */
  cardStyle?: StyleProp<ViewStyle>;
  isActionLoading?: boolean;
};

/** One order at a glance: where it stands, where and when it is handed over. In the web shop's colours everywhere. */
export const PektoOrderSummaryCard = (props: PektoOrderSummaryCardProps) => (
  <ThemeProvider theme="pekto">
    <SummaryCard {...props} />
  </ThemeProvider>
);

/**
 * Kept apart from the exported component so that its hooks run beneath the ThemeProvider. Called
 * one level up, useThemedStyles would sit outside the provider and miss the pekto theme.
 */
function SummaryCard({
  order,
  onPressAction,
  buttonTitle,
  cardStyle,
  isActionLoading = false,
}: PektoOrderSummaryCardProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { deliveryAddress, handoverPoint, serviceType, status } = order;
  // Worked out once for the title, the status label, the place line and the button text, so that
  // these can't contradict each other on one card.
  const isHomeDelivery = isHomeDeliveryService(serviceType);
  return (
    <OrderCard
      headerTitle={t(
        isHomeDelivery ? 'pekto:OrderSummary.HomeDelivery.Title' : 'pekto:OrderSummary.Title',
      )}
      headerSubtitle={getOrderStatusLabel({ status, isHomeDelivery })}
      headerIcon="ShopPikwell"
      containerSubtitleStyle={styles.status}
      style={[styles.card, cardStyle]}
    >
      <OrderCard.Content>
        {isHomeDelivery ? (
          <Line icon="FunctionalDelivery" text={formatHomeDeliveryAddress({ deliveryAddress })} />
        ) : (
          <Line icon="FunctionalLocationPin" text={toTitleCase(handoverPoint?.name ?? '')} />
        )}
        {handoverPoint?.timeSlotDate && (
          <Line icon="FunctionalCalendar" text={formatHandoverPointDateTime(handoverPoint)} />
        )}
      </OrderCard.Content>
      <OrderCard.Action
        onPress={onPressAction}
        testID={makeTestID('openOrder')}
        loading={isActionLoading}
        title={
          buttonTitle ??
          t(
            isHomeDelivery
              ? 'pekto:OrderSummary.Action.HomeDelivery.View'
              : 'pekto:OrderSummary.Action.View',
          )
        }
      />
    </OrderCard>
  );
}

/**
 * The text may be null; the icon is drawn all the same.
 */
function Line({ icon, text }: { icon: IconSource; text: string | null }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  return (
    <View style={styles.line}>
      <Icon source={icon} color={theme.colors.colorNeutral800} />
      <Text.Body numberOfLines={accessibleNumberOfLines(2)} style={styles.lineText}>
        {text}
      </Text.Body>
    </View>
  );
}

/**
 * With flex 1 the text takes the width that the icon and the gap leave, so a long address wraps
 * inside the row.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  card: { backgroundColor: colors.colorNeutral000 },
  status: {
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorNeutral100,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  lineText: { flex: 1 },
}));
