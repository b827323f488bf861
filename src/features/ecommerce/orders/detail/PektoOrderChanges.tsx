/*
 * Shows the two things that can be done with an open order, changing and cancelling, with the
 * payment information below. Changing goes through usePektoAmendOrder and ends in the basket;
 * cancelling goes through useCancelOrder, which asks for confirmation first. The busy flags of
 * both hooks are crossed over, so that neither action can be started while the other is under way.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { isHomeDeliveryService } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { handlePektoAmendOrderInteractionAnalytics } from '../amend/handlePektoAmendOrderInteractionAnalytics';
import { usePektoAmendOrder } from '../amend/usePektoAmendOrder';
import type { PektoOrderDetail } from '../data/orders';
import { PaymentInfoItem } from '../summary/PaymentInfoItem';
import { PektoOrderAmendableMessage } from '../summary/PektoOrderAmendableMessage';
import { useCancelOrder } from './useCancelOrder';

/** Until its deadline an order can be changed, which takes it back into the basket, or cancelled. */
export function PektoOrderChanges({ order }: { order: PektoOrderDetail }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { amendableUntil, orderId, serviceType } = order;
  const isHomeDelivery = isHomeDeliveryService(serviceType);
  // isHomeDelivery only picks the wording of the confirmation here; which order is cancelled is
  // decided by the orderId given to handleCancelOrder on the press.
  const { handleCancelOrder, isCancellingOrder } = useCancelOrder({ isHomeDelivery });
  // Both uses of initial: false make React Navigation put each navigator's own first screen under
  // the target, so that going back from the basket leads there. Without them the basket could
  // become the root of a freshly mounted navigator.
  const showBasket = () =>
    showOutcome(() =>
      navigation.navigate('SHOPS_NAVIGATOR', {
        screen: 'PEKTO_NAVIGATOR',
        initial: false,
        params: { screen: 'PEKTO_BASKET_SCREEN', initial: false },
      }),
    );
  // Both callbacks lead to the basket, so the customer ends up there whether this order was opened
  // for changes or another one stays open.
  const { amendOrder, isRequestingAmendOrder } = usePektoAmendOrder({
    errorMessage: t('errors:Shops.Pekto.Checkout.AmendOrder.RequestFailed'),
    onSuccessCallback: showBasket,
    onOtherStaysOpen: showBasket,
  });
  // Kept in a constant because the button shows it and the analytics report it: what is reported
  // is the translated text that was pressed.
  const changeTitle = t(
    isHomeDelivery
      ? 'pekto:Order.AmendableMessage.Button.HomeDelivery.Edit'
      : 'pekto:Order.AmendableMessage.Button.Edit',
  );
  return (
    <View style={styles.box}>
      <PektoOrderAmendableMessage
        amendableUntil={amendableUntil}
        isHomeDelivery={isHomeDelivery}
        buttonTitle={changeTitle}
        disabled={isCancellingOrder}
        isLoading={isRequestingAmendOrder}
        onPressAction={() => {
          amendOrder(orderId);
          // Reported on the press itself, without waiting for the request, so a change that fails
          // later is counted too.
          handlePektoAmendOrderInteractionAnalytics({ buttonCopy: changeTitle });
        }}
      />
      <Button.Tertiary
        title={t(
          isHomeDelivery
            ? 'pekto:Checkout.Confirmation.Cancel.HomeDelivery.TertiaryButton'
            : 'pekto:Checkout.Confirmation.Cancel.TertiaryButton',
        )}
        titleStyle={{ color: theme.colors.errorForeground }}
        testID={makeTestID('cancelButton')}
        disabled={isCancellingOrder || isRequestingAmendOrder}
        onPress={() => handleCancelOrder(orderId)}
      />
      <View style={styles.payment}>
        <Icon source="ToolsPayment" color={theme.colors.colorNeutral800} />
        <PaymentInfoItem serviceType={serviceType} />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  box: { gap: spacing.s, padding: spacing.m },
  payment: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
}));
