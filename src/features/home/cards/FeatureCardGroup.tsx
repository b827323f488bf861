/*
 * Puts several cards into one frame with a shared background, border and vertical padding. A
 * single child is returned as it is, without that frame around it.
 */
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/** Makes one card of several small ones. */
export function FeatureCardGroup({ children }: { children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  if (Children.count(children) === 1) return children;
  return <View style={styles.group}>{children}</View>;
}

const themedStyles = ThemedStyleSheet.create((theme) => ({
  group: {
    paddingVertical: theme.spacing.m,
    backgroundColor: theme.colors.featureCardBackground,
    ...cardBorderStyles(theme),
  },
}));
