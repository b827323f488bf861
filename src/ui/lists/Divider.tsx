/*
 * Draws a one pixel line in a neutral colour of the theme and spreads the props that keep it from
 * being read aloud.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';

export function Divider() {
  const { styles } = useThemedStyles(themedStyles);
  return <View {...HIDDEN_FROM_SCREEN_READERS} style={styles.line} />;
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  line: { borderBottomWidth: 1, borderBottomColor: colors.colorNeutral200 },
}));
