/*
 * Draws a header row above a horizontal `FlatList`. `Swimlane` takes the props of the list and of
 * the outer box by name and hands all the rest to `SwimlaneHeader`, so a new prop that isn't named
 * there ends up in the header. The header chooses its layout from the text size and shows its
 * parts only when they are given. There are two style sheets: a plain one for the list and a
 * themed one for the header.
 */
import {
  FlatList,
  Platform,
  StyleSheet,
  View,
  type FlatListProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { isFunction } from '@/app/helpers/functions';
import { genericMemo } from '@/app/helpers/genericMemo';
import { makeTestID } from '@/app/testing/testId';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { DIMENSIONS } from '@/theme/metrics';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { useAccessibilityHelpers } from '../accessibility/textSize';
import { PressableArea } from '../buttons/PressableArea';
import { DISMISS_KEYBOARD_ON_DRAG } from '../keyboard/scrollSettings';
import { Text } from '../text/Text';

type SwimlaneHeaderProps = {
  title?: string;
  subTitle?: string;
  icon?: IconSource;
  /** Of the button that shows all; it needs `onPress` too. */
  buttonTitle?: string;
  onPress?: () => void;
};

/**
 * The list props are passed on as they are, apart from `initialNumToRender`, which is 4 on a phone
 * and 8 elsewhere when left out. As the list runs sideways, `getItemLayout` deals in widths: with
 * tiles 100 wide and neither inset nor gap, index 3 has length 100 and offset 300.
 */
type SwimlaneProps<Item> = SwimlaneHeaderProps &
  Pick<
    FlatListProps<Item>,
    'data' | 'renderItem' | 'keyExtractor' | 'initialNumToRender' | 'getItemLayout'
  > & {
    containerStyle?: StyleProp<ViewStyle>;
    /** Insets and the space between tiles are yours. */
    scrollContainerStyle?: StyleProp<ViewStyle>;
    testID?: string;
  };

/** No tile is narrower than a quarter of a phone. */
const TILES_IN_SIGHT = isPhone ? 4 : 8;

/** A titled strip of tiles that scrolls sideways. */
export const Swimlane = genericMemo(function Swimlane<Item>({
  containerStyle,
  scrollContainerStyle,
  testID,
  data,
  renderItem,
  keyExtractor,
  initialNumToRender = TILES_IN_SIGHT,
  getItemLayout,
  ...header
}: SwimlaneProps<Item>) {
  // With "handled", a tap on a tile reaches the tile while the keyboard is open, instead of being
  // spent on closing it. The negative margin that the list has in a browser equals its padding, so
  // the strip gains room for shadows without pushing its neighbours away.
  return (
    <View style={containerStyle} testID={testID}>
      <SwimlaneHeader {...header} />
      <FlatList
        data={data}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        initialNumToRender={initialNumToRender}
        getItemLayout={getItemLayout}
        horizontal
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
        style={styles.list}
        contentContainerStyle={scrollContainerStyle}
      />
    </View>
  );
});

function SwimlaneHeader({ title, subTitle, icon, buttonTitle, onPress }: SwimlaneHeaderProps) {
  // Hides the plain `styles` of the module: in this function the name means the themed sheet, and
  // `styles.list` isn't in it.
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { isLargeTextUser } = useAccessibilityTextSize();
  // Two lines are asked for, and the answer limits title and subtitle alike.
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(2);
  // The row is drawn even when it has no parts, so its bottom margin stays above the list.
  return (
    <View style={[styles.header, isLargeTextUser && styles.wrappedHeader]}>
      {icon && <Icon source={icon} color={theme.colors.colorNeutral700} style={styles.icon} />}
      {(title || subTitle) && (
        <View style={[styles.titles, isLargeTextUser && styles.wideTitles]}>
          {title && <Text.Header5 numberOfLines={numberOfLines}>{title}</Text.Header5>}
          {subTitle && (
            <Text.Subtext numberOfLines={numberOfLines} style={styles.subTitle}>
              {subTitle}
            </Text.Subtext>
          )}
        </View>
      )}
      {buttonTitle && isFunction(onPress) && (
        <PressableArea
          fingerSized
          accessibilityRole="button"
          testID={makeTestID('showAllButton')}
          onPress={onPress}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text.Subtext medium style={{ color: getReadablePrimary(theme.colors, isDark) }}>
            {buttonTitle}
          </Text.Subtext>
        </PressableArea>
      )}
    </View>
  );
}

/** Tiles may cast shadows beyond the strip. In a browser what isn't cut off doesn't scroll: there the strip is a bit higher. */
const styles = StyleSheet.create({
  list: Platform.select<ViewStyle>({
    web: { marginVertical: -DIMENSIONS.spacing.s, paddingVertical: DIMENSIONS.spacing.s },
    default: { overflow: 'visible' },
  }),
});

/**
 * `wideTitles` has to follow `titles` in the style array: it replaces the zero basis that comes
 * with `flex: 1`, while growing and shrinking stay. In a row 300 wide the titles then claim 240,
 * and a button that doesn't fit into the rest, less the icon, wraps to the next line.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: spacing.m,
    marginBottom: spacing.s,
  },
  icon: { marginRight: spacing.s },
  titles: { flex: 1 },
  // Very large letters leave no room for the button beside them.
  wrappedHeader: { flexWrap: 'wrap' },
  wideTitles: { flexBasis: '80%' },
  subTitle: { color: colors.colorNeutral500 },
  button: { paddingLeft: spacing.xs },
  pressed: { opacity: 0.5 },
}));
