import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';

export function Divider() {
  const { styles } = useThemedStyles(themedStyles);
  return <View {...accessibilityProps(HIDDEN)} style={styles.line} />;
}

const HIDDEN = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  line: { borderBottomWidth: 1, borderBottomColor: colors.colorNeutral200 },
}));
