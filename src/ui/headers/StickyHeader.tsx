import { Children, useEffect, useState, type ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { COLUMN } from '@/theme/column';
import { useStickyHeader } from './stickyHeaderState';

export type StickyHeaderProps = {
  /** Blocks from top to bottom; absent ones don't count. */
  children?: ReactNode;
  /** The block that stays at the top of the screen, counted from 0. */
  stickyHeaderIndex: number;
  style?: StyleProp<ViewStyle>;
};

/** Lies over the top of the list. Give the list `scrollHandler` and `headerHeight` of `useStickyHeader`. */
export function StickyHeader({ children, stickyHeaderIndex, style }: StickyHeaderProps) {
  const { headerStyle, resetScroll, setHeaderHeight, setStickyPosition } = useStickyHeader();
  const blocks = Children.toArray(children).filter((block) => block !== '');
  const hasStickyBlock = blocks.length > stickyHeaderIndex;

  // A browser tells when a view changes its size, but not when it is pushed down: so the part above is measured.
  const [endOfPartAbove, setEndOfPartAbove] = useState(0);
  useEffect(() => {
    if (hasStickyBlock) setStickyPosition(endOfPartAbove);
  }, [endOfPartAbove, hasStickyBlock, setStickyPosition]);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
      style={[styles.header, headerStyle, style]}
    >
      <View
        onLayout={({ nativeEvent: { layout } }) => setEndOfPartAbove(layout.y + layout.height)}
        // The keyboard may come here while this part is out of sight.
        onFocus={({ target }) => isReachedByKeyboard(target) && resetScroll()}
        style={COLUMN}
      >
        {blocks.slice(0, stickyHeaderIndex)}
      </View>
      <View style={COLUMN}>{blocks.slice(stickyHeaderIndex)}</View>
    </Animated.View>
  );
}

const isReachedByKeyboard = (target: unknown) =>
  Platform.OS === 'web' && (target as Element).matches(':focus-visible');

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
