import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, View, type StyleProp, type ViewStyle } from 'react-native';
import { OrderUnit } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';
import type { ChangeMethod } from './changeMethod';
import { QuantityInput } from './QuantityInput';
import { formatAmountPickerValue, readTypedQuantity, stepQuantity } from './typedQuantity';
import { UnitPicker } from './UnitPicker';

type AmountAndUnitPickerProps = {
  unit: OrderUnit;
  /** The one that counts; what is being typed may differ. */
  quantity: number;
  unitLabel: string;
  unitDisabled?: boolean;
  size: number;
  isVertical?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onQuantityChange: (quantity: number, changeMethod: ChangeMethod) => void;
  /** The quantity went down to nothing. */
  onDelete: () => void;
  onUnitChangePressed: () => void;
};

/** Minus, the quantity, plus. While the customer types, the two buttons take the new quantity back or confirm it. */
export function AmountAndUnitPicker({
  unit,
  quantity,
  unitLabel,
  unitDisabled = false,
  size,
  isVertical = false,
  containerStyle,
  onQuantityChange,
  onDelete,
  onUnitChangePressed,
}: AmountAndUnitPickerProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const [text, setText] = useShownQuantity(quantity);
  const [isTyping, setIsTyping] = useState(false);
  const isWeight = unit === OrderUnit.Weight;

  const commit = (newQuantity: number, changeMethod: ChangeMethod) =>
    newQuantity === 0 ? onDelete() : onQuantityChange(newQuantity, changeMethod);
  const step = (direction: 1 | -1) => {
    const newQuantity = stepQuantity(text, direction, isWeight);
    if (newQuantity > 0) setText(String(newQuantity));
    commit(newQuantity, 'click: +/-');
  };
  const isSettled = useRef(true);
  const restore = () => {
    isSettled.current = true;
    setText(String(quantity));
  };
  const save = () => {
    const newQuantity = readTypedQuantity(text);
    if (newQuantity === undefined) return restore();
    isSettled.current = true;
    if (newQuantity > 0) setText(String(newQuantity));
    commit(newQuantity, 'input: typed');
  };
  /** Whoever goes on with something else wants what stands there. An emptied field is no wish to delete. */
  const leave = () => {
    setIsTyping(false);
    if (isSettled.current) return;
    const typed = readTypedQuantity(text);
    if (typed && typed !== quantity) save();
    else restore();
  };
  // Android's way back closes the keyboard and stays in the field: what is pressed next would not know of the text.
  // Not on iPhones: with a hardware keyboard they report it as hidden while the customer types.
  useEffect(() => {
    if (!isTyping || Platform.OS === 'ios') return;
    const listener = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => listener.remove();
  }, [isTyping]);
  // Closing the keyboard leaves the field, so that comes last.
  const takeBack = () => {
    restore();
    Keyboard.dismiss();
  };
  const confirm = () => {
    save();
    Keyboard.dismiss();
  };

  const shownText = formatQuantityText(text);
  const buttonProps = {
    buttonSize: size,
    accessibilityRole: 'imagebutton',
    accessibilityHint: t('accessibility:Global.AmountPicker.CurrentQuantity', {
      quantity: `${shownText} / ${unitLabel}`,
    }),
    style: isVertical && styles.wideButton,
    ...(isTyping && KEEP_FOCUS),
  } as const;
  const wide = isVertical && styles.wide;
  const minus = (
    <ActionIconButton
      {...buttonProps}
      iconSource={isTyping ? 'FunctionalClose' : 'FunctionalMin'}
      iconColor={theme.colors.colorPrimary500}
      accessibilityLabel={t(
        isTyping
          ? 'accessibility:Global.AmountPicker.TakeBack'
          : 'accessibility:Global.AmountPicker.Subtract',
      )}
      buttonStyle={[styles.minus, wide]}
      onPress={isTyping ? takeBack : () => step(-1)}
      testID={makeTestID('substractButton')}
    />
  );
  const plus = (
    <ActionIconButton
      {...buttonProps}
      iconSource={isTyping ? 'FunctionalCheck' : 'FunctionalPlus'}
      accessibilityLabel={t(
        isTyping
          ? 'accessibility:Global.AmountPicker.Confirm'
          : 'accessibility:Global.AmountPicker.Add',
      )}
      buttonStyle={wide}
      onPress={isTyping ? confirm : () => step(1)}
      testID={makeTestID('addButton')}
    />
  );
  const field = (
    <View style={[styles.box, { minHeight: size }, !isVertical && styles.boxBetween]}>
      <QuantityInput
        value={shownText}
        onChangeText={(typed) => {
          isSettled.current = false;
          setText(formatAmountPickerValue(typed, isWeight));
        }}
        onFocus={() => setIsTyping(true)}
        onBlur={leave}
        onSubmitEditing={confirm}
        keyboardType={unit === OrderUnit.Piece || text.includes('.') ? 'number-pad' : 'decimal-pad'}
        returnKeyType="done"
      />
      <UnitPicker label={unitLabel} disabled={unitDisabled} onPress={onUnitChangePressed} />
    </View>
  );
  return (
    <View accessibilityViewIsModal={Platform.OS === 'ios'} style={containerStyle}>
      {isVertical ? (
        <View style={styles.column}>
          {field}
          <View style={styles.row}>
            {minus}
            {plus}
          </View>
        </View>
      ) : (
        <View style={styles.row}>
          {minus}
          {field}
          {plus}
        </View>
      )}
    </View>
  );
}

/** The text in the field, with a point for decimals. A new quantity from elsewhere takes its place. */
function useShownQuantity(quantity: number) {
  const [followed, setFollowed] = useState(quantity);
  const [text, setText] = useState(String(quantity));
  if (followed !== quantity) {
    setFollowed(quantity);
    setText(String(quantity));
  }
  return [text, setText] as const;
}

const formatQuantityText = (text: string) => text.replace('.', ',');

/** A browser would move the focus to the button and end the typing before the press is heard. */
const KEEP_FOCUS = Platform.OS === 'web' && {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  column: { gap: spacing.xs },
  row: { flexDirection: 'row', gap: spacing.xs },
  wideButton: { flex: 1 },
  wide: { width: '100%' },
  minus: { backgroundColor: colors.colorPrimary050 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.m,
  },
  boxBetween: { flex: 1 },
}));
