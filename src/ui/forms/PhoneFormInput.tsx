/*
 * Puts a calling code picker and a number box side by side, under one label and above one line for
 * a hint or an error. Both values are controlled: a choice or a keystroke goes out through a
 * callback and comes back as a prop. The error and disabled states count for both halves, while
 * the description is tied to the number alone.
 */
import { useId } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { phoneCodeOptions } from '@/app/phones/phoneCountryCodes';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { memoControl } from '../memoControl';
import { FormInputLabel } from './FormInputLabel';
import { InputBox, type InputBoxProps } from './InputBox';
import { Picker } from './Picker';
import { SubLabel } from './SubLabel';

/**
 * Props that the component doesn't take out go to the number's InputBox, after its defaults, so a
 * caller may replace the keyboard type or the autocompletion.
 */
export type PhoneFormInputProps = InputBoxProps & {
  /** Digits alone, such as "32". */
  countryCode?: string;
  onCountryCodeChange: (countryCode: string) => void;
  /**
   * Names the number for a screen reader and is also added to the picker's name: "Code" and
   * "Mobile" give "Code, Mobile". A missing part is dropped together with its comma.
   */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  subLabel?: string;
  subLabelStyle?: StyleProp<TextStyle>;
  /** Of the calling code: the number is read with the label. */
  accessibilityLabel?: string;
  confirmLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** Calling code and number, each as the customer gave it: the form decides what is a phone number. */
export const PhoneFormInput = memoControl(function PhoneFormInput({
  countryCode,
  onCountryCodeChange,
  label,
  labelStyle,
  subLabel,
  subLabelStyle,
  accessibilityLabel,
  confirmLabel,
  style,
  ...props
}: PhoneFormInputProps) {
  const { styles } = useThemedStyles(themedStyles);
  // The number's box refers to this id only when there is a text, because SubLabel draws nothing
  // without one and the reference would lead nowhere.
  const subLabelId = useId();
  // Read here but left in props, so that the InputBox still gets them through the spread. The
  // default for testID serves just the names derived from it.
  const { isError, disabled, testID = '' } = props;
  return (
    <View style={[styles.container, style]}>
      <FormInputLabel label={label} labelStyle={labelStyle} />
      <View style={styles.row}>
        <Picker
          items={phoneCodeOptions}
          value={countryCode}
          onValueChange={onCountryCodeChange}
          isError={isError}
          disabled={disabled}
          // A form can ask for several numbers.
          accessibilityLabel={[accessibilityLabel, label].filter(Boolean).join(', ')}
          accessibilityValue={{ text: countryCode }}
          confirmLabel={confirmLabel}
          testID={makeTestID(`countryCode-${testID}`)}
          style={styles.code}
        />
        <View style={styles.number}>
          <InputBox
            accessibilityLabel={label}
            describedBy={subLabel ? subLabelId : undefined}
            autoComplete="tel-national"
            keyboardType="numeric"
            {...props}
          />
        </View>
      </View>
      <SubLabel
        isError={isError}
        text={subLabel}
        nativeID={subLabelId}
        testID={makeTestID(`sublabel-${testID}`)}
        style={subLabelStyle}
      />
    </View>
  );
});

/**
 * The bases are tiny, so the growth factors decide the widths: 1.5 to 3.5 gives the code about 30%
 * of the free room, and 2.5 to 3.5 about 42% for large text.
 */
const themedStyles = ThemedStyleSheet.create(
  ({ colors, metrics: { gridSize }, spacing }, _isDark, { textSize }) => ({
    container: {
      marginHorizontal: spacing.m,
      marginBottom: spacing.s,
      backgroundColor: colors.colorNeutral000,
    },
    row: { flexDirection: 'row' },
    // The longest code has to fit in, also in large letters.
    code: {
      flexGrow: textSize.isLargeTextUser ? 2.5 : 1.5,
      flexBasis: 1,
      minWidth: gridSize * 6,
      marginHorizontal: 0,
    },
    number: { flexGrow: 3.5, flexBasis: 3, marginLeft: gridSize },
  }),
);
