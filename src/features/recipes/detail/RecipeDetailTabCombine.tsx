/*
 * Lists the beverage tips of a recipe under a heading. The tips are taken out of the recipe by a
 * helper, so this part only joins and draws them.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import type { Recipe } from '../data/useRecipeDetail';
import { getRecipeBeverageTips } from '../domain/ingredientTexts';

/** What to drink with it. */
export function RecipeDetailTabCombine({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // A tip lacking its name or its description is shown without the colon. The index serves as key,
  // which holds as long as the tips keep their order.
  return (
    <View style={styles.page}>
      <Text.Body medium accessibilityRole="header">
        {t('Recipe.Detail.Tabs.Combine.Header.Tips')}
      </Text.Body>
      {getRecipeBeverageTips(recipe.tips).map(({ name, description }, index) => (
        <Text.Body key={index}>{[name, description].filter(Boolean).join(': ')}</Text.Body>
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  page: { gap: spacing.s, padding: spacing.m },
}));
