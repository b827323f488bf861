import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Scrollable } from '@/ui/lists/Scrollable';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** A page of words, with what can be done about them between or below. */
export function TextPage({ children, style }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.page}>
      <Scrollable topInset={false} bottomInset style={[styles.content, style]}>
        {children}
      </Scrollable>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, gap: spacing.m, paddingHorizontal: spacing.m, paddingTop: spacing.m },
}));
