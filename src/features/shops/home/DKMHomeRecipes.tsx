import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import type { RecipeSummaryFragment } from '@/api/schema';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { RecipesSwimlane, useWeeklyMenuRecipes } from '@/features/recipes';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { imageShopsPartnerBackupBackground } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionBanner } from '@/ui/banners/ActionBanner';
import { ActionHeader } from '@/ui/lists/ActionHeader';
import { useDKMAEMData } from './useDKMAEMData';
import { useOpenRecipeTheme } from './useOpenRecipeTheme';

/** What the group's cooks propose for this week. */
export const DKMHomeWeeklyMenuRecipesSwimlane = () =>
  useFeatureFlag('recipes') ? <WeeklyMenu /> : null;

function WeeklyMenu() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { weeklyMenu, isLoading } = useWeeklyMenuRecipes();
  const open = useCallback(
    (recipeSummary: RecipeSummaryFragment) =>
      navigation.navigate('DKM_RECIPES_NAVIGATOR', {
        screen: 'RECIPE_DETAIL',
        params: { recipeSummary },
      }),
    [navigation],
  );
  return (
    <RecipesSwimlane
      isLoading={isLoading}
      recipes={weeklyMenu?.current ?? []}
      title={t('dkm:Stores.StoreOverview.WeeklyMenu.Title')}
      buttonTitle={t('dkm:Stores.StoreOverview.WeeklyMenu.ButtonTitle')}
      trackingList="new recipes"
      testID={makeTestID('DKMHomeWeeklyMenuRecipesSwimlane')}
      onPressShowAll={() =>
        navigation.navigate('DKM_RECIPES_NAVIGATOR', { screen: 'RECIPES_WEEKLY_MENU' })
      }
      onPressRecipeTile={open}
      style={styles.section}
    />
  );
}

/** The first of the themes under which recipes are collected, and the way to the others. */
export function DKMHomeThematicRecipes() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const isOn = useFeatureFlag('recipes');
  const { isLoadingAEMData, thematicRecipes } = useDKMAEMData();
  const openTheme = useOpenRecipeTheme();
  const [theme] = thematicRecipes;
  if (!isOn || !theme) return null;
  return (
    <Profiler
      name="DKM_HOME_THEMATIC_RECIPES"
      interactive={!isLoadingAEMData}
      updateProps={{ thematicRecipes }}
    >
      <View testID={makeTestID('DKMHomeThematicRecipes')} style={styles.section}>
        <ActionHeader
          title={t('dkm:Home.ThematicRecipes.Title')}
          actionText={t('dkm:Home.ThematicRecipes.Button')}
          onPressAction={() => navigation.navigate('DKM_THEMATIC_RECIPES_SCREEN')}
        />
        <ActionBanner
          roundedBorders
          maxImageHeight={140}
          imageUrl={theme.imageUrl ?? ''}
          defaultSource={imageShopsPartnerBackupBackground}
          title={theme.title ?? undefined}
          onPress={() => openTheme(theme)}
          style={styles.banner}
        />
      </View>
    </Profiler>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  section: { marginBottom: spacing.l },
  banner: { marginHorizontal: spacing.m },
}));
