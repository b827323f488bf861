/*
 * Joins a `FlatList` to a floating button through `useFabExpansion`: the list feeds the scroll
 * handlers, and the button reads the `expansion` that comes with them. The handlers and the end
 * threshold stand after the caller's props and so win over them.
 */
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';
import { DIMENSIONS } from '@/theme/metrics';
import { SCROLL_ON_END_REACHED_THRESHOLD } from '../keyboard/scrollSettings';
import { type FabProps, ListActionButton } from './ListActionButton';
import { useFabExpansion } from './useFabExpansion';

export type FABFlatListProps<Item> = FlatListProps<Item> &
  FabProps & { fabPermanentExpanded?: boolean };

/** A list with a floating button, which follows the scrolling: the list's own scroll handlers are taken. */
export function FABFlatList<Item>({
  fabIcon,
  fabText,
  fabOnPress,
  fabVisible = true,
  fabPermanentExpanded = false,
  contentContainerStyle,
  style,
  testID = '',
  ...props
}: FABFlatListProps<Item>) {
  // Called even when `fabVisible` is false, as hooks must run in the same order on each render;
  // only the button is left out then, along with the room for it.
  const { expansion, onScroll, onMomentumScrollEnd } = useFabExpansion();
  return (
    <>
      <FlatList
        {...props}
        testID={testID}
        onScroll={onScroll}
        onMomentumScrollEnd={onMomentumScrollEnd}
        onEndReachedThreshold={SCROLL_ON_END_REACHED_THRESHOLD}
        contentContainerStyle={[
          styles.content,
          fabVisible && styles.roomForButton,
          contentContainerStyle,
        ]}
        style={[styles.list, style]}
      />
      {fabVisible && (
        <ListActionButton
          {...{ expansion, fabIcon, fabText, fabOnPress, testID }}
          isAlwaysExpanded={fabPermanentExpanded}
        />
      )}
    </>
  );
}

/**
 * The extra padding lets the last row scroll clear of the button. `flexGrow` lets short content
 * fill the list's height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  roomForButton: { paddingBottom: 2 * DIMENSIONS.spacing.xxl },
  list: { flex: 1 },
});
