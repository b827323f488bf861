/*
 * Shows the cards, messages and rows that describe an order, for collection as well as for home
 * delivery. One pick-up point and one address feed the samples, and what varies is mainly the
 * status and the service type. Presses on the cards and messages lead nowhere.
 */
import { View } from 'react-native';
import { PektoOrderStatusFilter, ServiceType } from '@/api/schema/enums';
import { noop } from '@/app/helpers/functions';
import {
  PaymentInfoItem,
  PektoOrderAmendableMessage,
  PektoOrderDeliveryLine,
  type PektoOrderSummary,
  PektoOrderSummaryCard,
  PhoneNumberListItem,
  PracticalInfoListItem,
} from '@/features/ecommerce/orders';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

const ADDRESS = { zipCode: '9000', city: 'GENT', addressLines: ['12', 'B', 'LINDELAAN'] };
const POINT = {
  id: '5200',
  name: 'PIKWELL GENT',
  timeSlotDate: '2031-03-05',
  timeSlotStart: '16:00',
  timeSlotEnd: '18:00',
};

/**
 * Fills in four fields and casts the result, so any other field of the summary reads as undefined.
 * The pick-up point and the address are both present whatever the service type, so a card can't
 * tell collection from delivery by a missing one.
 */
const makeOrder = (status: PektoOrderStatusFilter, serviceType: ServiceType) =>
  ({ status, serviceType, handoverPoint: POINT, deliveryAddress: ADDRESS }) as PektoOrderSummary;

/**
 * The two messages give their deadline in different forms: a separate date and time, and one
 * string with an offset. The string's 22:00 at +01:00 is 21:00 in UTC.
 */
export function OrderCards() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      <PektoOrderSummaryCard
        order={makeOrder(PektoOrderStatusFilter.IsAmendable, ServiceType.Collect)}
        onPressAction={noop}
      />
      <PektoOrderSummaryCard
        order={makeOrder(PektoOrderStatusFilter.IsReadyForCollection, ServiceType.HomeDelivery)}
        onPressAction={noop}
      />
      <PektoOrderAmendableMessage
        amendableUntil={{ date: '2031-03-04', time: '22:00' }}
        isHomeDelivery={false}
        onPressAction={noop}
      />
      <PektoOrderAmendableMessage
        amendableUntil="2031-03-04T22:00:00+01:00"
        isHomeDelivery
        onPressAction={noop}
        disabled
      />
    </View>
  );
}

/**
 * Both delivery lines get the same title and pick-up point, so what sets them apart is the service
 * type and the address, which is null for collection.
 */
export const OrderRows = () => (
  <View>
    <PektoOrderDeliveryLine
      title="Afhaalpunt"
      serviceType={ServiceType.Collect}
      handoverPoint={POINT}
      deliveryAddress={null}
    />
    <PektoOrderDeliveryLine
      title="Afhaalpunt"
      serviceType={ServiceType.HomeDelivery}
      handoverPoint={POINT}
      deliveryAddress={ADDRESS}
    />
    <PhoneNumberListItem phoneNumber="+32 470120001" />
    <PracticalInfoListItem serviceType={ServiceType.HomeDeliveryDriver} />
    <PaymentInfoItem serviceType={ServiceType.Collect} />
  </View>
);

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
}));
