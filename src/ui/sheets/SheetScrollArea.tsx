import type { ComponentProps, ReactNode } from 'react';
import type { FlatListProps } from 'react-native';
import { GestureDetector, useNativeGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import type { SheetDrag } from './useSheetDrag';

type ScrollViewProps = ComponentProps<typeof Animated.ScrollView>;

/** The settings of a list, whatever its rows are. */
// oxlint-disable-next-line typescript/no-explicit-any
export type SheetListProps = Omit<FlatListProps<any>, 'CellRendererComponent'>;

export type SheetScrollAreaProps = {
  /** What drags the sheet. */
  gesture: SheetDrag['gesture'];
  scrollTop: SharedValue<number>;
  /** How far the sheet is below its highest place. */
  offset: SharedValue<number>;
  scrollViewProps?: Omit<ScrollViewProps, 'ref'>;
  /** Rows in place of the children. */
  flatListProps?: SheetListProps;
  children?: ReactNode;
};

/** The body of a sheet. The finger drags the sheet first: only when it can't move does the content scroll. */
export function SheetScrollArea({
  gesture,
  scrollTop,
  scrollViewProps,
  flatListProps,
  children,
}: SheetScrollAreaProps) {
  const scrolling = useNativeGesture({ requireToFail: gesture });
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
