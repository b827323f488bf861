import type { ComponentProps, ReactNode } from 'react';
import type { FlatListProps } from 'react-native';
import { GestureDetector, useNativeGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import type { SheetDrag } from './useSheetDrag';
import type { SheetMotion } from './useSheetMotion';

type ScrollViewProps = ComponentProps<typeof Animated.ScrollView>;

/** The settings of a list, whatever its rows are. */
// oxlint-disable-next-line typescript/no-explicit-any
export type SheetListProps = Omit<FlatListProps<any>, 'CellRendererComponent'>;

export type SheetScrollAreaProps = {
  drag: SheetDrag;
  motion: SheetMotion;
  scrollTop: SharedValue<number>;
  scrollViewProps?: Omit<ScrollViewProps, 'ref'>;
  /** Rows in place of the children. */
  flatListProps?: SheetListProps;
  children?: ReactNode;
};

/** The body of a sheet. The finger drags the sheet first: only when it can't move does the content scroll. */
export function SheetScrollArea({
  drag,
  scrollTop,
  scrollViewProps,
  flatListProps,
  children,
}: SheetScrollAreaProps) {
  const scrolling = useNativeGesture({ requireToFail: drag });
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollTop.set(contentOffset.y);
  });
  const shared = { bounces: false, keyboardShouldPersistTaps: 'handled', onScroll } as const;
  return (
    <GestureDetector gesture={scrolling}>
      {flatListProps ? (
        <Animated.FlatList {...shared} {...flatListProps} />
      ) : (
        <Animated.ScrollView {...shared} {...scrollViewProps}>
          {children}
        </Animated.ScrollView>
      )}
    </GestureDetector>
  );
}
