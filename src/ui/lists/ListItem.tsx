/*
 * Lays out a row and decides whether it can be pressed and how it is read. A row with a press or
 * long-press handler becomes a `PressableArea`, any other a plain `View`, and both are built from
 * the same computed props and style. Three contexts tell the parts inside about the row's flags,
 * the id for its title and whether it is read as one element, so callers compose the parts as
 * children without passing these on.
 */
import { useId, useMemo, type ReactNode } from 'react';
import { View, type AccessibilityRole, type StyleProp, type ViewStyle } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { isValidString } from '@/app/text/isString';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { PressableArea, type PressableAreaProps } from '../buttons/PressableArea';
import { Content, Subtitle, Title } from './rowTexts';
import { ButtonGroup, RowInput, RowSwitch } from './rowControls';
import { Chevron, ItemNumber, RowIcon, RowImage } from './rowPictures';
import { RowIsReadWholeContext, RowStateContext, RowTitleIdContext } from './rowState';
import { RowTag } from './RowTag';

export type ListItemProps = Omit<PressableAreaProps, 'children' | 'style' | 'ref' | 'disabled'> & {
  children?: ReactNode;
  disabled?: boolean;
  destructive?: boolean;
  topDivider?: boolean;
  bottomDivider?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  forwardedRef?: PressableAreaProps['ref'];
};

/** The row of every settings, profile and document list. Its parts (`ListItem.Title` …) colour themselves from its state. */
export function ListItem({
  children,
  disabled = false,
  destructive = false,
  topDivider = false,
  bottomDivider = false,
  containerStyle,
  forwardedRef,
  accessible,
  ...props
}: ListItemProps) {
  const { styles } = useThemedStyles(themedStyles);
  const titleId = useId();
  // Keeps the same object while both flags stay the same, so that a new render of the row alone
  // doesn't count as a change for the readers of the context.
  const rowState = useMemo(() => ({ disabled, destructive }), [disabled, destructive]);

  // What is pressed as a whole is read as a whole, or no screen reader could press it.
  const isPressable = isFunction(props.onPress) || isFunction(props.onLongPress);
  // A non-pressable row becomes one element through `accessible` or a label. With a handler it is
  // one by default, and `accessible={false}` opens it up again, but only if there is no valid
  // label: the label is checked first.
  const isReadWhole =
    accessible || isValidString(props.accessibilityLabel) || (isPressable && accessible !== false);
  // The caller's accessibility state is spread last, so it can add `expanded`, for instance, and
  // keep the row's `disabled`.
  const rowProps = {
    ...props,
    accessible: isReadWhole,
    accessibilityRole: props.accessibilityRole ?? defaultRole(props),
    accessibilityState: { disabled, ...props.accessibilityState },
  };
  // `containerStyle` comes after the row's own styles and can replace them. The pressed colour is
  // added later still, so it shows even on a row with its own background.
  const rowStyle = [
    styles.row,
    bottomDivider && styles.bottomDivider,
    topDivider && styles.topDivider,
    containerStyle,
  ];
  return (
    <RowStateContext value={rowState}>
      <RowTitleIdContext value={titleId}>
        <RowIsReadWholeContext value={isReadWhole}>
          {isPressable ? (
            <PressableArea
              {...rowProps}
              ref={forwardedRef}
              disabled={disabled}
              style={({ pressed }) => [rowStyle, pressed && styles.pressed]}
            >
              {children}
            </PressableArea>
          ) : (
            <View {...accessibilityProps(rowProps)} ref={forwardedRef} style={rowStyle}>
              {children}
            </View>
          )}
        </RowIsReadWholeContext>
      </RowTitleIdContext>
    </RowStateContext>
  );
}

/**
 * Looks at `onPress` alone: a row with only a long press gets "text" unless the caller names a
 * role.
 */
const defaultRole = ({ onPress }: ListItemProps): AccessibilityRole =>
  isFunction(onPress) ? 'menuitem' : 'text';

ListItem.Content = Content;
ListItem.Title = Title;
ListItem.Subtitle = Subtitle;
ListItem.Chevron = Chevron;
ListItem.Icon = RowIcon;
ListItem.Tag = RowTag;
ListItem.Image = RowImage;
ListItem.ItemNumber = ItemNumber;
ListItem.Switch = RowSwitch;
ListItem.ButtonGroup = ButtonGroup;
ListItem.Input = RowInput;

/**
 * The border colour is set on the row itself; the dividers only give a width to one side.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.m,
    paddingHorizontal: gridSize * 2,
    paddingVertical: gridSize * 2.75,
    backgroundColor: colors.colorNeutral000,
    borderColor: colors.colorNeutral200,
  },
  pressed: { backgroundColor: colors.colorNeutral100 },
  bottomDivider: { borderBottomWidth: 1 },
  topDivider: { borderTopWidth: 1 },
}));
