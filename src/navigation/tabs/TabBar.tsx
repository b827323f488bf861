/*
 * Draws the bar from the tab navigator's state, with one button per route. A press first goes out
 * as a tabPress event, which listeners may prevent, and only then becomes a navigation to a tab
 * that isn't focused yet. What a button shows comes from two places: title, badge and test id from
 * the route's options, the icon from TABS by route name. The style in the focused route's options
 * also moves the whole bar, so it slides with the values that useTabBarOptions sets.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Animated, Platform, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';
import { TABS } from '../manifest/tabs';

/** A browser's tabs would take the arrow keys for themselves: there the tabs are links. */
const ROLES =
  Platform.OS === 'web'
    ? ({ bar: 'navigation', tab: 'link' } as const)
    : ({ bar: 'tablist', tab: 'tab' } as const);

/** Given to the tab navigator, which calls it while it draws. */
export const renderTabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/**
 * The outer view has to be an Animated one, because the style from the options holds a translateY
 * bound to an animated value. That style's height already includes the bottom inset, and the
 * padding takes the same amount off again: with an inset of 34, the buttons and the top border are
 * left with 6.5 grid steps.
 */
function TabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const { styles } = useThemedStyles(themedStyles);
  const focusedKey = state.routes[state.index]?.key ?? '';
  return (
    <Animated.View
      role={ROLES.bar}
      style={[
        styles.bar,
        { paddingBottom: insets.bottom },
        descriptors[focusedKey]?.options.tabBarStyle,
      ]}
    >
      {state.routes.map((route) => {
        const isFocused = route.key === focusedKey;
        const press = () => {
          // Sent for the focused tab too, before the check below. Returning earlier would keep a
          // second press from the listeners, such as the one that leads to a shop's home.
          const { defaultPrevented } = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          });
          if (isFocused || defaultPrevented) return;
          // The target is the tab navigator's own state key, so the action is meant for the tabs
          // and not for a stack inside one of them.
          navigation.dispatch({
            // The tab comes back as it was left. Its parameters may name a screen that has been closed since.
            ...CommonActions.navigate({ name: route.name, merge: true }),
            target: state.key,
          });
        };
        return (
          <TabButton
            key={route.key}
            name={route.name}
            isFocused={isFocused}
            options={descriptors[route.key]?.options ?? {}}
            onPress={press}
          />
        );
      })}
    </Animated.View>
  );
}

type TabButtonProps = {
  name: string;
  isFocused: boolean;
  options: BottomTabBarProps['descriptors'][string]['options'];
  onPress: () => void;
};

function TabButton({ name, isFocused, options, onPress }: TabButtonProps) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { colorNeutral600, colorPrimary500 } = theme.colors;
  // For the focused label only; the focused icon keeps the primary colour itself.
  const labelColor = getReadablePrimary(theme.colors, isDark);
  const { t } = useTranslation();
  // A name that TABS doesn't hold gives no icon, and the button still shows its title.
  const icon = TABS.find(({ route }) => route === name)?.icon;
  // What counts is whether a badge is set, not its value: a tab without news has undefined here,
  // and the dot never shows any text.
  const hasNews = options.tabBarBadge !== undefined;

  return (
    <PressableArea
      accessibilityRole={ROLES.tab}
      accessibilityState={{ selected: isFocused }}
      aria-current={isFocused ? 'page' : undefined}
      accessibilityLabel={options.title}
      accessibilityValue={hasNews ? { text: t('BottomNavTab.Badge.New') } : undefined}
      testID={options.tabBarButtonTestID}
      style={[styles.tab, options.tabBarItemStyle]}
      onPress={onPress}
    >
      <View>
        <Icon
          source={isFocused ? icon?.focused : icon?.unfocused}
          color={isFocused ? colorPrimary500 : colorNeutral600}
          testID={makeTestID(icon?.testID)}
        />
        {hasNews && <View style={styles.badge} />}
      </View>
      <Text.Label
        numberOfLines={1}
        maxFontSizeMultiplier={1.5}
        style={[
          options.tabBarLabelStyle,
          styles.label,
          { color: isFocused ? labelColor : colorNeutral600 },
        ]}
      >
        {options.title}
      </Text.Label>
    </PressableArea>
  );
}

/**
 * Half of it as radius makes a circle of 14. The border of 2 lies within that size, so a dot of 10
 * remains, ringed in the bar's own background colour.
 */
const BADGE_SIZE = 14;

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  bar: {
    flexDirection: 'row',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopWidth: 1,
    borderTopColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.xxs },
  // Large letters fill the bar, and would lose their feet.
  label: { flexShrink: 0 },
  badge: {
    position: 'absolute',
    top: -spacing.xxs,
    right: -spacing.xs,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    borderWidth: 2,
    borderColor: colors.colorNeutral000,
    backgroundColor: colors.errorForeground,
    ...TELLING_COLOR,
  },
}));
