import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { PektoDeliveryCarrierType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isNumber } from '@/app/numbers/isNumber';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { usePektoBasketContextHandoverPoint } from '../../data/basketContextSelectors';
import { useIsPektoBoxCarrierTypeBasket } from '../../data/useIsPektoBoxCarrierTypeBasket';
import type { PektoBasket } from '../../domain/basketLine';
import { isHomeDeliveryService } from '../../domain/isHomeDeliveryService';
import { FeeRow } from './FeeRow';
import { PriceRow } from './PriceRow';
import { PromotionCodeRows } from './PromotionCodeRows';
import { TitleWithQuestion } from './TitleWithQuestion';

type PektoBasketPriceSummaryProps = Pick<
  PektoBasket,
  | 'totalPriceWithoutDiscounts'
  | 'totalDiscount'
  | 'serviceCost'
  | 'serviceCostDiscount'
  | 'deliveryCost'
  | 'deliveryCostDiscount'
  | 'totalPrice'
  | 'promotionCode'
> & {
  /** The customer leaves for another screen: a sheet closes. */
  onUserAction?: () => void;
  /** Chosen in a form, and not yet at the server. */
  selectedCarrierType?: PektoDeliveryCarrierType;
};

/** What the total is made of. */
export function PektoBasketPriceSummary({
  totalPriceWithoutDiscounts,
  totalDiscount,
  serviceCost,
  serviceCostDiscount,
  deliveryCost,
  deliveryCostDiscount,
  totalPrice,
  promotionCode,
  onUserAction,
  selectedCarrierType,
}: PektoBasketPriceSummaryProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasHomeDelivery = useFeatureFlag('pektoHomeDelivery');
  const hasCarrierTypes = useFeatureFlag('pektoDeliveryCarrierType');
  const handoverPoint = usePektoBasketContextHandoverPoint();
  const isPektoBoxBasket = useIsPektoBoxCarrierTypeBasket();

  const isHomeDelivery = isHomeDeliveryService(handoverPoint?.serviceType);
  const hasNoTimeSlot = !handoverPoint?.timeSlotStart;
  const isPektoBox = selectedCarrierType
    ? selectedCarrierType === PektoDeliveryCarrierType.PektoBox
    : isPektoBoxBasket;

  const leaveFor = (open: () => void) => () => {
    onUserAction?.();
    open();
  };
  const explain = leaveFor(() => navigation.navigate('PEKTO_BASKET_PRICE_DETAIL_INFO'));
  const chooseTimeSlot = leaveFor(() =>
    navigation.navigate('PEKTO_SELECT_HANDOVER_WINDOW_SCREEN', { scrollToTimeSlots: true }),
  );
  const enterCode = leaveFor(() =>
    navigation.navigate('MODAL_NAVIGATOR', { screen: 'MODAL_PEKTO_PROMOTION_CODE' }),
  );

  return (
    <View style={styles.summary}>
      <Text.Header5 style={styles.heading}>{t('pekto:Checkout.Summary.Price.Title')}</Text.Header5>
      <PriceRow
        title={t('pekto:Checkout.Summary.Price.Products.ListItem.Title')}
        amount={totalPriceWithoutDiscounts}
      />
      <PriceRow title={t('pekto:Checkout.Summary.Price.Discount.ListItem.Title')}>
        <Text.Body style={styles.discount}>
          {formatPriceAmount({ amount: totalDiscount ?? 0 })}
        </Text.Body>
      </PriceRow>
      <FeeRow
        title={t('pekto:Checkout.Summary.Price.ServiceCost.ListItem.Title')}
        cost={serviceCost}
        costDiscount={serviceCostDiscount}
        isOpen={hasNoTimeSlot && !serviceCost}
        onChooseTimeSlot={chooseTimeSlot}
      />
      {hasHomeDelivery && isHomeDelivery && isNumber(deliveryCost) && (
        <FeeRow
          title={t('pekto:Checkout.Summary.Price.DeliveryCost.ListItem.Title')}
          cost={deliveryCost}
          costDiscount={deliveryCostDiscount}
          isOpen={hasNoTimeSlot && deliveryCost === 0}
          onChooseTimeSlot={chooseTimeSlot}
        />
      )}
      <PriceRow
        accessible={false}
        title={
          <TitleWithQuestion
            title={t(
              hasCarrierTypes && !isPektoBox
                ? 'pekto:Checkout.Summary.CarrierType.CardboardBox.Title'
                : 'pekto:Checkout.Summary.CarrierType.PektoBox.Title',
            )}
            onPress={explain}
          />
        }
      >
        <Text.Body>--</Text.Body>
      </PriceRow>
      <PromotionCodeRows
        promotionCode={promotionCode}
        onEnterCode={enterCode}
        onExplain={explain}
      />
      <PriceRow
        title={
          <Text.Header5 accessibilityRole="text">
            {t('pekto:Checkout.Summary.Price.Total.ListItem.Title')}
          </Text.Header5>
        }
      >
        <Text.Header5 accessibilityRole="text">
          {formatPriceAmount({ amount: totalPrice ?? 0 })}
        </Text.Header5>
      </PriceRow>
      <Text.Subtext>
        {t(
          isHomeDelivery
            ? 'pekto:Checkout.Summary.Price.InfoText.HomeDelivery.Title'
            : 'pekto:Checkout.Summary.Price.InfoText.Title',
        )}{' '}
        <Text.Subtext accessibilityRole="link" onPress={explain} style={styles.link}>
          {t('pekto:Checkout.Summary.Price.InfoText.MoreInfoLink')}
        </Text.Subtext>
      </Text.Subtext>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  summary: { padding: spacing.m },
  heading: { marginBottom: spacing.s },
  link: { textDecorationLine: 'underline' },
  discount: { color: colors.errorForeground },
}));
