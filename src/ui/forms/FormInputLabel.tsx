/*
 * Draws a label as a text of its own, in the small font and with its own margins. The caller's
 * `labelStyle` comes last and can override both.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';

export type FormInputLabelProps = {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
  /**
   * Becomes the `id` of the text, by which a control can name this as its label.
   */
  nativeID?: string;
};

/** The label of a field that isn't a plain text field: text fields have their own. */
export function FormInputLabel({ label, labelStyle, testID, nativeID }: FormInputLabelProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <Text.Body id={nativeID} testID={testID} style={[styles.label, labelStyle]}>
      {label}
    </Text.Body>
  );
}

/**
 * With a `gridSize` of 8, that is 24 above the label and 4 below, which keeps it close to its
 * field.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }) => ({
  label: {
    ...FontStyles.fontStyleSubtext,
    color: colors.colorNeutral900,
    marginTop: gridSize * 3,
    marginBottom: gridSize / 2,
  },
}));
