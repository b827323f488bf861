import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** The pumps or plugs of a station, three in a row. */
export function OutletChoice({ title, children }: { title: string; children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.panel}>
      <Text.Header5>{title}</Text.Header5>
      <View style={styles.grid}>{children}</View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  panel: { gap: spacing.m, padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
}));
