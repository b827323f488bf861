import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { RecipesSwimlane, useWeeklyMenuRecipes } from '@/features/recipes';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRecipe } from './useOpenRecipe';

/** What editors suggest for this week. */
export const PektoHomeWeeklyMenuRecipesSwimlane = memo(
  function PektoHomeWeeklyMenuRecipesSwimlane() {
    const { t } = useTranslation();
    const navigation = useNavigation();
    const openRecipe = useOpenRecipe();
    const { weeklyMenu, isLoading } = useWeeklyMenuRecipes();
    return (
      <RecipesSwimlane
        isLoading={isLoading}
        recipes={weeklyMenu?.current ?? NONE}
        title={t('pekto:Home.WeeklyMenu.Title')}
        buttonTitle={t('pekto:Home.WeeklyMenu.ButtonTitle')}
        onPressShowAll={() =>
          navigation.navigate('PEKTO_RECIPES_NAVIGATOR', { screen: 'RECIPES_WEEKLY_MENU' })
        }
        onPressRecipeTile={openRecipe}
        trackingList="weekly menu recipes"
      />
    );
  },
);

const NONE: never[] = [];
