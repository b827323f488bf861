import { View } from 'react-native';
import {
  formatHandoverPointDateTime,
  isHomeDeliveryService,
  PektoBasketPriceSummary,
  usePektoBasket,
  usePektoBasketContextDeliveryAddress,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { Divider } from '@/ui/lists/Divider';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { usePektoHandoverPointDetails } from '../../handover/point/usePektoHandoverPointDetails';
import { PektoOrderDeliveryLine } from '../../summary/PektoOrderDeliveryLine';
import { useCarrierTypeStore } from '../form/carrierTypes';
import { PektoCheckoutSummaryCarrierTypeForm } from '../form/PektoCheckoutSummaryCarrierTypeForm';
import { HomeDeliveryDetails } from './HomeDeliveryDetails';
import { PektoCheckoutSummaryFooter } from './PektoCheckoutSummaryFooter';
import { PektoCheckoutSummaryNonFoodOrders } from './PektoCheckoutSummaryNonFoodOrders';
import { SummaryRow } from './SummaryRow';
import { useCheckoutFlow } from './useCheckoutFlow';

/** The last look at an order before it is placed. */
export function PektoCheckoutSummary() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const handoverPoint = usePektoBasketContextHandoverPoint();
  const deliveryAddress = usePektoBasketContextDeliveryAddress();
  const { basketItems, pektoBasket } = usePektoBasket();
  const { handoverPointDetails } = usePektoHandoverPointDetails({
    handoverPointId: handoverPoint?.id,
  });
  const flow = useCheckoutFlow();
  const serviceType = handoverPoint?.serviceType;
  const isHomeDelivery = isHomeDeliveryService(serviceType);

  // Whoever brings the groceries has to reach the customer.
  const { known, selectedPhone } = flow.contact;
  if (isHomeDelivery && !selectedPhone) {
    if (known.is === 'unknown') return <ActivityIndicator />;
    if (known.is === 'failed') return <FailureState onRetry={known.retry} />;
  }
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView style={styles.scrolling}>
        <View style={styles.info}>
          <Text.Body medium>
            {t(
              isHomeDelivery
                ? 'pekto:Checkout.Summary.InfoText.HomeDelivery.Title'
                : 'pekto:Checkout.Summary.InfoText.Title',
            )}
          </Text.Body>
          <Text.Subtext>{t('pekto:Checkout.Summary.InfoText.Subtitle')}</Text.Subtext>
        </View>
        {handoverPoint && (
          <>
            <PektoOrderDeliveryLine
              title={t('pekto:Checkout.Summary.HandoverPoint.ListItem.Title')}
              handoverPoint={handoverPoint}
              serviceType={serviceType}
              deliveryAddress={deliveryAddress}
            />
            <Divider />
          </>
        )}
        <SummaryRow
          icon="FunctionalCalendar"
          title={t('pekto:Checkout.Summary.HandoverWindow.ListItem.Title')}
          value={formatHandoverPointDateTime(handoverPoint)}
        />
        <SummaryRow
          icon="FunctionalShoppingcartEmpty"
          title={t('pekto:Checkout.Summary.Basket.ListItem.Title')}
          value={t('pekto:Checkout.Summary.Basket.ListItem.Subtitle', {
            count: basketItems.length,
          })}
        />
        {isHomeDelivery && (
          <HomeDeliveryDetails
            contact={flow.contact}
            commentForm={flow.commentForm}
            serviceType={serviceType}
          />
        )}
        {flow.carrierTypes.length > 1 && (
          <PektoCheckoutSummaryCarrierTypeForm
            carrierTypes={flow.carrierTypes}
            selectedCarrierType={flow.selectedCarrierType}
            onSelect={(selectedCarrierType) =>
              useCarrierTypeStore.setState({ selectedCarrierType })
            }
          />
        )}
        {pektoBasket && (
          <PektoBasketPriceSummary
            {...pektoBasket}
            selectedCarrierType={flow.selectedCarrierType}
          />
        )}
        {!isHomeDelivery && handoverPointDetails?.canHandleNonFoodPackages !== false && (
          <PektoCheckoutSummaryNonFoodOrders
            isNonFoodPartnersEnabled={flow.isNonFoodPartnersEnabled}
            onToggleNonFoodPartners={flow.onToggleNonFoodPartners}
          />
        )}
      </KeyboardAwareScrollView>
      <PektoCheckoutSummaryFooter
        isHomeDelivery={isHomeDelivery}
        isChecked={flow.areTermsTicked}
        onChangeChecked={flow.setAreTermsTicked}
        isCheckingOutOrder={flow.isCheckingOutOrder}
        onCheckoutOrderPress={flow.commentForm.submit}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1 },
  scrolling: { flex: 1 },
  info: { gap: spacing.xs, padding: spacing.m, backgroundColor: colors.colorNeutral000 },
}));
