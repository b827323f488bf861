/*
 * Lists the ingredients for the chosen number of servings and passes those that are still wanted
 * to useAddIngredients. The only state is the list of ids that were ticked off; names, ticks and
 * the count on the button are worked out from it and the recipe at each render. Two conditions
 * shape the view: the warehouse decides whether rows can be ticked at all, and the feature flag
 * decides only about the button.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Warehouse } from '@/api/schema';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useKeptState } from '@/navigation/useKeptState';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { RoundedCheckbox } from '@/ui/choices/RoundedCheckbox';
import { ListItem } from '@/ui/lists/ListItem';
import type { Recipe } from '../data/useRecipeDetail';
import { formatIngredientName, getServingsFactor } from '../domain/ingredientTexts';
import { useAddIngredients } from '../ingredients/useAddIngredients';
import { setSelectedRecipeForProductisation } from '../selectedRecipe';
import { useRecipesActiveWarehouse } from '../useRecipesActiveWarehouse';

type Props = { recipe: Recipe; servings: number };

/** What goes in, for as many as the customer cooks for, and the way of it to a list or a basket. */
export function RecipeIngredients({ recipe, servings }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { appLanguage } = useAppLanguage();
  const canAdd = useFeatureFlag('recipesProductize');
  // The second brand's recipes are for reading.
  const isChoice = useRecipesActiveWarehouse() !== Warehouse.Rilo;
  const addIngredients = useAddIngredients();
  const navigation = useNavigation();
  // What is at home already. Everything else is wanted.
  const [leftOut, setLeftOut] = useKeptState<readonly string[]>('left out', NONE);

  // Six servings of a recipe for four give 1.5, so an amount of 200 is shown as 300.
  const factor = getServingsFactor(servings, recipe.numberOfServings);
  // An ingredient is chosen unless its id was left out, so one that appears after a reload starts
  // out chosen. The name is formatted once here, and the text in the row is therefore exactly the
  // text that is added.
  const ingredients = (recipe.ingredients ?? []).map((ingredient) => ({
    id: ingredient.id,
    name: formatIngredientName(ingredient, factor, appLanguage),
    isChosen: !leftOut.includes(ingredient.id),
  }));
  // Keeps the order of the recipe. Its length is the count in the button's title, and at 0 the
  // button is disabled.
  const chosen = ingredients.filter(({ isChosen }) => isChosen);
  return (
    <View>
      {ingredients.map(({ id, name, isChosen }) => {
        const content = (
          <ListItem.Content>
            <ListItem.Title style={FontStyles.fontStyleBody}>{name}</ListItem.Title>
          </ListItem.Content>
        );
        // A press builds a new array instead of changing leftOut, which is readonly and may be the
        // shared NONE. Ticks go by id, so ingredients with the same id would change together.
        return isChoice ? (
          <ListItem
            key={id}
            bottomDivider
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isChosen }}
            onPress={() =>
              setLeftOut(isChosen ? [...leftOut, id] : leftOut.filter((other) => other !== id))
            }
          >
            <RoundedCheckbox checked={isChosen} containerStyle={CENTRED} />
            {content}
          </ListItem>
        ) : (
          <ListItem key={id} bottomDivider>
            {content}
          </ListItem>
        );
      })}
      {canAdd && isChoice && ingredients.length > 0 && (
        <Button.Primary
          title={t('Recipe.Detail.Tabs.Ingredients.AddToList.PrimaryButton.Title', {
            count: chosen.length,
          })}
          iconSource="FunctionalPlus"
          disabled={chosen.length === 0}
          testID={makeTestID('addIngredientsToListButton')}
          containerStyle={styles.button}
          onPress={() => {
            // Looks at all routes of the navigator that holds this screen, so the meal planner
            // counts wherever it stands among them. Without a state the list is empty and the
            // recipe is not marked as being for the plan.
            const below = navigation.getState()?.routes ?? [];
            const isForPlan = below.some(({ name }) => name === 'RECIPES_MEALPLANNER_NAVIGATOR');
            // Set before the ingredients are added, so the selected recipe is in place by the time
            // addIngredients runs.
            setSelectedRecipeForProductisation(recipe, servings, isForPlan);
            addIngredients(chosen.map(({ name }) => name));
          }}
        />
      )}
    </View>
  );
}

/**
 * One array for all renders, so the default keeps its identity.
 */
const NONE: readonly string[] = [];
const CENTRED = { alignSelf: 'center' } as const;

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  button: { margin: spacing.m },
}));
