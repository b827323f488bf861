/*
 * Shows the cooking steps of one recipe, under a switch that keeps the screen awake and above the
 * recipe's cooking tips. The switch runs toggle, which tracks the wish first, then lets
 * useCookingMode talk to the device, and sends the campaign event only if the mode really came on.
 * Steps are numbered through the whole recipe, while entries with a title open a new section
 * through InstructionHeader. A recipe without instructions still gets the switch and its tips.
 */
import { View } from 'react-native';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useTranslation } from '@/i18n/useTranslation';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { Recipe } from '../data/useRecipeDetail';
import { formatIngredientName, getRecipeCookingTips } from '../domain/ingredientTexts';
import { trackRecipeCookingMode } from '../recipeEvents';
import { useCookingMode } from './useCookingMode';

/**
 * One entry of the list. NonNullable takes away the null that the list as a whole may be, so that
 * it can be indexed.
 */
type Instruction = NonNullable<Recipe['instructions']>[number];

/** How it is made, on a screen that stays awake if the customer likes. */
export function RecipeDetailTabInstructions({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { isCookingModeEnabled, toggleCookingMode } = useCookingMode();
  // An empty list in place of null lets both the map and the look ahead at the next entry go
  // without null checks.
  const instructions = recipe.instructions ?? [];
  const title = t('Recipe.Detail.Tabs.Instructions.CookingMode.Title');
  const description = t('Recipe.Detail.Tabs.Instructions.CookingMode.Description');

  const toggle = useOneAtATime(async () => {
    // Tracked before the device answers, so a switch that the device refuses is counted too. The
    // negation gives the state that is wanted, as the current one has not changed yet.
    trackRecipeCookingMode(recipe, !isCookingModeEnabled);
    // The answer is false both after switching off and after a refusal, so the event goes out only
    // when the mode has come on.
    if (await toggleCookingMode()) sendCampaignEvent('RecipeCookingModeOn');
  });
  // With five entries and a title on the third, the second gets number 2 of 2 and its line stops
  // there, while the third gets 3 of 5 and its line goes on. An entry with a title but no
  // description draws no step, yet uses up its number.
  return (
    <View style={styles.page}>
      <ListItem accessible={false}>
        <ListItem.Content>
          <ListItem.Title>{title}</ListItem.Title>
          <ListItem.Subtitle>{description}</ListItem.Subtitle>
        </ListItem.Content>
        <ListItem.Switch
          value={isCookingModeEnabled}
          accessibilityLabel={title}
          accessibilityHint={description}
          onValueChange={() => void toggle()}
        />
      </ListItem>
      {instructions.map((instruction, index) => (
        <View key={index}>
          {instruction.title && <InstructionHeader {...instruction} />}
          {instruction.description && (
            <ListItem accessible containerStyle={styles.step}>
              <ListItem.ItemNumber
                itemNumber={index + 1}
                // The line ends with the section.
                maxItems={instructions[index + 1]?.title ? index + 1 : instructions.length}
              />
              <ListItem.Content>
                {/* Read from a step away, with full hands. */}
                <Text.Body style={styles.instruction}>{instruction.description}</Text.Body>
              </ListItem.Content>
            </ListItem>
          )}
        </View>
      ))}
      {getRecipeCookingTips(recipe.tips).map((tip, index) => (
        <View key={index} style={styles.tip}>
          <Icon source="FunctionalTip" color={theme.colors.colorPrimary500} />
          <View style={styles.tipTexts}>
            <Text.Body medium>{t('Recipe.Detail.Tabs.Instructions.Tip.Title')}</Text.Body>
            <Text.Body>{tip.description}</Text.Body>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Heads a section with its title and the ingredients that it needs. The factor for the names is
 * fixed at 1, so amounts here are those of the recipe as written and do not follow the servings
 * that the customer picks.
 */
function InstructionHeader({ title, ingredients }: Instruction) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { appLanguage } = useAppLanguage();
  // Boolean turns a length of 0 into false. A bare 0 would be rendered as text outside a Text,
  // which React Native does not accept. The same check makes the non-null assertion on the
  // ingredients hold.
  return (
    <View style={styles.header}>
      <Text.Header4 accessibilityRole="header">{title}</Text.Header4>
      {Boolean(ingredients?.length) && (
        <Text.Subtext style={styles.ingredients}>
          {t('Recipe.Detail.Tabs.Instructions.Header.Ingredients', {
            ingredients: ingredients!
              .map((ingredient) => formatIngredientName(ingredient, 1, appLanguage))
              .join(', '),
          })}
        </Text.Subtext>
      )}
    </View>
  );
}

/**
 * Rows have no vertical padding of their own, so the space between two steps comes from the
 * padding under the instruction text. Padding on the row instead would break the line between the
 * numbers.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  page: { paddingBottom: spacing.l },
  header: { gap: spacing.xs, padding: spacing.m },
  ingredients: { color: colors.colorNeutral600 },
  /** The line below its number reaches the next one. */
  step: { alignItems: 'flex-start', paddingVertical: 0 },
  instruction: { paddingBottom: spacing.l },
  tip: {
    flexDirection: 'row',
    gap: spacing.s,
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorPrimary050,
  },
  tipTexts: { flex: 1, gap: spacing.xs },
}));
