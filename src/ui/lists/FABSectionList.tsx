/*
 * Pairs a `SectionList` with the floating button, sharing one `expansion` between the list's
 * scroll handlers and the button. The settings written before `{...props}` are defaults that a
 * caller can replace, such as the key extractor or the sticky headings. `style` and
 * `contentContainerStyle` are taken out first and merged, so that a caller's styles add to the
 * ones here instead of replacing them.
 */
import { SectionList, StyleSheet, type SectionListProps } from 'react-native';
import { COLUMN } from '@/theme/column';
import { DIMENSIONS } from '@/theme/metrics';
import { SCROLL_ON_END_REACHED_THRESHOLD } from '../keyboard/scrollSettings';
import { type FabProps, ListActionButton } from './ListActionButton';
import { useFabExpansion } from './useFabExpansion';

export type FABSectionListProps<Item, Section> = SectionListProps<Item, Section> & FabProps;

/** Rows under headings with a floating button. `testID` is that of the button. */
export function FABSectionList<Item, Section>({
  fabIcon,
  fabText,
  fabOnPress,
  fabVisible = true,
  contentContainerStyle,
  style,
  testID = '',
  ...props
}: FABSectionListProps<Item, Section>) {
  const { expansion, onScroll, onMomentumScrollEnd } = useFabExpansion();
  return (
    <>
      <SectionList
        contentContainerStyle={[
          styles.content,
          fabVisible && styles.roomForButton,
          contentContainerStyle,
        ]}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        keyExtractor={(_, index) => String(index)}
        onScroll={onScroll}
        onMomentumScrollEnd={onMomentumScrollEnd}
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled={false}
        onEndReachedThreshold={SCROLL_ON_END_REACHED_THRESHOLD}
        style={[styles.list, style]}
        {...props}
      />
      {fabVisible && <ListActionButton {...{ expansion, fabIcon, fabText, fabOnPress, testID }} />}
    </>
  );
}

/**
 * `COLUMN` is spread first, so `flexGrow` here wins if both set it. The bottom padding is used
 * only while the button is visible.
 */
const styles = StyleSheet.create({
  content: { ...COLUMN, flexGrow: 1 },
  roomForButton: { paddingBottom: 10 * DIMENSIONS.metrics.gridSize },
  list: { flex: 1 },
});
