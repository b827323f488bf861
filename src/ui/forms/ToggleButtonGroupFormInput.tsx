/*
 * Builds a labelled group of toggle buttons from a list of items, with a line below for a hint or
 * an error. The selection passes through to ToggleButtonGroup and its reports go straight to the
 * caller, so nothing is kept here. The outer view can take the focus from code but is no stop for
 * the tab key, which lets a form lead to the group as a whole.
 */
import { type Ref, useId } from 'react';
import { View, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { memoControl } from '../memoControl';
import { FormInputLabel } from './FormInputLabel';
import { SubLabel } from './SubLabel';
import { ToggleButton } from './ToggleButton';
import { ToggleButtonGroup } from './ToggleButtonGroup';

export type ToggleButtonGroupFormInputProps = {
  /** A form leads here when nothing is chosen. */
  ref?: Ref<ViewInstance>;
  /**
   * The value is the key, the reported choice and the end of the button's testID, "plan-a" for
   * "plan" and "a", so it has to be unique in the list.
   */
  items: readonly { title: string; value: string }[];
  /**
   * Always a list, also in an exclusive group. Left out, ToggleButtonGroup takes it as empty and
   * no button is chosen.
   */
  value?: readonly string[];
  onValueChange?: (value: string[]) => void;
  /** Off: several may be chosen. */
  exclusive?: boolean;
  label?: string;
  isError?: boolean;
  subLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export const ToggleButtonGroupFormInput = memoControl(function ToggleButtonGroupFormInput({
  ref,
  items,
  value,
  onValueChange,
  exclusive,
  label,
  isError,
  subLabel,
  testID = '',
  style,
}: ToggleButtonGroupFormInputProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Makes the visible label the name of the group, so that a screen reader can tell what the
  // buttons are about.
  const labelId = useId();
  return (
    <View
      {...GROUP}
      ref={ref}
      tabIndex={-1}
      aria-labelledby={labelId}
      testID={testID || undefined}
      style={[styles.container, style]}
    >
      <FormInputLabel label={label} nativeID={labelId} testID={makeTestID(`label-${testID}`)} />
      <ToggleButtonGroup
        exclusive={exclusive}
        selected={value}
        onChange={onValueChange}
        style={styles.buttons}
      >
        {items.map((item) => (
          <ToggleButton
            key={item.value}
            title={item.title}
            value={item.value}
            testID={`${testID}-${item.value}`}
          />
        ))}
      </ToggleButtonGroup>
      <SubLabel isError={isError} text={subLabel} testID={testID} />
    </View>
  );
});

/**
 * Goes with the label's id: the role marks the view as a group, which the id then names.
 */
const GROUP = { role: 'group' } as const;

/**
 * The negative margin cancels the half grid unit beside each button: with a grid of 8, -4 and 4
 * leave the first button flush with the label.
 */
const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize }, spacing }) => ({
  container: { marginHorizontal: spacing.m },
  /** The room beside the outer buttons lies outside, so that the first one stands under the label. */
  buttons: { marginHorizontal: -gridSize / 2 },
}));
