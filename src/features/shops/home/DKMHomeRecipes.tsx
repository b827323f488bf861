import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import type { RecipeSummaryFragment } from '@/api/schema';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { RecipesSwimlane, useWeeklyMenuRecipes } from '@/features/recipes';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionBanner } from '@/ui/banners/ActionBanner';
import { ActionHeader } from '@/ui/lists/ActionHeader';
import { useDKMAEMData } from './useDKMAEMData';
import { useOpenRecipeTheme } from './useOpenRecipeTheme';

/** This week's menu, and recipes by theme. */
export function DKMHomeRecipes() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isOn = useFeatureFlag('recipes');
  const { weeklyMenu, isLoading } = useWeeklyMenuRecipes();
  const [theme] = useDKMAEMData().thematicRecipes ?? [];
  const openTheme = useOpenRecipeTheme();
  const open = useCallback(
    (recipeSummary: RecipeSummaryFragment) =>
      navigation.navigate('DKM_RECIPES_NAVIGATOR', {
        screen: 'RECIPE_DETAIL',
        params: { recipeSummary },
      }),
    [navigation],
  );
  if (!isOn) return null;
  return (
    <>
      <RecipesSwimlane
        isLoading={isLoading}
        recipes={weeklyMenu?.current ?? []}
        title={t('dkm:Stores.StoreOverview.WeeklyMenu.Title')}
        buttonTitle={t('dkm:Stores.StoreOverview.WeeklyMenu.ButtonTitle')}
        trackingList="new recipes"
        onPressShowAll={() =>
          navigation.navigate('DKM_RECIPES_NAVIGATOR', { screen: 'RECIPES_WEEKLY_MENU' })
        }
        onPressRecipeTile={open}
      />
      {theme && (
        <View>
          <ActionHeader
            title={t('dkm:Home.ThematicRecipes.Title')}
            actionText={t('dkm:Home.ThematicRecipes.Button')}
            onPressAction={() => navigation.navigate('DKM_THEMATIC_RECIPES_SCREEN')}
          />
          <ActionBanner
            roundedBorders
            maxImageHeight={140}
            imageUrl={theme.imageUrl ?? ''}
            title={theme.title ?? ''}
            onPress={() => openTheme(theme)}
          />
        </View>
      )}
    </>
  );
}
