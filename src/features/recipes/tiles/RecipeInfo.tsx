/*
 * Sets up to three short facts side by side, each with its icon. The texts arrive ready and
 * translated, and Fact decides for itself whether there is anything to draw.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

type Props = { duration?: string; course?: string | null; servings?: string };

/** How long it takes, what it is, and for how many. */
export const RecipeInfo = memo(function RecipeInfo({ duration, course, servings }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.row}>
      <Fact icon="FunctionalTimer" text={duration} />
      <Fact icon="ToolsRecipes" text={course} />
      <Fact icon="MealplannerServingDome" text={servings} />
    </View>
  );
});

function Fact({ icon, text }: { icon: IconSource; text?: string | null }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // A missing or empty text leaves no view behind, so the row's gaps only stand between facts that
  // are there. When all three are missing, the empty row itself still remains.
  if (!text) return null;
  return (
    <View style={styles.fact}>
      <Icon source={icon} size={2 * theme.metrics.gridSize} color={theme.colors.colorNeutral600} />
      <Text.Subtext style={styles.text}>{text}</Text.Subtext>
    </View>
  );
}

/**
 * Facts that don't fit beside each other wrap to a next line, which is what `rowGap` is for.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.m, rowGap: spacing.xs },
  fact: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  text: { color: colors.colorNeutral600 },
}));
