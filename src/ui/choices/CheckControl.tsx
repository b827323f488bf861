import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { PressableArea, type PressableAreaProps } from '../buttons/PressableArea';
import { BaseText } from '../text/BaseText';

export type CheckControlProps = Omit<PressableAreaProps, 'children' | 'style'> & {
  checked?: boolean;
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** What stands for the present state. */
  mark: ReactNode;
};

/**
 * A mark and its title, pressable together. Without `onPress` it only shows the state: the row around it
 * is then the control, and says so to a screen reader, unless this has a label of its own.
 */
export function CheckControl({
  checked = false,
  title,
  textStyle,
  containerStyle,
  mark,
  ...props
}: CheckControlProps) {
  const accessibilityState = {
    checked,
    disabled: props.disabled ?? undefined,
    ...props.accessibilityState,
  };
  const content = (
    <>
      {mark}
      {title !== undefined && <BaseText style={[styles.title, textStyle]}>{title}</BaseText>}
    </>
  );
  if (!props.onPress) {
    return (
      <View
        {...(props.accessibilityLabel &&
          accessibilityProps({
            accessible: true,
            accessibilityRole: props.accessibilityRole,
            accessibilityLabel: props.accessibilityLabel,
            accessibilityHint: props.accessibilityHint,
            accessibilityState,
          }))}
        testID={props.testID}
        onLayout={props.onLayout}
        style={[styles.container, containerStyle]}
      >
        {content}
      </View>
    );
  }
  return (
    <PressableArea
      fingerSized
      accessibilityLabel={title}
      {...props}
      accessibilityState={accessibilityState}
      style={[styles.container, containerStyle]}
    >
      {content}
    </PressableArea>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
});
