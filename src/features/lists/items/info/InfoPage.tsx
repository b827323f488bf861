import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/** A page to read. */
export function InfoPage({ children }: { children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      // There is nothing to press in it, and the keyboard has to scroll it too.
      tabIndex={0}
      style={styles.page}
      contentContainerStyle={[COLUMN, { paddingBottom: bottom }]}
    >
      {children}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
