/*
 * Shows the parts of the basket with made-up data, without a basket from the back end. Amounts and
 * pictures are built at the top and shared by the examples, which override only what makes them
 * different. The price summaries are wrapped in a navigation container; the previews and messages
 * are drawn without one.
 */
import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PektoPromotionCodeType } from '@/api/schema/enums';
import { noop } from '@/app/helpers/functions';
import {
  PektoBasketAmendableMessage,
  PektoBasketCalculationEngineDownMessage,
  PektoBasketOrderLimitExceededMessage,
  PektoBasketPreview,
  PektoBasketPriceSummary,
  PektoSectionListContentLoader,
} from '@/features/ecommerce/basket';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/**
 * By default the container writes the name of its route into the title of the browser tab. That is
 * switched off, as an example shouldn't rename the page it stands on.
 */
const WithNavigation = ({ children }: { children: ReactNode }) => (
  <NavigationContainer documentTitle={{ enabled: false }}>{children}</NavigationContainer>
);

/**
 * The encoding is needed for the `#` of the colour, which would otherwise start the fragment of
 * the URL and cut the drawing short.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 90"><path fill="#e8a33d" d="M20 0h20v20l15 15v55H5V35l15-15Z"/></svg>',
)}`;
/**
 * The second picture is missing on purpose: `pictures(3)` gives picture, `null`, picture, and
 * `pictures(0)` an empty array.
 */
const pictures = (count: number) =>
  Array.from({ length: count }, (_, index) => (index === 1 ? null : PICTURE));

/**
 * The amounts add up: 86.42 - 7.35 = 79.07. `totalDiscount` is negative but `serviceCostDiscount`
 * positive; the latter equals the service cost, so the two cancel out and don't change the total.
 */
const AMOUNTS = {
  totalPriceWithoutDiscounts: 86.42,
  totalDiscount: -7.35,
  serviceCost: 5.95,
  serviceCostDiscount: 5.95,
  deliveryCost: null,
  deliveryCostDiscount: null,
  totalPrice: 79.07,
  promotionCode: null,
};

export function PriceSummaryWithTimeSlotToChoose() {
  // The zeros must come after the spread, or `AMOUNTS` would overwrite them.
  return (
    <WithNavigation>
      <PektoBasketPriceSummary {...AMOUNTS} serviceCost={0} serviceCostDiscount={0} />
    </WithNavigation>
  );
}

export function PriceSummaryWithPromotionCode() {
  return (
    <WithNavigation>
      <PektoBasketPriceSummary
        {...AMOUNTS}
        promotionCode={{
          code: 'WELKOM',
          isValid: true,
          type: PektoPromotionCodeType.Servicecost,
          discount: 5.95,
        }}
      />
    </WithNavigation>
  );
}

export function BasketPreviews() {
  // The counts run from an empty basket to one with far more pictures than fit in a row. They
  // serve as keys as well, so they have to differ.
  return (
    <View>
      {[0, 3, 6, 40].map((count) => (
        <PektoBasketPreview
          key={count}
          basketItemImages={pictures(count)}
          onPress={noop}
          bottomDivider
        />
      ))}
      <PektoBasketPreview basketItemImages={pictures(8)} onPress={noop} isCard />
    </View>
  );
}

export function BasketMessages() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      <PektoBasketAmendableMessage amendableUntil="2031-03-05T18:30:00" isHomeDelivery={false} />
      <PektoBasketOrderLimitExceededMessage message="An order can weigh 400 kg at most. Take something out of your shopping cart." />
      <PektoBasketCalculationEngineDownMessage isCalculationEngineDown />
    </View>
  );
}

export const BasketOnItsWay = PektoSectionListContentLoader;

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
}));
