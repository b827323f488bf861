/*
 * Puts its children in a scrolling column. The background is on the outer view, which fills the
 * available height, so it also covers the space below a short menu.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/** The page that the rows of a menu stand on. */
export function MenuPage({ children, testID }: { children: ReactNode; testID?: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ScrollView testID={testID} style={styles.page} contentContainerStyle={COLUMN}>
      {children}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
