/*
 * Shows the tab bar in four states: above pages with icons, opened on its second page, with
 * nothing chosen, and while loading. In the first two, one scroll hook sits between bar and pages:
 * it gives the bar its active tab and scroll position, and the scroll view its ref, first offset
 * and scroll handler, so a press and a swipe end in the same state. The last two have no pages and
 * hold a scroll position of their own.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAnimatedHorizontalScrollHandler } from '@/ui/steps/useAnimatedHorizontalScrollHandler';
import { Tabs, type Tab } from '@/ui/tabs/Tabs';
import { Text } from '@/ui/text/Text';

const RECIPE: Tab[] = [
  { title: 'Ingredients', icon: 'FunctionalCartCheckout' },
  { title: 'Instructions', icon: 'ToolsRecipes' },
  { title: 'Combinations', icon: 'CategoryWine' },
];
const WEEKS: Tab[] = [{ title: 'Last week' }, { title: 'This week' }, { title: 'Next week' }];

/**
 * Steps count from one: with WEEKS an initialStep of 2 opens on "This week".
 */
function TabsOverPages({ tabs, initialStep = 1 }: { tabs: Tab[]; initialStep?: number }) {
  const { styles } = useThemedStyles(themedStyles);
  // The width has to equal that of a page in the styles below, or offsets and pages would no
  // longer line up.
  const pages = useAnimatedHorizontalScrollHandler({
    width: Metrics.width,
    initialStep,
    count: tabs.length,
  });
  return (
    <>
      <Tabs
        tabs={tabs}
        activeTabIndex={pages.activeElement}
        onPressTab={pages.onPressElement}
        scrollXPosition={pages.scrollXPosition}
      />
      <Animated.ScrollView
        ref={pages.scrollViewRef}
        horizontal
        // Without a control on the pages, they could not be scrolled by keyboard.
        tabIndex={0}
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={pages.contentOffset}
        onScroll={pages.scrollHandler}
      >
        {tabs.map(({ title }) => (
          <Text.Body key={title} style={styles.page}>
            {title}: swipe, or choose a tab.
          </Text.Body>
        ))}
      </Animated.ScrollView>
    </>
  );
}

export const TabsWithIcons = () => <TabsOverPages tabs={RECIPE} />;
export const TabsFromTheSecondPage = () => <TabsOverPages tabs={WEEKS} initialStep={2} />;

export function TabsWithNothingChosen() {
  // Undefined until the first press, so the bar starts without an active tab.
  const [chosen, setChosen] = useState<number>();
  const scrollXPosition = useSharedValue(0);
  return (
    <Tabs
      tabs={[{ title: 'Voorbereiding en bereidingswijze' }, { title: 'Kort' }]}
      activeTabIndex={chosen}
      onPressTab={(index) => {
        // A press reports an index from zero, while the active tab counts from one: "Kort" arrives
        // as 1 and is kept as 2.
        setChosen(index + 1);
        // No scroll view moves this value here, so the press does: index 1 puts it at one full
        // page width.
        scrollXPosition.set(index * Metrics.width);
      }}
      scrollXPosition={scrollXPosition}
    />
  );
}

export function TabsWhileLoading() {
  // The loading bar is given a position too; it stays at 0, as there is nothing to scroll.
  const scrollXPosition = useSharedValue(0);
  return (
    <View>
      <Tabs isLoading tabs={[]} onPressTab={() => undefined} scrollXPosition={scrollXPosition} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  page: { width: Metrics.width, padding: spacing.m, paddingBottom: spacing.xl },
}));
