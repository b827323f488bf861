import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { OrderUnit } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsCovered } from '@/navigation/focus/useIsCovered';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { AmountAndUnitPicker } from './AmountAndUnitPicker';
import { OrderUnitPicker } from './OrderUnitPicker';
import { PickerHeader } from './PickerHeader';
import { useAmountOrderPicker, type AmountOrderPickerProps } from './useAmountOrderPicker';

export type ShopsAmountQuantityPickerProps = AmountOrderPickerProps & {
  orderUnits: readonly OrderUnit[];
  /** Pieces in a pack. */
  packSize?: number | null;
  canChooseUnits?: boolean;
  direction?: 'horizontal' | 'vertical';
  pickerSize?: 'small' | 'medium';
  headerStyle?: StyleProp<ViewStyle>;
  /** The customer takes the product off, or its quantity went down to nothing. */
  onDelete: () => void;
  /** Under the title: the promotions that a larger quantity would reach. */
  children?: ReactNode;
};

/** How much of a product? First the unit, where there is a choice, then the quantity. */
export function ShopsAmountQuantityPicker({
  orderUnits,
  packSize,
  canChooseUnits = false,
  direction = 'horizontal',
  pickerSize = 'small',
  headerStyle,
  onDelete,
  children,
  ...line
}: ShopsAmountQuantityPickerProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const fading = { entering: FADE_IN, exiting: useIsCovered() ? undefined : FADE_OUT };
  const picker = useAmountOrderPicker(line);
  const { currentQuantity, currentOrderUnit, isChangingUnit } = picker;
  const hasAmount = Boolean(currentQuantity && currentOrderUnit) && !isChangingUnit;
  const layout = {
    isVertical: direction === 'vertical',
    size: pickerSize === 'small' ? 40 : 52,
  };
  return (
    <>
      {hasAmount && (
        <Animated.View {...fading} style={styles.block}>
          <PickerHeader
            title={t('Global.ProductSearch.QuantityPicker.Title')}
            action={t('Global.ProductSearch.QuantityPicker.Delete')}
            testID="close"
            onPress={onDelete}
            style={headerStyle}
          />
          {children}
          <AmountAndUnitPicker
            {...layout}
            unit={currentOrderUnit!}
            quantity={currentQuantity!}
            unitLabel={t(`Global.OrderUnits.${currentOrderUnit!}`, {
              count: currentQuantity!,
              packSize: packSize ?? '',
            })}
            unitDisabled={!canChooseUnits}
            onQuantityChange={picker.handleChangeQuantity}
            onDelete={onDelete}
            onUnitChangePressed={picker.handleChangeUnitPressed}
          />
        </Animated.View>
      )}
      {!hasAmount && canChooseUnits && (
        <Animated.View {...fading} style={styles.block}>
          <OrderUnitPicker
            {...layout}
            orderUnits={orderUnits}
            packSize={packSize}
            onChangeOrderUnit={picker.handleChangeOrderUnit}
            onCancel={picker.handleCancelChangeOrderUnit}
            headerStyle={headerStyle}
          >
            {children}
          </OrderUnitPicker>
        </Animated.View>
      )}
    </>
  );
}

const FADE_IN = FadeIn.duration(300);
const FADE_OUT = FadeOut.duration(300);

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  block: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.s },
}));
