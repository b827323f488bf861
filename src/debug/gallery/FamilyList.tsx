/*
 * Lists the component families of the gallery, filtered by a search text that the caller holds.
 * While `getAllFamilies` is pending, the fallback draws the rows from the names alone; after that
 * `AllFamilies` draws them with their examples. Both go through `FamilyRows`, so the filter and
 * the look are the same before and after.
 */
import { Suspense, use } from 'react';
import { ScrollView } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { SearchBar } from '@/ui/search/SearchBar';
import { Text } from '@/ui/text/Text';
import { FAMILY_NAMES, getAllFamilies, type Family } from './families';
import { toWords } from './toWords';

type FamilyListProps = {
  query: string;
  onQueryChange: (query: string) => void;
  onOpen: (name: string) => void;
};

/** What there is, family by family. "ActionBanner" is found as well as "action banner". */
export function FamilyList({ query, onQueryChange, onOpen }: FamilyListProps) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <SearchBar
        placeholder="Find a component"
        accessibilityLabel="Find a component"
        autoCorrect={false}
        showSearchIcon
        value={query}
        onChangeText={onQueryChange}
        onClear={() => onQueryChange('')}
      />
      {/* The names are known at once; a development server takes its time for what is behind them. */}
      <Suspense fallback={<FamilyRows families={NAMES_ONLY} query={query} onOpen={onOpen} />}>
        <AllFamilies query={query} onOpen={onOpen} />
      </Suspense>
    </ScrollView>
  );
}

/**
 * Empty examples let `FamilyRows` treat these like loaded families. Until loading ends, a search
 * can match family names only.
 */
const NAMES_ONLY = FAMILY_NAMES.map((name): Family => ({ name, examples: {} }));

type RowsProps = Pick<FamilyListProps, 'query' | 'onOpen'>;

/**
 * `use` suspends this component until the promise resolves. It relies on getting the same promise
 * at each render, as a new one each time would suspend it again and again.
 */
const AllFamilies = (props: RowsProps) => (
  <FamilyRows families={use(getAllFamilies())} {...props} />
);

function FamilyRows({ families, query, onOpen }: RowsProps & { families: readonly Family[] }) {
  const { styles } = useThemedStyles(themedStyles);
  // Filtering keeps the order of the families.
  const found = families.filter((family) => isFound(family, query));
  if (found.length === 0)
    return <Text.Body style={styles.nothing}>Nothing has that name.</Text.Body>;
  return found.map(({ name, examples }) => (
    <ListItem
      key={name}
      bottomDivider
      accessibilityRole="link"
      containerStyle={styles.row}
      onPress={() => onOpen(name)}
    >
      <ListItem.Content>
        <ListItem.Title>{toWords(name)}</ListItem.Title>
        <ListItem.Subtitle>{Object.keys(examples).map(toWords).join(', ')}</ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  ));
}

/**
 * One matching part is enough, be it the family's name or an example's. An empty query is
 * contained in any text, so it finds every family.
 */
const isFound = ({ name, examples }: Family, query: string) =>
  [name, ...Object.keys(examples)].some((part) =>
    withoutBlanks(part).includes(withoutBlanks(query)),
  );

/**
 * Applied to both sides: "Action Ban" becomes "actionban", which is contained in "actionbanner".
 */
const withoutBlanks = (text: string) => text.replaceAll(/\s/g, '').toLowerCase();

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { alignItems: 'center', paddingVertical: spacing.sm },
  nothing: { padding: spacing.m },
}));
