/*
 * Shows one short text in a rounded pill, centred across its parent's main axis. The pill has a
 * minimum height but no fixed one, so enlarged letters stretch it; colours and side padding come
 * from the theme.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from './Text';

/** A small red pill with a word in it. */
export function Tag({ text }: { text: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.pill}>
      <Text.Label medium style={styles.text}>
        {text}
      </Text.Label>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  pill: {
    alignSelf: 'center',
    justifyContent: 'center',
    // Grows with the customer's letters.
    minHeight: 20,
    paddingHorizontal: spacing.s,
    borderRadius: 10,
    backgroundColor: colors.colorError500,
  },
  text: { color: colors.colorNeutral000 },
}));
