import { useId } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';
import { InputBox, type InputBoxProps } from './InputBox';
import { SubLabel } from './SubLabel';

export type FormInputProps = InputBoxProps & {
  label?: string;
  /** A hint, or what is wrong with the field. */
  subLabel?: string;
  /** Around everything: margins and width. */
  style?: StyleProp<ViewStyle>;
  /** Around label and box. */
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  subLabelStyle?: StyleProp<TextStyle>;
};

/** A labelled text field. It shows what the form tells it and keeps nothing but its focus. */
export function FormInput({
  label,
  subLabel,
  style,
  containerStyle,
  labelStyle,
  subLabelStyle,
  testID = '',
  ...props
}: FormInputProps) {
  const { styles } = useThemedStyles(themedStyles);
  const subLabelId = useId();
  return (
    <View style={[styles.container, style]}>
      <View style={containerStyle}>
        {label ? (
          <Text.Subtext
            // The field itself is read with this label.
            accessible={false}
            aria-hidden
            testID={makeTestID(`label-${testID}`)}
            style={[styles.label, labelStyle]}
          >
            {label}
          </Text.Subtext>
        ) : null}
        <InputBox
          accessibilityLabel={label}
          aria-describedby={subLabel ? subLabelId : undefined}
          testID={testID || undefined}
          {...props}
        />
      </View>
      <SubLabel
        isError={props.isError}
        text={subLabel}
        nativeID={subLabelId}
        testID={makeTestID(`sublabel-${testID}`)}
        style={subLabelStyle}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  container: { marginTop: spacing.l, marginHorizontal: spacing.m },
  label: { color: colors.colorNeutral800, marginBottom: gridSize },
}));
