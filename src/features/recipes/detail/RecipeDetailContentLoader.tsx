/*
 * Draws a placeholder in the order of the loaded content: the row of tabs, the choice of servings
 * and a list of six entries. It takes no data.
 */
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { makeTestID } from '@/app/testing/testId';
import { COLUMN_WIDTH } from '@/theme/column';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { Tabs } from '@/ui/tabs/Tabs';

/** Holds the place of the tabs with the ingredients. */
export function RecipeDetailContentLoader() {
  // Nothing moves it here; `Tabs` is handed a position even while it loads.
  const scrollXPosition = useSharedValue(0);
  return (
    <View testID={makeTestID('recipeDetailLoader')}>
      <Tabs isLoading tabs={NO_TABS} onPressTab={doNothing} scrollXPosition={scrollXPosition} />
      <Skeleton width={COLUMN_WIDTH} height={110} shapes={SERVINGS} />
      <ListContentLoaders loaders={6} />
    </View>
  );
}

/**
 * Outside of the component, so that each render passes the same list.
 */
const NO_TABS: never[] = [];
const doNothing = () => {};

/**
 * The middle box ends 76 before the right edge and the last one starts at 68, which leaves the
 * same gap of 8 as on the left. The boxes end at 96, within the height of 110.
 */
const SERVINGS = [
  { x: 16, y: 16, width: 134, height: 20, radius: 4 },
  { x: 16, y: 44, width: 52, height: 52, radius: 10 },
  { x: 76, y: 44, width: COLUMN_WIDTH - 152, height: 52, radius: 10 },
  { x: COLUMN_WIDTH - 68, y: 44, width: 52, height: 52, radius: 10 },
];
