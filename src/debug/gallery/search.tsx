/*
 * Shows the search entry points: a button that looks like a search field, the plain bar, the bar
 * as a page header and the header above results. The bars are controlled, so typed text goes to
 * the example's state and comes back as the value. Scanning and the info and sort buttons lead
 * nowhere here; only the search buttons count their presses.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { noop } from '@/app/helpers/functions';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ProductSearchButton } from '@/ui/search/ProductSearchButton';
import { SearchBar } from '@/ui/search/SearchBar';
import { SearchBarHeader, type SearchBarHeaderProps } from '@/ui/search/SearchBarHeader';
import { UniversalSearchResultsHeader } from '@/ui/search/UniversalSearchResultsHeader';
import { Text } from '@/ui/text/Text';

/**
 * A press on the field adds 1 and one on the scan icon adds 10, so the total tells which part
 * responded: 12 means one scan and two presses. The second button has scanning off and a
 * placeholder long enough to test how it is cut or wrapped.
 */
export function ProductSearchButtons() {
  const { styles } = useThemedStyles(themedStyles);
  const [presses, setPresses] = useState(0);
  return (
    <View style={styles.list}>
      <ProductSearchButton
        placeholder="Search for a product"
        accessibilityLabelScan="Scan a product"
        onPress={() => setPresses(presses + 1)}
        onPressBarcodeScan={() => setPresses(presses + 10)}
      />
      <ProductSearchButton
        placeholder="Zoek een product met korting in alle winkels in je buurt"
        isBarcodeScanningAllowed={false}
        onPress={() => setPresses(presses + 1)}
      />
      <Text.Subtext>{presses} presses</Text.Subtext>
    </View>
  );
}

/**
 * The text lives here, so clearing has to empty it here too; without onClear's setter the old
 * value would be drawn again. The second bar has neither value nor handlers, as it is disabled.
 */
export function SearchBars() {
  const [text, setText] = useState('tomato');
  return (
    <>
      <SearchBar
        placeholder="Search"
        value={text}
        onChangeText={setText}
        onClear={() => setText('')}
        showSearchIcon
      />
      <SearchBar placeholder="Disabled" accessibilityLabel="Disabled" disabled />
    </>
  );
}

/**
 * The value is taken out of the props because it only seeds the state. Left among them, it would
 * overwrite the typed text in the spread below, and typing would have no effect. That spread comes
 * last so that an example can replace a default such as the placeholder.
 */
function InHeader({ value = '', ...props }: Partial<SearchBarHeaderProps>) {
  const { styles } = useThemedStyles(themedStyles);
  const [text, setText] = useState(value);
  return (
    <View style={styles.header}>
      <SearchBarHeader
        placeholder="Search for a product"
        autoCorrect={false}
        value={text}
        onChangeText={setText}
        onClear={() => setText('')}
        scanButtonAccessibilityLabel="Scan a product"
        handleBarcodeScan={noop}
        {...props}
      />
    </View>
  );
}

/**
 * Every header gets a scan handler from InHeader, so it is enableBarcodeScan that sets the first
 * two apart from the last two. The null between the navigation buttons is deliberate input: the
 * list accepts empty places, here between a button with a badge and a disabled one.
 */
export const SearchBarHeaders = () => (
  <>
    <InHeader enableBarcodeScan />
    <InHeader
      enableBarcodeScan
      navigationButtons={[
        { icon: 'FunctionalFilter', badge: 3, accessibilityLabel: 'Filter, 3 chosen' },
        null,
        { icon: 'FunctionalLocation', accessibilityLabel: 'Use my location', disabled: true },
      ]}
    />
    <InHeader placeholder="No scanner here" />
    <InHeader placeholder="While offline" disabled />
  </>
);

export const SearchBarHeaderWithText = () => <InHeader value="tomato" enableBarcodeScan />;

/**
 * From bare to full: a title alone, then with an info button, then also with a sort button and a
 * live region, which lets a screen reader announce a changed title.
 */
export const UniversalSearchResultsHeaders = () => (
  <>
    <UniversalSearchResultsHeader title="1 product" />
    <UniversalSearchResultsHeader title="128 products" onPressInfo={noop} />
    <UniversalSearchResultsHeader
      title="128 products"
      onPressInfo={noop}
      accessibilityLiveRegion="polite"
      buttonProps={{ title: 'Unit price, ascending', onPress: noop }}
    />
  </>
);

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
  header: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
}));
