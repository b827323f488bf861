import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import {
  type ReactElement,
  type Ref,
  type RefObject,
  startTransition,
  use,
  useEffect,
  useRef,
  useState,
} from 'react';
import { createAnimatedComponent } from 'react-native-reanimated';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { afterInteractions } from '../afterInteractions';
import { StickyHeaderContext } from '../headers/stickyHeaderState';
import { ReadableCell } from '../lists/ReadableCell';
import { useOwnTurn } from '../useOwnTurn';
import { KeyboardAvoidingView } from './keyboardController';
import {
  DISMISS_KEYBOARD_ON_DRAG,
  KEEP_SCROLL_OFFSET,
  SCROLL_ON_END_REACHED_THRESHOLD,
} from './scrollSettings';
import { useKeyboardInsets } from './useKeyboardInsets';
import { useScrollToIndexOnKeyboardShown } from './useScrollToIndexOnKeyboardShown';

export type KeyboardAwareFlashListProps<Item> = FlashListProps<Item> & {
  /** The row that is being edited; it comes into view with the keyboard. */
  scrollIndex?: number;
  listRef?: RefObject<FlashListRef<Item> | null>;
  /**
   * Names the first rows of what can be searched or sorted. With others the list shows from its top again; by itself
   * it follows the first row in sight to its new place, past all that stands before it now.
   */
  beginning?: string;
  /** Rows are measured: the list no longer needs to be told. */
  estimatedItemSize?: number;
};

/** Takes scroll handlers that run on the UI thread. */
const AnimatedFlashList = createAnimatedComponent(FlashList) as <Item>(
  props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> },
) => ReactElement;

/** The list for long lists: it draws only the rows around the visible ones and stays clear of the keyboard. */
export function KeyboardAwareFlashList<Item>({
  scrollIndex,
  listRef,
  beginning,
  estimatedItemSize: _estimatedItemSize,
  contentContainerStyle,
  ...props
}: KeyboardAwareFlashListProps<Item>) {
  const { styles } = useThemedStyles(themedStyles);
  const ownRef = useRef<FlashListRef<Item>>(null);
  const ref = listRef ?? ownRef;
  useScrollToIndexOnKeyboardShown(ref, scrollIndex);
  useEffect(() => {
    if (beginning) ref.current?.scrollToOffset({ offset: 0, animated: false });
  }, [beginning, ref]);
  const contentInset = useKeyboardInsets();
  const drawDistance = useDrawDistance();
  useFreshHeader(props.onScroll);
  const isOwnTurn = useOwnTurn();
  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.filling}>
      {isOwnTurn && (
        <AnimatedFlashList
          CellRendererComponent={ReadableCell}
          automaticallyAdjustContentInsets={false}
          contentInset={contentInset}
          keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
          keyboardShouldPersistTaps="handled"
          onEndReachedThreshold={SCROLL_ON_END_REACHED_THRESHOLD}
          showsHorizontalScrollIndicator={false}
          drawDistance={drawDistance}
          maintainVisibleContentPosition={beginning ? KEEP_SCROLL_OFFSET : undefined}
          {...props}
          contentContainerStyle={[styles.content, contentContainerStyle]}
          ref={ref}
        />
      )}
    </KeyboardAvoidingView>
  );
}

/** The next list begins at its top, so the header that has scrolled away with this one comes back. */
function useFreshHeader(onScroll: unknown) {
  const header = use(StickyHeaderContext);
  const resetScroll =
    onScroll && header?.scrollHandler === onScroll ? header.resetScroll : undefined;
  useEffect(() => resetScroll, [resetScroll]);
}

/** So far beyond the window there are rows, so that none is missing while it scrolls. */
const DRAW_DISTANCE = 250;

/** Nobody waits for the rows that can't be seen yet. */
function useDrawDistance() {
  const [distance, setDistance] = useState(0);
  useEffect(() => {
    const task = afterInteractions(() => startTransition(() => setDistance(DRAW_DISTANCE)));
    return () => task.cancel();
  }, []);
  return distance;
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  filling: { flex: 1 },
  content: { ...COLUMN, backgroundColor: colors.colorNeutral100 },
}));
