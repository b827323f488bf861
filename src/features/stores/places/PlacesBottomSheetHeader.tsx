/*
 * Draws the heading above places, with an optional line of text below it, or a spinner while they
 * load.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';

type Props = {
  hasPlaces: boolean;
  listHeaderText?: string;
  listHeaderBodyCopy?: string;
  loading?: boolean;
};

export function PlacesBottomSheetHeader({
  hasPlaces,
  listHeaderText,
  listHeaderBodyCopy,
  loading = false,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  // Loading is tested first, so the spinner also shows while there are no places yet.
  if (loading) return <ActivityIndicator />;
  // Without places there is no heading either, even if a text for it was given.
  if (!hasPlaces) return null;
  return (
    <View style={styles.header}>
      <Text.Header4>{listHeaderText}</Text.Header4>
      {Boolean(listHeaderBodyCopy) && (
        <Text.Body style={styles.body}>{listHeaderBodyCopy}</Text.Body>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  header: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
  body: { color: colors.colorNeutral500 },
}));
