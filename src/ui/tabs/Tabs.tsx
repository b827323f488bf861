/*
 * Draws equally wide tabs with a line that marks the page in view, or a busy placeholder while
 * loading. The caller owns both the selected tab and the scroll position: a press only reports the
 * page to go to, and the bar changes once new props or scroll values come back. Colour, weight and
 * the selected state follow `activeTabIndex`, whereas the indicator follows the scroll unless less
 * motion is wanted, so the two can differ while a finger is between pages.
 */
import { View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { Metrics } from '@/theme/metrics';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { moveThroughTabs } from '../accessibility/moveThroughRows';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../text/Text';
import { TabsLoader } from './TabsLoader';
import { useTabsAnimations } from './useTabsAnimations';

/**
 * The title is also the key of its tab, so no two tabs of one bar may share it.
 */
export type Tab = { title: string; icon?: IconSource };

export type TabsProps = {
  tabs: readonly Tab[];
  /** Counted from 1, like the `activeElement` of `useAnimatedHorizontalScrollHandler`. */
  activeTabIndex?: number;
  /** Gets the page to go to, counted from 0. */
  onPressTab: (index: number) => void;
  scrollXPosition: SharedValue<number>;
  isLoading?: boolean;
};

/** Words this close together can grow no more than the window has room for. */
const LARGEST_TEXT = Math.max(1, Metrics.width / 300);

/** The bar above pages that are swiped sideways. Each page is as wide as the window. */
export function Tabs({ isLoading = false, ...props }: TabsProps) {
  const { styles } = useThemedStyles(themedStyles);
  return isLoading ? (
    <View
      {...accessibilityProps({ accessibilityRole: 'tablist', accessibilityState: { busy: true } })}
      style={styles.bar}
    >
      <TabsLoader />
    </View>
  ) : (
    <TabBar {...props} />
  );
}

/**
 * Apart from `Tabs`, so that the scroll is followed only while there are tabs; it mounts afresh
 * when loading ends.
 */
function TabBar({ tabs, activeTabIndex, onPressTab, scrollXPosition }: TabsProps) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  // Both width and offset are divided by the number of tabs: with three tabs and a window of 360,
  // scrolling one page moves a line of 120 by 120. Without tabs that would divide by zero, so the
  // indicator is then left out below.
  const { indicatorStyle } = useTabsAnimations({
    scrollX: scrollXPosition,
    numberOfTabs: tabs.length,
    activeTabIndex,
  });
  return (
    <View
      {...accessibilityProps({ accessibilityRole: 'tablist' })}
      onKeyDown={moveThroughTabs}
      style={[styles.bar, styles.underline]}
    >
      {tabs.map(({ title, icon }, index) => {
        // With `activeTabIndex` 2 the tab at index 1 is selected; with none given, no tab is.
        const isSelected = index + 1 === activeTabIndex;
        const color = isSelected
          ? getPrimaryWords(theme.colors, isDark)
          : theme.colors.colorNeutral500;
        return (
          <Pressable
            key={title}
            accessible
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            onPress={() => onPressTab(index)}
            style={styles.tab}
          >
            {icon && <Icon source={icon} color={color} />}
            <Text.Subtext
              medium={isSelected}
              maxFontSizeMultiplier={LARGEST_TEXT}
              style={[styles.title, { color }]}
            >
              {title}
            </Text.Subtext>
          </Pressable>
        );
      })}
      {tabs.length > 0 && <Animated.View style={[styles.indicator, indicatorStyle]} />}
    </View>
  );
}

/**
 * `bar` alone serves the loading state, whose placeholder draws its own line at the bottom. The
 * indicator is an empty view seen only by its border, and its width comes from the animated style.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.colorNeutral000 },
  underline: {
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral300,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing.m },
  title: { marginTop: spacing.s, textAlign: 'center' },
  indicator: {
    position: 'absolute',
    left: 0,
    // Over the line below the bar.
    bottom: -1,
    borderBottomWidth: 2,
    borderBottomColor: colors.colorPrimary500,
  },
}));
