/*
 * Gives list rows a switch, a text input and a group of buttons to choose from. The switch and the
 * buttons take `disabled` from the row's context, so a row is disabled in one place. Neither keeps
 * its value here: they show what the caller passes, and change once the caller passes something
 * else.
 */
import { View } from 'react-native';
import { useThemedStyles, ThemedStyleSheet } from '@/theme/themedStyles';
import { Switch, type SwitchProps } from '../choices/Switch';
import { PressableArea } from '../buttons/PressableArea';
import { Input, type InputProps } from '../text/Input';
import { Text } from '../text/Text';
import { useRowState, useRowTitleId } from './rowState';

/** Its colours follow the row; whether it reacts may be settled by the caller. */
export function RowSwitch({ value, style, ...props }: SwitchProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colors } = theme;
  // In a disabled row, a caller's `disabled={false}` comes later in the spread and wins: the
  // switch then reacts but keeps its pale colours.
  const { disabled } = useRowState();
  // The row's title names the switch only if the caller gives no label. In a browser a reference
  // to a title outranks a label, so with both the caller's words would not be heard.
  const titleId = useRowTitleId();
  return (
    <Switch
      value={value}
      disabled={disabled}
      trackColor={{
        true: disabled ? colors.colorPrimary200 : colors.colorPrimary300,
        false: colors.colorNeutral200,
      }}
      thumbColor={
        value
          ? disabled
            ? colors.colorPrimary300
            : colors.colorPrimary500
          : colors.colorNeutral000
      }
      accessible
      accessibilityRole="switch"
      accessibilityState={{ selected: value === true }}
      accessibilityLabelledBy={props.accessibilityLabel ? undefined : titleId}
      {...props}
      style={[styles.switch, style]}
    />
  );
}

export function RowInput({ style, ...props }: InputProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Nothing is read from the row's state here, so a caller who wants the input to follow a
  // disabled row has to pass that on.
  return <Input {...props} style={[styles.input, style]} />;
}

export type ButtonGroupProps = {
  /**
   * The titles serve as React keys too, so no two in a group may be the same.
   */
  buttons: string[];
  /**
   * Counts from 0. Left out or out of range, it leaves each button unselected.
   */
  selectedIndex?: number;
  /**
   * Gets the position in `buttons`, also when the pressed button is the selected one already.
   */
  onPress?: (index: number) => void;
};

export function ButtonGroup({ buttons, selectedIndex, onPress }: ButtonGroupProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { disabled } = useRowState();
  return (
    <View style={styles.group}>
      {buttons.map((title, index) => {
        const isSelected = index === selectedIndex;
        return (
          <PressableArea
            key={title}
            accessibilityRole="button"
            accessibilityState={{ selected: isSelected }}
            disabled={disabled}
            onPress={() => onPress?.(index)}
            style={[styles.button, isSelected && styles.selectedButton]}
          >
            <Text.Subtext medium style={isSelected && styles.selectedTitle}>
              {title}
            </Text.Subtext>
          </PressableArea>
        );
      })}
    </View>
  );
}

/**
 * The buttons have square corners: `overflow: 'hidden'` on the group is what cuts the selected
 * one's background to the rounded border.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  switch: { alignSelf: 'center' },
  input: { flex: 1, textAlign: 'right' },
  group: {
    flexDirection: 'row',
    alignSelf: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.m,
  },
  button: { paddingHorizontal: spacing.sm, paddingVertical: spacing.s },
  selectedButton: { backgroundColor: colors.colorPrimary500 },
  selectedTitle: { color: colors.colorNeutral000 },
}));
