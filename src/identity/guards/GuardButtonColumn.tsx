import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/** Keeps the buttons of a restriction apart, and away from the edges of the screen. */
export function GuardButtonColumn({ children }: { children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return <View style={styles.column}>{children}</View>;
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  column: { gap: spacing.s, marginHorizontal: spacing.l },
}));
