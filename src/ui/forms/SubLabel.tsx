import type { StyleProp, TextStyle } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';

export type SubLabelProps = {
  text?: string;
  isError?: boolean;
  testID?: string;
  /** The page's id of the line, by which a field says that it belongs to it. */
  nativeID?: string;
  style?: StyleProp<TextStyle>;
};

/** The line under a field: a hint, or what is wrong. It takes no room without a text. */
export function SubLabel({ text, isError = false, testID = '', nativeID, style }: SubLabelProps) {
  const { styles } = useThemedStyles(themedStyles);
  if (!text) return null;
  return (
    <Text.Subtext
      id={nativeID}
      testID={`${testID}Label`}
      style={[styles.hint, isError && styles.error, style]}
    >
      {text}
    </Text.Subtext>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }) => ({
  hint: { ...FontStyles.fontStyleSubtext, marginTop: gridSize / 2, color: colors.colorNeutral500 },
  error: { color: colors.errorForeground },
}));
