/*
 * Shows the tab with the ingredients, followed by a banner, the Nutri-Score and the nutrition
 * values. The chosen number of servings is the one state here: the counter changes it and the
 * ingredients are drawn for it. The parts below depend on the recipe alone and stay the same
 * whatever number is chosen.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { MediaSellingBanner } from '@/features/home';
import { EcoNutriScoreTile, NutriScoreImage } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { useKeptState } from '@/navigation/useKeptState';
import { CollapsibleListItem } from '@/ui/lists/CollapsibleListItem';
import { ListItem } from '@/ui/lists/ListItem';
import type { Recipe } from '../data/useRecipeDetail';
import { trackRecipePortion } from '../recipeEvents';
import { RecipeIngredients } from './RecipeIngredients';
import { RecipeNumberOfServings } from './RecipeNumberOfServings';

/** The ingredients for as many as the customer cooks for, and what is in them. */
export function RecipeDetailTabIngredients({ recipe }: { recipe: Recipe }) {
  // Starts with the number the recipe is written for, or with 0 if it names none.
  // `RecipeIngredients` gets the recipe and the chosen number side by side, so the recipe itself
  // is never changed.
  const [servings, setServings] = useKeptState('servings', recipe.numberOfServings ?? 0);
  return (
    <View>
      <RecipeNumberOfServings
        count={servings}
        onChange={(count, isMore) => {
          // The new count is passed on directly, since `servings` still holds the old one until
          // the next render.
          trackRecipePortion(recipe, count, isMore);
          setServings(count);
        }}
      />
      <RecipeIngredients recipe={recipe} servings={servings} />
      <MediaSellingBanner mboxName="recipe_detail_mediasellingbanner" />
      <RecipeNutriScore recipe={recipe} />
      <RecipeNutritions nutritions={recipe.nutritions} />
    </View>
  );
}

/**
 * Without a score the tile stays, but is disabled and tells screen readers so in words instead of
 * a letter.
 */
function RecipeNutriScore({ recipe: { nutriScore, nutriScoreUrl } }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const title = t('Recipe.Detail.Tabs.Ingredients.NutriScore.Title');
  const more = t('Recipe.Detail.Tabs.Ingredients.NutriScore.BodyCopy');
  return (
    <EcoNutriScoreTile
      title={title}
      subTitle={more}
      accessibilityLabel={title}
      accessibilityHint={more}
      accessibilityValue={
        nutriScore?.toLowerCase() ?? t('Recipe.Detail.Tabs.Ingredients.NutriScore.Disabled')
      }
      disabled={!nutriScore}
      onPress={() => {
        // A recipe can have a score and no page about it; pressing the tile then does nothing.
        if (nutriScoreUrl) navigation.navigate('WEBVIEW_SCREEN', { url: nutriScoreUrl, title });
      }}
    >
      <NutriScoreImage score={nutriScore} />
    </EcoNutriScoreTile>
  );
}

/**
 * Takes only the nutrition values, not the recipe. An amount without a unit, or the other way
 * round, is shown without a stray space.
 */
function RecipeNutritions({ nutritions }: Pick<Recipe, 'nutritions'>) {
  const { t } = useTranslation();
  // Covers both a missing and an empty list, so that no heading stands above nothing.
  if (!nutritions?.length) return null;
  return (
    <CollapsibleListItem
      collapsed={false}
      title={t('Recipe.Detail.Tabs.Ingredients.Nutritions.Title')}
      subtitle={t('Recipe.Detail.Tabs.Ingredients.Nutritions.Description')}
    >
      <CollapsibleListItem.CollapsibleContent>
        {nutritions.map(({ name, amount, unit }, index) => (
          <ListItem key={index} accessible bottomDivider>
            <ListItem.Content>
              <ListItem.Subtitle>{name}</ListItem.Subtitle>
            </ListItem.Content>
            <ListItem.Subtitle>{[amount, unit].filter(Boolean).join(' ')}</ListItem.Subtitle>
          </ListItem>
        ))}
      </CollapsibleListItem.CollapsibleContent>
    </CollapsibleListItem>
  );
}
