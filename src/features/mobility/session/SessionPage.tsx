import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLUMN } from '@/theme/column';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

type Props = {
  children: ReactNode;
  /** Buttons that stay in sight. */
  footer?: ReactNode;
};

/** One page of a fuelling or charging session. */
export function SessionPage({ children, footer }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        // Most pages have nothing to press in them, and the keyboard has to scroll them too.
        tabIndex={0}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {footer && (
        <View style={[styles.footer, { paddingBottom: bottom || theme.spacing.m }]}>
          <View style={styles.buttons}>{footer}</View>
        </View>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1 },
  content: { ...COLUMN, paddingVertical: spacing.m, gap: spacing.m },
  footer: {
    ...Shadows.shadowCard,
    paddingTop: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  buttons: { ...COLUMN, gap: spacing.s, paddingHorizontal: spacing.m },
}));
