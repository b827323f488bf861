/*
 * Shows what floats over a list or sticks to its top: action buttons, lists that carry such a
 * button, and a header that partly scrolls away. The lists share ROWS and Row, and each stands in
 * a window of fixed height so that it scrolls by itself within the gallery. For the sticky header,
 * the provider, the header and the list work together through useStickyHeader, which supplies the
 * scroll handler and the height that the list needs.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { StickyHeader as Header } from '@/ui/headers/StickyHeader';
import { StickyHeaderProvider } from '@/ui/headers/StickyHeaderProvider';
import { useStickyHeader } from '@/ui/headers/stickyHeaderState';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { FABFlatList } from '@/ui/lists/FABFlatList';
import { FABSectionList } from '@/ui/lists/FABSectionList';
import { FloatingActionButton } from '@/ui/lists/FloatingActionButton';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

/**
 * Runs from 'Recipe 1' to 'Recipe 60'. The titles double as list keys, so they have to stay
 * unique.
 */
const ROWS = Array.from({ length: 60 }, (_, index) => `Recipe ${index + 1}`);

const Row = ({ title }: { title: string }) => (
  <ListItem bottomDivider onPress={() => {}}>
    <ListItem.Content>
      <ListItem.Title>{title}</ListItem.Title>
    </ListItem.Content>
  </ListItem>
);

/**
 * Pressing the first button flips its own expanded state, which shows both forms and the change
 * between them. The other two stay expanded, one of them disabled and one without an icon.
 */
export function FloatingActionButtons() {
  const { styles } = useThemedStyles(themedStyles);
  const [isExpanded, setIsExpanded] = useState(true);
  return (
    <View style={styles.corner}>
      <FloatingActionButton
        iconSource="FunctionalPlus"
        text="New collection"
        expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        position="top"
        shadow
      />
      <FloatingActionButton iconSource="FunctionalPlus" text="Disabled" expanded disabled />
      <FloatingActionButton text="Words alone" expanded style={styles.onTheLeft} />
    </View>
  );
}

export function FABFlatLists() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.window}>
      <FABFlatList
        testID="recipes"
        data={ROWS}
        keyExtractor={(title) => title}
        renderItem={({ item }) => <Row title={item} />}
        fabIcon="FunctionalPlus"
        fabText="Add a recipe"
      />
    </View>
  );
}

export function FABSectionLists() {
  const { styles } = useThemedStyles(themedStyles);
  // The slices meet without overlap: the first holds recipes 1 to 8, the second recipes 9 to 20,
  // as the end of a slice is not included.
  return (
    <View style={styles.window}>
      <FABSectionList
        testID="receipts"
        sections={[
          { title: 'This year', data: ROWS.slice(0, 8) },
          { title: 'Last year', data: ROWS.slice(8, 20) },
        ]}
        renderItem={({ item }) => <Row title={item} />}
        renderSectionHeader={({ section }) => (
          <Text.Header5 style={styles.heading}>{section.title}</Text.Header5>
        )}
        fabIcon="FunctionalPlus"
        fabText="Add a receipt"
      />
    </View>
  );
}

/**
 * The provider has to stand above the component that calls useStickyHeader, which is why the list
 * is a component of its own and not written out here. The imported header is renamed to Header
 * because this example takes the name StickyHeader.
 */
export function StickyHeader() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.window}>
      <StickyHeaderProvider>
        <ListUnderHeader />
      </StickyHeaderProvider>
    </View>
  );
}

/**
 * Not exported, as it would then count as an example and be drawn without its provider.
 */
function ListUnderHeader() {
  const { styles } = useThemedStyles(themedStyles);
  const { headerHeight, scrollHandler } = useStickyHeader();
  const [hasNotice, setHasNotice] = useState(false);
  // Index 1 is the second child of the header, counted from zero, so the first block scrolls off
  // and the second stays. The list starts beneath the header only because headerHeight is its top
  // padding, and the header follows the scrolling only through scrollHandler. The Notice button
  // adds a line to the first block, to try out a header that changes height while in use.
  return (
    <>
      <Header stickyHeaderIndex={1}>
        <View style={styles.away}>
          <Text.Body>This block scrolls away.</Text.Body>
          {hasNotice && <Text.Body>With a second line it still does.</Text.Body>}
        </View>
        <View style={styles.staying}>
          <Text.Body medium>This one stays</Text.Body>
          <Button.Tertiary title="Notice" onPress={() => setHasNotice(!hasNotice)} />
        </View>
      </Header>
      <KeyboardAwareFlashList
        testID="underHeader"
        data={ROWS}
        onScroll={scrollHandler}
        contentContainerStyle={{ paddingTop: headerHeight }}
        keyExtractor={(title) => title}
        renderItem={({ item }) => <Row title={item} />}
      />
    </>
  );
}

/**
 * The fixed height of `window` gives the lists an end to scroll against, and its hidden overflow
 * cuts off whatever moves out of it. Both header blocks have a background of their own because
 * rows pass behind them.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  corner: { height: 240 },
  onTheLeft: { bottom: 80 },
  window: { height: 400, overflow: 'hidden' },
  heading: { padding: spacing.m },
  away: { padding: spacing.m, backgroundColor: colors.colorNeutral100 },
  staying: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral200,
  },
}));
