import { View } from 'react-native';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { ListItem } from '@/ui/lists/ListItem';
import type { Recipe } from '../data/useRecipeDetail';
import { formatIngredientName, getServingsFactor } from '../domain/ingredientTexts';

type Props = { recipe: Recipe; servings: number };

/** What goes in, for as many as the customer cooks for. */
export function RecipeIngredients({ recipe, servings }: Props) {
  const { appLanguage } = useAppLanguage();
  const factor = getServingsFactor(servings, recipe.numberOfServings);
  return (
    <View>
      {recipe.ingredients?.map((ingredient) => (
        <ListItem key={ingredient.id} bottomDivider>
          <ListItem.Content>
            <ListItem.Title>{formatIngredientName(ingredient, factor, appLanguage)}</ListItem.Title>
          </ListItem.Content>
        </ListItem>
      ))}
    </View>
  );
}
