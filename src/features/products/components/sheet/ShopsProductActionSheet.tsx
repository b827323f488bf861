import { useState } from 'react';
import { View } from 'react-native';
import Animated, {
  FadeIn,
  FadeOut,
  SlideInDown,
  SlideInRight,
  SlideOutDown,
  SlideOutRight,
} from 'react-native-reanimated';
import { OrderUnit } from '@/api/schema/enums';
import { isPhone } from '@/app/device/windowSize';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsCovered } from '@/navigation/focus/useIsCovered';
import { colorWithOpacity } from '@/theme/colorWithOpacity';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { useKeptFocus } from '@/ui/accessibility/useKeptFocus';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { useBackButton } from '@/ui/useBackButton';
import type { ChangeMethod } from '../pickers/changeMethod';
import { ShopsAmountQuantityPicker } from '../pickers/ShopsAmountQuantityPicker';
import type { UnitChoiceState } from '../pickers/useAmountOrderPicker';
import { AmountPickerPromotions, type Offers } from '../promotions/AmountPickerPromotions';
import { useAutoClose } from './useAutoClose';
import { useIsSheetInUse } from './useIsSheetInUse';
import { useSheetFocus } from './useSheetFocus';

export type ShopsProductActionSheetProps = {
  orderUnits?: readonly OrderUnit[] | null;
  /** Pieces in a pack. */
  packSize?: number | null;
  canChooseUnits?: boolean;
  /** Of the list item or basket line; none while there is none. */
  initialQuantity?: number | null;
  initialOrderUnit?: OrderUnit | null;
  offers?: Offers;
  promotionsVariant?: 'horizontal' | 'vertical';
  direction?: 'horizontal' | 'vertical';
  /** For a host with rounded corners. */
  rounded?: boolean;
  autoClose?: boolean;
  autoCloseDelayMs?: number;
  onUpdate: (quantity: number, orderUnit: OrderUnit, changeMethod: ChangeMethod) => void;
  onDelete: () => void;
  /** The sheet asks to be taken away. */
  onClose: () => void;
};

/**
 * Slides over a product's tile or row to change how much of it is on a list or in the basket. It answers at once from
 * its own copy of the quantity and reports real changes only; a new quantity from outside takes the copy's place.
 */
export function ShopsProductActionSheet({
  orderUnits,
  packSize,
  canChooseUnits = false,
  initialQuantity,
  initialOrderUnit,
  offers,
  promotionsVariant,
  direction = 'horizontal',
  rounded = false,
  autoClose = true,
  autoCloseDelayMs = 3000,
  onUpdate,
  onDelete,
  onClose,
}: ShopsProductActionSheetProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { quantity, orderUnit, setLine } = useLine(initialQuantity, initialOrderUnit);
  const isCovered = useIsCovered();
  const sheet = useSheetFocus();
  const panel = useKeptFocus();
  const { isInUse, sheetProps } = useIsSheetInUse();
  const timer = useAutoClose({
    autoClose,
    autoCloseDelayMs,
    currentQuantity: quantity,
    currentUnit: orderUnit,
    isInUse,
    onClose,
  });
  useBackButton(true, () => {
    onClose();
    return true;
  });

  const change = (newQuantity: number, newUnit: OrderUnit, changeMethod: ChangeMethod) => {
    setLine({ quantity: newQuantity, orderUnit: newUnit });
    if (newQuantity !== quantity || newUnit !== orderUnit)
      onUpdate(newQuantity, newUnit, changeMethod);
  };
  const remove = () => {
    onClose();
    onDelete();
    setLine({});
  };
  const followUnitChoice = (state: UnitChoiceState, keptQuantity?: number | null) => {
    if (state === 'pending') timer.cancel();
    else if (state === 'success') timer.resume();
    else if (!keptQuantity) onClose();
  };

  const isVertical = direction === 'vertical';
  return (
    <View
      {...accessibilityProps({
        accessibilityLabel: t('Global.ProductSearch.QuantityPicker.Title'),
      })}
      {...sheetProps}
      ref={sheet}
      tabIndex={-1}
      style={isVertical ? styles.column : styles.row}
    >
      <Animated.View
        entering={SCRIM_IN}
        exiting={isCovered ? undefined : SCRIM_OUT}
        style={[
          styles.scrim,
          isVertical ? styles.scrimAbove : styles.scrimBeside,
          rounded && styles.roundedTop,
        ]}
      >
        <PressableArea
          accessibilityRole="button"
          accessibilityLabel={t('accessibility:Global.CloseModal')}
          onPress={onClose}
          style={styles.filling}
        />
      </Animated.View>
      <Animated.View
        ref={panel}
        entering={isVertical ? FROM_BELOW : FROM_THE_RIGHT}
        exiting={isCovered ? undefined : isVertical ? TO_BELOW : TO_THE_RIGHT}
        style={[
          styles.panel,
          isVertical ? styles.panelBelow : styles.panelBeside,
          rounded && styles.roundedBottom,
        ]}
      >
        <ShopsAmountQuantityPicker
          orderUnits={orderUnits ?? ONLY_PIECES}
          packSize={packSize}
          canChooseUnits={canChooseUnits}
          currentQuantity={quantity}
          currentOrderUnit={orderUnit}
          direction={direction}
          onUpdate={change}
          onDelete={remove}
          onChangeOrderUnit={followUnitChoice}
        >
          {offers && (
            <AmountPickerPromotions
              {...offers}
              quantity={quantity}
              orderUnit={orderUnit ?? OrderUnit.Piece}
              variant={promotionsVariant}
              onPromotionButtonPressed={(newQuantity, newUnit) =>
                change(newQuantity, newUnit, 'click: promotion button')
              }
            />
          )}
        </ShopsAmountQuantityPicker>
      </Animated.View>
    </View>
  );
}

type Line = { quantity?: number | null; orderUnit?: OrderUnit | null };

function useLine(initialQuantity: Line['quantity'], initialOrderUnit: Line['orderUnit']) {
  const initial = { quantity: initialQuantity, orderUnit: initialOrderUnit };
  const [followed, setFollowed] = useState<Line>(initial);
  const [line, setLine] = useState<Line>(initial);
  if (followed.quantity !== initialQuantity || followed.orderUnit !== initialOrderUnit) {
    setFollowed(initial);
    setLine(initial);
  }
  return { ...line, setLine };
}

const ONLY_PIECES = [OrderUnit.Piece];

const SCRIM_IN = FadeIn.duration(800);
const SCRIM_OUT = FadeOut.duration(100);
const FROM_THE_RIGHT = SlideInRight.duration(350);
const TO_THE_RIGHT = SlideOutRight.duration(350);
const FROM_BELOW = SlideInDown.duration(350);
const TO_BELOW = SlideOutDown.duration(350);

const SCRIM_SHARE = isPhone ? '20%' : '60%';
const PANEL_SHARE = isPhone ? '80%' : '40%';

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  column: { flexGrow: 1 },
  filling: { flex: 1 },
  scrim: { backgroundColor: colorWithOpacity(colors.colorNeutral900, 0.08) },
  scrimBeside: { width: SCRIM_SHARE },
  scrimAbove: { flex: 1 },
  panel: { padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  panelBeside: { width: PANEL_SHARE },
  // With large letters it takes more than its share.
  panelBelow: {
    minHeight: '70%',
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.colorNeutral200,
  },
  roundedTop: { borderTopLeftRadius: borderRadius.l, borderTopRightRadius: borderRadius.l },
  roundedBottom: {
    borderBottomLeftRadius: borderRadius.l,
    borderBottomRightRadius: borderRadius.l,
  },
}));
