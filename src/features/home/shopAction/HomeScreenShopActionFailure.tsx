import { View } from 'react-native';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FailureState } from '@/ui/states/FailureState';

/** An order or a list may be there: an invitation to begin one would be wrong. */
export function HomeScreenShopActionFailure({ onRetry }: { onRetry: () => unknown }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.card}>
      <FailureState isPage={false} onRetry={onRetry} contentStyle={styles.content} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: { overflow: 'hidden', ...cardBorderStyles(theme) },
  content: {
    paddingVertical: theme.spacing.m,
    backgroundColor: theme.colors.featureCardBackground,
  },
}));
