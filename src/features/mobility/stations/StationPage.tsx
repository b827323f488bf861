/*
 * Lays out a station page as a column: the content first, then a footer with the action. The
 * footer stands outside the content, so it stays in place when the content scrolls.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLUMN } from '@/theme/column';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/** What a station offers, and below it what can be started there. */
export function StationPage({ children, action }: { children: ReactNode; action: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  // Applied as padding inside the footer, so its background reaches the screen edge while the
  // button keeps clear of the system's own area.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {children}
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <View style={COLUMN}>{action}</View>
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  footer: { ...Shadows.shadowStickyFooter, backgroundColor: colors.colorNeutral000 },
}));
