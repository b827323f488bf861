import { useEffect, type RefObject } from 'react';
import { Keyboard } from 'react-native';

export type IndexedList = {
  scrollToIndex: (target: { index: number; animated: boolean; viewPosition: number }) => unknown;
  props: { data?: unknown };
};

/** A little below the top, so that the row before it shows where one is. */
const VIEW_POSITION = 0.25;

/** Brings the row that is being edited into view each time the keyboard opens. -1 stands for the first row. */
export function useScrollToIndexOnKeyboardShown(
  listRef: RefObject<IndexedList | null>,
  scrollIndex: number | undefined,
) {
  useEffect(() => {
    if (typeof scrollIndex !== 'number' || hasFewerRows(listRef.current, 1)) return;
    const index = scrollIndex === -1 ? 0 : scrollIndex;
    const subscription = Keyboard.addListener('keyboardDidShow', () => {
      // The row may be gone by now.
      if (hasFewerRows(listRef.current, index + 1)) return;
      listRef.current?.scrollToIndex({ index, animated: true, viewPosition: VIEW_POSITION });
    });
    return () => subscription.remove();
  }, [listRef, scrollIndex]);
}

const hasFewerRows = (list: IndexedList | null, count: number) =>
  Array.isArray(list?.props.data) && list.props.data.length < count;
