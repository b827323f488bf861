import { useRef, type RefObject } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SCROLL_ON_END_REACHED_THRESHOLD } from './scrollSettings';
import { useKeyboardInsets } from './useKeyboardInsets';
import { useScrollToIndexOnKeyboardShown } from './useScrollToIndexOnKeyboardShown';

export type KeyboardAwareFlatListProps<Item> = FlatListProps<Item> & {
  /** The row that is being edited; it comes into view with the keyboard. */
  scrollIndex?: number;
  listRef?: RefObject<FlatList<Item> | null>;
};

/** For short lists of rows that keep a state of their own. */
export function KeyboardAwareFlatList<Item>({
  scrollIndex,
  listRef,
  ...props
}: KeyboardAwareFlatListProps<Item>) {
  const { styles } = useThemedStyles(themedStyles);
  const ownRef = useRef<FlatList<Item>>(null);
  const ref = listRef ?? ownRef;
  useScrollToIndexOnKeyboardShown(ref, scrollIndex);
  return (
    <FlatList
      automaticallyAdjustContentInsets={false}
      contentInset={useKeyboardInsets()}
      contentContainerStyle={styles.content}
      onEndReachedThreshold={SCROLL_ON_END_REACHED_THRESHOLD}
      // A row that wasn't drawn yet has no known place: near it is good enough, and no reason to fail.
      onScrollToIndexFailed={({ averageItemLength, index }) =>
        ref.current?.scrollToOffset({ offset: averageItemLength * index, animated: true })
      }
      showsHorizontalScrollIndicator={false}
      {...props}
      ref={ref}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  content: { ...COLUMN, backgroundColor: colors.colorNeutral000 },
}));
