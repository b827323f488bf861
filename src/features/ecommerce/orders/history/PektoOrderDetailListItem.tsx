/*
 * Draws one order as a pressable list row and opens its detail screen in the modal navigator by
 * order id. The service type decides both the icon and the line under the date: the delivery
 * address for home delivery, the name of the handover point otherwise. The memo compares the order
 * by reference, so a changed order has to arrive as a new object.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { toTitleCase } from '@/app/text/casing';
import { formatHomeDeliveryAddress, isHomeDeliveryService } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import type { PektoOrderSummary } from '../data/orders';

/** An order that was handed over: when, where, and what it cost. Leads to all that is known of it. */
export const PektoOrderDetailListItem = memo(function PektoOrderDetailListItem({
  order,
}: {
  order: PektoOrderSummary;
}) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // A missing total price is shown as an amount of zero, not left out.
  const { deliveryAddress, handoverPoint, orderId, serviceType, totalPrice } = order;
  const isHomeDelivery = isHomeDeliveryService(serviceType);
  // An order may come without a handover point; the empty object keeps the destructuring from
  // throwing and leaves the three values undefined.
  const { timeSlotDate, timeSlotStart, timeSlotEnd } = handoverPoint ?? {};
  // Needs both ends of the slot. From 10:00 and 12:00 it makes " | 10:00 - 12:00" plus the
  // translated unit; with one end missing nothing follows the date.
  const time =
    timeSlotStart && timeSlotEnd && ` | ${timeSlotStart} - ${timeSlotEnd}${t('Global.TimeUnit')}`;
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      onPress={() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'PEKTO_ORDER_DETAIL_SCREEN',
          params: { orderId },
        })
      }
    >
      <ListItem.Icon
        source={isHomeDelivery ? 'FunctionalDelivery' : 'FunctionalBox'}
        color={theme.colors.colorNeutral800}
        style={styles.icon}
      />
      <ListItem.Content
        amount={<ListItem.Title>{formatPriceAmount({ amount: totalPrice ?? 0 })}</ListItem.Title>}
      >
        <ListItem.Title>
          {formatDate(timeSlotDate, { format: 'dd/MM/yyyy' })}
          {time}
        </ListItem.Title>
        <ListItem.Subtitle>
          {isHomeDelivery
            ? formatHomeDeliveryAddress({ deliveryAddress })
            : toTitleCase(handoverPoint?.name ?? '')}
        </ListItem.Subtitle>
        <ListItem.Subtitle>{`${t('Global.NumberAbbreviation')} ${orderId}`}</ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
});

const themedStyles = ThemedStyleSheet.create(() => ({ icon: { alignSelf: 'flex-start' } }));
