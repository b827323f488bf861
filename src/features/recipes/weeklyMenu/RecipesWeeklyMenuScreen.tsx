import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import type { RecipeSummaryFragment } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { PageInRow } from '@/ui/steps/PageInRow';
import { useAnimatedHorizontalScrollHandler } from '@/ui/steps/useAnimatedHorizontalScrollHandler';
import { Tabs } from '@/ui/tabs/Tabs';
import { useWeeklyMenuRecipes } from '../data/useWeeklyMenuRecipes';
import { RecipesList } from '../list/RecipesList';
import { trackRecipeWeeklyMenu } from '../recipeEvents';
import { RecipesListContentLoader } from '../tiles/RecipeTileLoaders';

type Recipes = readonly RecipeSummaryFragment[];
type Week = { title: string; interaction: string; recipes: Recipes };

const doNothing = () => {};

/** What editors suggest to cook: last week's menu, this week's and the next. */
export function RecipesWeeklyMenuScreen() {
  const { t } = useTranslation();
  const { weeklyMenu, isPending, isError, refetch } = useWeeklyMenuRecipes();
  const noScroll = useSharedValue(0);
  if (isPending) {
    return (
      <Offline.State>
        <View style={styles.page}>
          <Tabs isLoading tabs={[]} onPressTab={doNothing} scrollXPosition={noScroll} />
          <RecipesListContentLoader withHeader={false} />
        </View>
      </Offline.State>
    );
  }
  if (isError) return <FailureState onRetry={refetch} />;
  if (!weeklyMenu?.current?.length) {
    return (
      <EmptyState
        icon="FunctionalChef"
        title={t('Recipes.WeeklyMenu.EmptyState.HeroMessage')}
        body={t('Recipes.WeeklyMenu.EmptyState.Body')}
      />
    );
  }
  const weeks: Week[] = [
    {
      title: t('Recipes.WeeklyMenu.Tabs.Previous.Title'),
      interaction: 'click: weekmenu last week',
      recipes: weeklyMenu.previous ?? [],
    },
    {
      title: t('Recipes.WeeklyMenu.Tabs.Current.Title'),
      interaction: 'click: weekmenu current week',
      recipes: weeklyMenu.current,
    },
    {
      title: t('Recipes.WeeklyMenu.Tabs.Next.Title'),
      interaction: 'click: weekmenu next week',
      recipes: weeklyMenu.next ?? [],
    },
  ];
  return (
    <Weeks
      weeks={weeks.filter(({ recipes }) => recipes.length > 0)}
      initialStep={weeklyMenu.previous?.length ? 2 : 1}
    />
  );
}

function Weeks({ weeks, initialStep }: { weeks: Week[]; initialStep: number }) {
  const { width } = useWindowDimensions();
  const pager = useAnimatedHorizontalScrollHandler({ width, initialStep, count: weeks.length });
  const { activeElement, scrollXPosition } = pager;
  const interaction = weeks[activeElement - 1]?.interaction;
  useEffect(() => {
    if (interaction) trackRecipeWeeklyMenu(interaction);
  }, [interaction]);
  return (
    <View style={styles.page}>
      <Tabs
        tabs={weeks}
        activeTabIndex={activeElement}
        onPressTab={pager.onPressElement}
        scrollXPosition={scrollXPosition}
      />
      <Animated.ScrollView
        ref={pager.scrollViewRef}
        onScroll={pager.scrollHandler}
        scrollEventThrottle={16}
        contentOffset={pager.contentOffset}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
      >
        {weeks.map(({ title, recipes }, index) => (
          <PageInRow
            key={title}
            isShown={index + 1 === activeElement}
            {...{ index, width, scrollXPosition }}
          >
            <RecipesList recipes={recipes} trackingList="weekly menu recipes" />
          </PageInRow>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
