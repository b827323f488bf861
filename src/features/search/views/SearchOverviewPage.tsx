import type { ReactNode } from 'react';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { useKeyboardInsets } from '@/ui/keyboard/useKeyboardInsets';
import { LazyLoadChildren } from '@/ui/lists/LazyLoadChildren';

/** What the customer may want before typing anything: strips, of which only those near the window are built. */
export function SearchOverviewPage({ children }: { children: ReactNode }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <LazyLoadChildren
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
      contentInset={useKeyboardInsets(8 * theme.metrics.gridSize)}
      style={styles.screen}
    >
      {children}
    </LazyLoadChildren>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
