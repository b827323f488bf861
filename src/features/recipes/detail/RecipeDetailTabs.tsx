/*
 * Lays the pages of a recipe side by side in a horizontal scroller, with tabs above that follow
 * it. The filtered list of tabs decides everything else: how many steps the pager has, which pages
 * are drawn and in what order. Pager and tab bar share activeElement and scrollXPosition, so a
 * swipe and a press on a tab end in the same state. Steps count from 1 and array places from 0,
 * hence the shifts by one.
 */
import { type ComponentType, useEffect, useEffectEvent, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { useKeptState } from '@/navigation/useKeptState';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PageInRow } from '@/ui/steps/PageInRow';
import { useAnimatedHorizontalScrollHandler } from '@/ui/steps/useAnimatedHorizontalScrollHandler';
import { type Tab, Tabs } from '@/ui/tabs/Tabs';
import type { Recipe } from '../data/useRecipeDetail';
import { getRecipeBeverageTips } from '../domain/ingredientTexts';
import { trackRecipeCombine } from '../recipeEvents';
import { RecipeDetailTabCombine } from './RecipeDetailTabCombine';
import { RecipeDetailTabIngredients } from './RecipeDetailTabIngredients';
import { RecipeDetailTabInstructions } from './RecipeDetailTabInstructions';

type TabName = 'ingredients' | 'instructions' | 'combine';

/**
 * Needs an entry for each TabName, as the name of a tab is the key by which its page is found.
 */
const PAGES = {
  ingredients: RecipeDetailTabIngredients,
  instructions: RecipeDetailTabInstructions,
  combine: RecipeDetailTabCombine,
};

/** What goes in, how it is made, and what to drink with it. All pages stay as they were left. */
export function RecipeDetailTabs({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  // Pager and pages get this same number, so that they agree on where a page begins. On wide
  // windows it stops at the width of the column.
  const width = Math.min(useWindowDimensions().width, COLUMN.maxWidth);
  const tabs = useMemo(() => {
    // The order here is the order on the screen. Ingredients are always there, so the list is
    // never empty and step 1 always exists.
    const all: (Tab & { name: TabName; isThere: boolean })[] = [
      {
        name: 'ingredients',
        isThere: true,
        title: t('Recipes.Detail.Tabs.Ingredients.Title'),
        icon: 'CategoryPlaceholder',
      },
      {
        name: 'instructions',
        isThere: Boolean(recipe.instructions?.length),
        title: t('Recipes.Detail.Tabs.Instructions.Title'),
        icon: 'FunctionalChef',
      },
      {
        name: 'combine',
        isThere: getRecipeBeverageTips(recipe.tips).length > 0,
        title: t('Recipes.Detail.Tabs.Combine.Title'),
        icon: 'ToolsRecipes',
      },
    ];
    // Places close up after filtering: with beverage tips but no instructions, combine is the
    // second tab and not the third.
    return all.filter(({ isThere }) => isThere);
  }, [recipe, t]);
  // Whoever cooks stays with the instructions when the page is loaded again.
  const [initialStep, keepStep] = useKeptState('tab', 1);
  const pager = useAnimatedHorizontalScrollHandler({ width, initialStep, count: tabs.length });
  const { activeElement, onPressElement, scrollXPosition } = pager;
  // Runs on mount as well as after each move to another tab, so the kept step is the one last
  // shown.
  useEffect(() => keepStep(activeElement), [activeElement, keepStep]);

  // Found by name, since the place of this tab depends on whether the recipe has instructions.
  const isCombineShown = tabs[activeElement - 1]?.name === 'combine';
  // An effect event reads the latest recipe without being a dependency. A recipe that is loaded
  // again while this page is open is therefore not tracked twice, but leaving the page and coming
  // back is tracked anew.
  const trackCombine = useEffectEvent(() => trackRecipeCombine(recipe));
  useEffect(() => {
    if (isCombineShown) trackCombine();
  }, [isCombineShown]);
  return (
    <View>
      <Tabs
        tabs={tabs}
        activeTabIndex={activeElement}
        onPressTab={onPressElement}
        scrollXPosition={scrollXPosition}
      />
      <Animated.ScrollView
        ref={pager.scrollViewRef}
        onScroll={pager.scrollHandler}
        scrollEventThrottle={16}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
      >
        {tabs.map(({ name }, index) => (
          <Page
            key={name}
            Content={PAGES[name]}
            isShown={index + 1 === activeElement}
            {...{ recipe, index, width, scrollXPosition }}
          />
        ))}
      </Animated.ScrollView>
    </View>
  );
}

/**
 * All but Content and recipe is handed on to PageInRow as it is.
 */
type PageProps = {
  Content: ComponentType<{ recipe: Recipe }>;
  recipe: Recipe;
  isShown: boolean;
  index: number;
  width: number;
  scrollXPosition: SharedValue<number>;
};

/**
 * A page that is not shown is only cut in height and never unmounted, which is how it keeps its
 * state while the customer looks at another.
 */
function Page({ Content, recipe, ...place }: PageProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PageInRow {...place} style={!place.isShown && styles.hiddenPage}>
      <Content recipe={recipe} />
    </PageInRow>
  );
}

/**
 * The limit on the height needs the hidden overflow beside it, or the content would still be drawn
 * past the edge.
 */
const themedStyles = ThemedStyleSheet.create(({ metrics }) => ({
  // A long page beside a short one must not leave room to scroll into.
  hiddenPage: { maxHeight: metrics.height / 2, overflow: 'hidden' },
}));
