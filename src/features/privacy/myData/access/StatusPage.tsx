import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Scrollable } from '@/ui/lists/Scrollable';
import { Text } from '@/ui/text/Text';

type Props = {
  title?: string;
  body: string;
  /** Fills the width above all else. */
  banner?: ReactNode;
  children?: ReactNode;
};

/** What the customer reads at one stage of the request, with what can be done about it below. */
export function StatusPage({ title, body, banner, children }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.page}>
      {banner}
      <Scrollable topInset={false} bottomInset style={styles.content}>
        {title && <Text.Header5>{title}</Text.Header5>}
        <Text.Body>{body}</Text.Body>
        {children}
      </Scrollable>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { gap: spacing.m, padding: spacing.m, paddingTop: spacing.m },
}));
