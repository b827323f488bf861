import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  description?: string;
  /** An icon or a drawing above the title. */
  children?: ReactNode;
};

/** How a fuelling or charging session stands. It changes by itself, so it is read out. */
export function EnergyTransactionInformationCard({ title, description, children }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View accessibilityLiveRegion="polite" style={styles.card}>
      {children}
      <Text.Header5 style={styles.text}>{title}</Text.Header5>
      {description && <Text.Body style={styles.text}>{description.trim()}</Text.Body>}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  card: {
    alignItems: 'center',
    gap: spacing.m,
    padding: spacing.l,
    backgroundColor: colors.colorNeutral000,
  },
  text: { textAlign: 'center' },
}));
