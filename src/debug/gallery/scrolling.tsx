/*
 * Puts the scrolling containers to work on generated rows: long and short lists, sections, a
 * horizontal strip, lazily loaded children and pages with input fields. The examples cut their
 * rows from one constant array, whose titles are unique and therefore double as keys. Most stand
 * in a window of fixed height, so they scroll inside it. Presses on the rows do nothing; the pull
 * to refresh is the one action that changes state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { FormInput } from '@/ui/forms/FormInput';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { KeyboardAwareFlatList } from '@/ui/keyboard/KeyboardAwareFlatList';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { KeyboardAwareSectionList } from '@/ui/keyboard/KeyboardAwareSectionList';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { LazyLoadChildren as LazyPage } from '@/ui/lists/LazyLoadChildren';
import { ListItem } from '@/ui/lists/ListItem';
import { Scrollable } from '@/ui/lists/Scrollable';
import { ScrollViewWithVisibleScrollBar } from '@/ui/lists/ScrollViewWithVisibleScrollBar';
import { Text } from '@/ui/text/Text';

/**
 * Built once when the module loads, from "Product 1" to "Product 1000". The same array goes to the
 * list on each render, so a refresh doesn't look like new data.
 */
const ROWS = Array.from({ length: 1000 }, (_, index) => `Product ${index + 1}`);

const Row = ({ title }: { title: string }) => (
  <ListItem bottomDivider onPress={() => {}}>
    <ListItem.Content>
      <ListItem.Title>{title}</ListItem.Title>
      <ListItem.Subtitle>Per piece</ListItem.Subtitle>
    </ListItem.Content>
    <ListItem.Chevron />
  </ListItem>
);

/**
 * Takes the place of a request: it resolves after 1.5 seconds and never rejects, so a refresh has
 * no failure to handle.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));

export function KeyboardAwareFlashListOfAThousand() {
  const { styles } = useThemedStyles(themedStyles);
  const [refreshes, setRefreshes] = useState(0);
  // Returns a promise that settles once the wait is over and the count is updated, so whoever
  // calls it can follow how long the refresh takes.
  const refresh = async () => {
    await wait();
    // The updater form reads the count at this moment and not the one from before the wait, so
    // refreshes that overlap are both counted.
    setRefreshes((count) => count + 1);
  };
  return (
    <View style={styles.window}>
      <KeyboardAwareFlashList
        testID="thousandRows"
        data={ROWS}
        keyExtractor={(title) => title}
        renderItem={({ item }) => <Row title={item} />}
        refreshControl={<RefreshControl onRefresh={refresh} />}
        ListHeaderComponent={
          <Text.Subtext style={styles.heading}>Pull down to refresh: {refreshes}</Text.Subtext>
        }
      />
    </View>
  );
}

export function KeyboardAwareSectionLists() {
  const { styles } = useThemedStyles(themedStyles);
  // Each section takes the next twenty rows: index 0 gives Products 1 to 20, index 1 gives 21 to
  // 40 and index 2 gives 41 to 60. The slices must not overlap, because the titles are the keys
  // for the list as a whole.
  const sections = ['Today', 'Yesterday', 'Last week'].map((title, index) => ({
    title,
    data: ROWS.slice(index * 20, index * 20 + 20),
  }));
  return (
    <View style={styles.window}>
      <KeyboardAwareSectionList
        sections={sections}
        keyExtractor={(title) => title}
        renderItem={({ item }) => <Row title={item} />}
        renderSectionHeader={({ section }) => (
          <Text.Header5 style={styles.heading}>{section.title}</Text.Header5>
        )}
      />
    </View>
  );
}

/**
 * Eight cards of 110 take 880 before gaps and padding, more than a phone is wide, while two take
 * 220 and fit. This shows the bar both with and without something to scroll.
 */
export function ScrollViewsWithVisibleScrollBar() {
  const { styles } = useThemedStyles(themedStyles);
  return [8, 2].map((count) => (
    <ScrollViewWithVisibleScrollBar key={count} contentContainerStyle={styles.strip}>
      {ROWS.slice(0, count).map((title) => (
        <Pressable key={title} accessibilityRole="button" style={styles.card}>
          <Text.Subtext>{title}</Text.Subtext>
        </Pressable>
      ))}
    </ScrollViewWithVisibleScrollBar>
  ));
}

/**
 * Has the name of the component it shows, which is why that one is imported as LazyPage. Thirty
 * blocks of 140 are over ten times the height of the window, so most of them start out of sight.
 */
export function LazyLoadChildren() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.window}>
      <LazyPage>
        {ROWS.slice(0, 30).map((title) => (
          <View key={title} style={styles.block}>
            <Text.Header5>{title}</Text.Header5>
            <Button.Tertiary title={`Open ${title}`} />
          </View>
        ))}
      </LazyPage>
    </View>
  );
}

/**
 * The text is repeated thirty times to push the field below the edge of the window, where it has
 * to be scrolled to before it can be filled in.
 */
export function ScrollablePage() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.window}>
      <Scrollable bottomInset style={styles.page}>
        <Text.Body>{'A page of words that is longer than its window. '.repeat(30)}</Text.Body>
        <FormInput label="A field at its end" />
      </Scrollable>
    </View>
  );
}

/**
 * Eight fields in one column, so that the lower ones are where a keyboard would come up.
 */
export function KeyboardAwareScrollViews() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.window}>
      <KeyboardAwareScrollView bottomOffset={40}>
        {ROWS.slice(0, 8).map((title) => (
          <FormInput key={title} label={title} />
        ))}
      </KeyboardAwareScrollView>
    </View>
  );
}

/**
 * Three rows are the short case, next to the thousand of the FlashList.
 */
export function KeyboardAwareFlatLists() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.window}>
      <KeyboardAwareFlatList
        data={ROWS.slice(0, 3)}
        keyExtractor={(title) => title}
        renderItem={({ item }) => <Row title={item} />}
      />
    </View>
  );
}

/**
 * The fixed height of the window matters to the lists: they need a bounded viewport to draw only a
 * part of their rows, and within an outer scroll view they would otherwise have no limit.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  window: { height: 400 },
  heading: { padding: spacing.m },
  page: { paddingHorizontal: spacing.m },
  strip: { gap: spacing.s, padding: spacing.m },
  card: {
    width: 110,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral200,
  },
  block: {
    height: 140,
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral100,
  },
}));
