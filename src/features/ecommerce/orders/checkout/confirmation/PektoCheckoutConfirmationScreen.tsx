import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ServiceType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { parseDate } from '@/app/dates/parseDate';
import { getNumberFromPhone } from '@/app/phones/phoneNumber';
import { makeTestID } from '@/app/testing/testId';
import { formatHandoverPointDateTime, isHomeDeliveryService } from '@/features/ecommerce/basket';
import { useEmailStatus } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Foot } from '@/ui/bars/Foot';
import { Button } from '@/ui/buttons/Button';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toasts/useToast';
import { usePektoAddOrderToCalendar } from '../../calendar/usePektoAddOrderToCalendar';
import { CarrierTypeListItem } from '../../summary/CarrierTypeListItem';
import { OrderRow } from '../../summary/OrderRow';
import { PaymentInfoItem } from '../../summary/PaymentInfoItem';
import { PektoOrderAmendableMessage } from '../../summary/PektoOrderAmendableMessage';
import { PektoOrderDeliveryLine } from '../../summary/PektoOrderDeliveryLine';
import { PhoneNumberListItem } from '../../summary/PhoneNumberListItem';
import { PracticalInfoListItem } from '../../summary/PracticalInfoListItem';
import type { PlacedOrder } from '../checkoutParameters';
import { CommentListItem } from '../form/CommentListItem';

const CLOSING_HEADER = { backButtonIcon: 'FunctionalClose', divider: false } as const;

/** The order is placed: what was ordered, and when to be there. */
export function PektoCheckoutConfirmationScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_CHECKOUT_CONFIRMATION_SCREEN'>>();
  useNavHeader(CLOSING_HEADER);
  useArrivalToast(params);
  return params?.orderHandoverPoint ? <Confirmation {...params} /> : null;
}

function Confirmation(order: PlacedOrder) {
  const { orderHandoverPoint: handoverPoint, orderId, amendableUntil } = order;
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { email } = useEmailStatus({ withUserFeedback: false });
  const serviceType = handoverPoint?.serviceType;
  const isHomeDelivery = isHomeDeliveryService(serviceType);
  const addToCalendar = usePektoAddOrderToCalendar({ handoverPoint, serviceType });
  const [openedAt] = useState(Date.now);
  const isAmendable = (parseDate(amendableUntil)?.getTime() ?? 0) > openedAt;

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.thanks}>
          <Icon
            source="ShopPikwell"
            size={8 * theme.metrics.gridSize}
            color={theme.colors.colorPrimary500}
          />
          <Text.Header3 accessibilityRole="header" aria-level={1} style={styles.centred}>
            {t(
              isHomeDelivery
                ? 'pekto:Checkout.Confirmation.HomeDelivery.Title'
                : 'pekto:Checkout.Confirmation.Title',
            )}
          </Text.Header3>
          {/* The sentence ends in the address. */}
          {email && (
            <>
              <Text.Body style={styles.centred}>
                {t('pekto:Checkout.Confirmation.SubTitle')}
              </Text.Body>
              <Text.Body medium style={styles.centred}>
                {email}
              </Text.Body>
            </>
          )}
        </View>
        {isAmendable && (
          <PektoOrderAmendableMessage
            amendableUntil={amendableUntil}
            isHomeDelivery={isHomeDelivery}
            buttonTitle={t(
              isHomeDelivery
                ? 'pekto:Order.AmendableMessage.Button.HomeDelivery.View'
                : 'pekto:Order.AmendableMessage.Button.View',
            )}
            onPressAction={() =>
              navigation.dispatch(StackActions.replace('PEKTO_ORDER_DETAIL_SCREEN', { orderId }))
            }
            containerStyle={styles.amendable}
          />
        )}
        <View style={styles.payment}>
          <Icon source="ToolsPayment" color={theme.colors.colorNeutral800} />
          <PaymentInfoItem serviceType={serviceType} />
        </View>
        <OrderDetails {...order} />
      </ScrollView>
      <Foot style={Shadows.shadowStickyFooter}>
        <Button.Primary
          title={t('pekto:Checkout.Confirmation.Footer.PrimaryButton')}
          testID={makeTestID('calendartButton')}
          onPress={() => void addToCalendar()}
        />
        <Button.Tertiary
          title={t('pekto:Checkout.Confirmation.Footer.SecondaryButton')}
          testID={makeTestID('backButton')}
          onPress={() =>
            navigation.navigate('SHOPS_NAVIGATOR', {
              screen: 'PEKTO_NAVIGATOR',
              params: { screen: 'PEKTO_HOME_SCREEN' },
            })
          }
        />
      </Foot>
    </View>
  );
}

function OrderDetails({
  orderHandoverPoint: handoverPoint,
  orderId,
  comment,
  ...order
}: PlacedOrder) {
  const { t } = useTranslation();
  const hasCarrierTypes = useFeatureFlag('pektoDeliveryCarrierType');
  const serviceType = handoverPoint?.serviceType;
  const isHomeDelivery = isHomeDeliveryService(serviceType);
  const phoneNumber =
    typeof order.phoneNumber === 'object'
      ? getNumberFromPhone(order.phoneNumber)
      : order.phoneNumber;
  return (
    <>
      <SectionHeader title={t('pekto:Checkout.Confirmation.SectionHeader.Details')} />
      <OrderRow
        icon="FunctionalNumber"
        title={t(
          isHomeDelivery
            ? 'pekto:Checkout.Confirmation.ReservationNumber.ListItem.HomeDelivery.Title'
            : 'pekto:Checkout.Confirmation.ReservationNumber.ListItem.Title',
        )}
        subtitle={orderId}
        lines={1}
      />
      <PektoOrderDeliveryLine
        title={t('pekto:Checkout.Confirmation.HandoverPoint.ListItem.Title')}
        handoverPoint={handoverPoint}
        serviceType={serviceType}
        deliveryAddress={order.orderDeliveryAddress}
      />
      <OrderRow
        icon="FunctionalCalendar"
        title={t('pekto:Checkout.Confirmation.HandoverWindow.ListItem.Title')}
        subtitle={formatHandoverPointDateTime(handoverPoint)}
        lines={1}
      />
      {Boolean(phoneNumber) && (
        <PhoneNumberListItem
          phoneNumber={phoneNumber}
          isAlternativePhoneNumber={order.isAlternativePhoneNumber}
        />
      )}
      {Boolean(comment) && <CommentListItem comment={comment ?? ''} />}
      {isHomeDelivery && <PracticalInfoListItem serviceType={serviceType} />}
      {hasCarrierTypes && serviceType === ServiceType.HomeDeliveryDriver && (
        <CarrierTypeListItem orderId={orderId} />
      )}
      <OrderRow
        icon="FunctionalEuro"
        title={t('pekto:Checkout.Confirmation.TotalPrice.ListItem.Title')}
        subtitle={order.totalPrice}
        lines={1}
      />
    </>
  );
}

function useArrivalToast(params: PlacedOrder | undefined) {
  const { showToast } = useToast();
  const { toastMessage: text, isErrorToast } = params ?? {};
  useEffect(() => {
    if (text)
      showToast({ text, variant: isErrorToast ? 'error' : 'default', tracking: { topic: text } });
  }, [isErrorToast, showToast, text]);
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, paddingBottom: spacing.l },
  thanks: { alignItems: 'center', gap: spacing.s, padding: spacing.l },
  // A long address breaks instead of leaving the screen.
  centred: { maxWidth: '100%', textAlign: 'center' },
  amendable: { marginHorizontal: spacing.m },
  payment: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
}));
