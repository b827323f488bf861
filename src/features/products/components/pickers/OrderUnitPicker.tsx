import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { OrderUnit } from '@/api/schema';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { PickerHeader } from './PickerHeader';

type OrderUnitPickerProps = {
  orderUnits: readonly OrderUnit[];
  packSize?: number | null;
  size: number;
  isVertical?: boolean;
  onChangeOrderUnit: (orderUnit: OrderUnit) => void;
  onCancel: () => void;
  headerStyle?: StyleProp<ViewStyle>;
  /** Under the title. */
  children?: ReactNode;
};

/** By the piece, or by weight? */
export function OrderUnitPicker({
  orderUnits,
  packSize,
  size,
  isVertical = false,
  onChangeOrderUnit,
  onCancel,
  headerStyle,
  children,
}: OrderUnitPickerProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <PickerHeader
        title={t('Global.ProductSearch.OrderUnitPicker.Title')}
        action={t('Global.ProductSearch.OrderUnitPicker.Cancel')}
        testID="cancel"
        onPress={onCancel}
        style={headerStyle}
      />
      {children}
      <View style={isVertical ? styles.column : styles.row}>
        {orderUnits.map((orderUnit) => (
          <Button.Tertiary
            key={orderUnit}
            title={t(`Global.ProductSearch.OrderUnitPicker.${orderUnit}`, { count: packSize ?? 0 })}
            iconSource="FunctionalPlus"
            testID={makeTestID(`${orderUnit}_button`)}
            onPress={() => onChangeOrderUnit(orderUnit)}
            containerStyle={!isVertical && styles.shared}
            buttonStyle={[styles.button, { minHeight: size }]}
          />
        ))}
      </View>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  // Where two buttons don't fit side by side, they stand below each other.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  column: { gap: spacing.xs, marginTop: 'auto' },
  shared: { flexGrow: 1 },
  button: {
    paddingVertical: 0,
    paddingHorizontal: spacing.s,
    borderWidth: 1,
    borderColor: colors.colorPrimary500,
  },
}));
