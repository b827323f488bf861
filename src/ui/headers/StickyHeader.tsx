import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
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
  const { headerStyle, setHeaderHeight, setStickyPosition } = useStickyHeader();
  const blocks = Children.toArray(children).filter((block) => block !== '');
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
      style={[styles.header, headerStyle, style]}
    >
      {blocks.map((block, index) => (
        <View
          key={index}
          onLayout={({ nativeEvent }) => {
            if (index === stickyHeaderIndex) setStickyPosition(nativeEvent.layout.y);
          }}
        >
          {block}
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
