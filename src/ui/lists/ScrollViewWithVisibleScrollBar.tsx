/*
 * Draws a horizontal scroll view and, if its content is wider than the view, a small track with a
 * thumb below it. The two measured widths are state and go through `getScrollBar`, which settles
 * whether scrolling is enabled, which extra content style applies and how wide the thumb is. The
 * scroll offset takes another way: through a shared value straight into the thumb's transform, so
 * that scrolling doesn't render the component again.
 */
import { useState } from 'react';
import { View, type ScrollViewProps } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { getScrollBar, TRACK_WIDTH } from './scrollBar';

export type ScrollViewWithVisibleScrollBarProps = ScrollViewProps & {
  contentContainerStyleWhenScrollable?: ScrollViewProps['contentContainerStyle'];
  contentContainerStyleWhenNotScrollable?: ScrollViewProps['contentContainerStyle'];
};

/** A strip of cards with a short bar under it that tells, before any touch, that there is more to see. */
export function ScrollViewWithVisibleScrollBar({
  contentContainerStyle,
  contentContainerStyleWhenScrollable,
  contentContainerStyleWhenNotScrollable,
  ...props
}: ScrollViewWithVisibleScrollBarProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Starts at 1 because the thumb's offset is divided by it. Together with a layout width of 0
  // this gives a travel of 1, which counts as not scrollable, so no bar shows before the first
  // measurement.
  const [contentWidth, setContentWidth] = useState(1);
  const [layoutWidth, setLayoutWidth] = useState(0);
  const { isScrollable, thumbWidth, travel } = getScrollBar(contentWidth, layoutWidth);

  const scrollX = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => {
    scrollX.value = event.contentOffset.x;
  });
  const thumbStyle = useAnimatedStyle(() => {
    // Brings the page's offset down to the scale of the track. With content of 750 in a view of
    // 375 the last offset is 375, and 375 * 48 / 750 = 24 puts the thumb, itself 24 wide, at the
    // end of the track.
    const offset = (scrollX.value * TRACK_WIDTH) / contentWidth;
    return { transform: [{ translateX: Math.min(Math.max(offset, 0), travel) }] };
  });
  // The caller's props are spread first, so the scroll handler and the two measuring callbacks set
  // here win over any of the same name.
  return (
    <View>
      <Animated.ScrollView
        {...props}
        horizontal
        scrollEnabled={isScrollable}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => setLayoutWidth(nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
        contentContainerStyle={[
          contentContainerStyle,
          isScrollable
            ? contentContainerStyleWhenScrollable
            : contentContainerStyleWhenNotScrollable,
        ]}
      />
      {isScrollable && (
        <View style={styles.track}>
          <Animated.View style={[styles.thumb, { width: thumbWidth }, thumbStyle]} />
        </View>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  // In the gap below the strip: the page doesn't move once the bar turns out to be needed.
  track: {
    position: 'absolute',
    top: '100%',
    alignSelf: 'center',
    width: TRACK_WIDTH,
    height: 4,
    marginTop: spacing.s,
    borderRadius: borderRadius.xxl,
    backgroundColor: colors.colorNeutral200,
  },
  thumb: { height: 4, borderRadius: borderRadius.xxl, backgroundColor: colors.colorNeutral500 },
}));
