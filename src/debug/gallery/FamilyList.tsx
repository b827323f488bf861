import { Suspense, use } from 'react';
import { ScrollView } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { SearchBar } from '@/ui/search/SearchBar';
import { Text } from '@/ui/text/Text';
import { getAllFamilies, type Family } from './families';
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
      <Suspense>
        <FoundFamilies query={query} onOpen={onOpen} />
      </Suspense>
    </ScrollView>
  );
}

function FoundFamilies({ query, onOpen }: Pick<FamilyListProps, 'query' | 'onOpen'>) {
  const { styles } = useThemedStyles(themedStyles);
  const found = use(getAllFamilies()).filter((family) => isFound(family, query));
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

const isFound = ({ name, examples }: Family, query: string) =>
  [name, ...Object.keys(examples)].some((part) =>
    withoutBlanks(part).includes(withoutBlanks(query)),
  );

const withoutBlanks = (text: string) => text.replaceAll(/\s/g, '').toLowerCase();

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { alignItems: 'center', paddingVertical: spacing.sm },
  nothing: { padding: spacing.m },
}));
