/*
 * Lists the facts of an order: number, place, time, optional contact and delivery rows, total
 * price and number of items. Everything comes from the order passed in, except the feature flag
 * that decides on the carrier row. The optional rows are built as an array in which an absent row
 * is a falsy value, and the rest are each wrapped with a divider. Until the order is collected, a
 * button offers to add it to the calendar.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { ServiceType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { makeTestID } from '@/app/testing/testId';
import { formatHandoverPointDateTime, isHomeDeliveryService } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { usePektoAddOrderToCalendar } from '../calendar/usePektoAddOrderToCalendar';
import { CommentListItem } from '../checkout/form/CommentListItem';
import { SummaryRow } from '../checkout/summary/SummaryRow';
import type { PektoOrderDetail } from '../data/orders';
import { CarrierTypeListItem } from '../summary/CarrierTypeListItem';
import { PektoOrderDeliveryLine } from '../summary/PektoOrderDeliveryLine';
import { PhoneNumberListItem } from '../summary/PhoneNumberListItem';
import { PracticalInfoListItem } from '../summary/PracticalInfoListItem';
import { isCollected } from './isCollected';

/** When and where the order is handed over, and what it costs. */
export function PektoOrderDetailSectionDetails({ order }: { order: PektoOrderDetail }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The flag alone isn't enough for the carrier row: the service type must also be
  // HomeDeliveryDriver. With the flag on, an order of type HomeDelivery still has no such row.
  const hasCarrierTypes = useFeatureFlag('pektoDeliveryCarrierType');
  // An empty phoneNumber or comment counts as absent, so its row and its divider both drop out. A
  // phone number without a comment, on an order that isn't home delivery, leaves one row and one
  // divider of the possible four. The key on each row is needed, because the wrapping Fragment
  // takes its own key from it. A missing totalPrice is shown as an amount of 0.
  const { comment, handoverPoint, orderId, phoneNumber, serviceType, totalPrice } = order;
  // Chooses the title of the order number and whether the practical information is listed. The
  // carrier row compares serviceType itself, as it is meant for one kind of home delivery only.
  const isHomeDelivery = isHomeDeliveryService(serviceType);
  // The hook is called on every render, also for a collected order whose button is hidden, because
  // hooks can't be called conditionally. Nothing is added until the returned function runs on the
  // press.
  const addToCalendar = usePektoAddOrderToCalendar({ handoverPoint, serviceType });
  return (
    <View>
      <SectionHeader title={t('pekto:Checkout.Confirmation.SectionHeader.Details')} />
      <SummaryRow
        icon="FunctionalNumber"
        title={t(
          isHomeDelivery
            ? 'pekto:Checkout.Confirmation.ReservationNumber.ListItem.HomeDelivery.Title'
            : 'pekto:Checkout.Confirmation.ReservationNumber.ListItem.Title',
        )}
        value={orderId}
      />
      <PektoOrderDeliveryLine
        title={t('pekto:Checkout.Summary.HandoverPoint.ListItem.Title')}
        serviceType={serviceType}
        handoverPoint={handoverPoint}
        deliveryAddress={order.deliveryAddress}
      />
      <Divider />
      <SummaryRow
        icon="FunctionalCalendar"
        title={t('pekto:Checkout.Confirmation.HandoverWindow.ListItem.Title')}
        value={formatHandoverPointDateTime(handoverPoint)}
      />
      {[
        Boolean(phoneNumber) && <PhoneNumberListItem key="phone" phoneNumber={phoneNumber} />,
        Boolean(comment) && <CommentListItem key="comment" comment={comment ?? ''} />,
        isHomeDelivery && <PracticalInfoListItem key="practical" serviceType={serviceType} />,
        hasCarrierTypes && serviceType === ServiceType.HomeDeliveryDriver && (
          <CarrierTypeListItem key="carrier" orderId={orderId} />
        ),
      ].map(
        (row) =>
          row && (
            <Fragment key={row.key}>
              {row}
              <Divider />
            </Fragment>
          ),
      )}
      <SummaryRow
        icon="FunctionalEuro"
        title={t('pekto:Checkout.Confirmation.TotalPrice.ListItem.Title')}
        value={formatPriceAmount({ amount: totalPrice ?? 0 })}
      />
      <SummaryRow
        icon="FunctionalShoppingcartEmpty"
        title={t('pekto:Checkout.Summary.Basket.ListItem.Title')}
        value={t('pekto:Checkout.Summary.Basket.ListItem.Subtitle', {
          count: order.items?.length ?? 0,
        })}
      />
      {!isCollected(order) && (
        <Button.Secondary
          iconSource="FunctionalCalendar"
          title={t('pekto:Checkout.Confirmation.AddToCalendar.SecondaryButton')}
          testID={makeTestID('calendarButton')}
          onPress={() => void addToCalendar()}
          containerStyle={styles.calendar}
        />
      )}
    </View>
  );
}

/**
 * Only the calendar button needs a margin from here; the rows come from shared components that get
 * no style from this one.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  calendar: { margin: spacing.m },
}));
