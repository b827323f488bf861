/*
 * Shows the examples of one family, each under its own name, and ends with a button that leads to
 * the next family. `FamilyPage` puts up the boundary, and `ExampleList` inside it waits for the
 * family to load.
 */
import { Suspense, use } from 'react';
import { ScrollView, View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { FAMILY_NAMES, getFamily } from './families';
import { toWords } from './toWords';

type FamilyPageProps = { name: string; onOpen: (name: string) => void };

/**
 * The boundary must stand outside the component that suspends. It has no fallback, so nothing
 * shows until the examples are there.
 */
export function FamilyPage(props: FamilyPageProps) {
  return (
    <Suspense>
      <ExampleList {...props} />
    </Suspense>
  );
}

function ExampleList({ name, onOpen }: FamilyPageProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Needs the same promise for the same name at each render, or it would keep suspending.
  const { examples } = use(getFamily(name));
  // With three families, the last has index 2, so `FAMILY_NAMES[3]` is undefined and there is no
  // button. A name not in the list has index -1, which leads to the first family.
  const next = FAMILY_NAMES[FAMILY_NAMES.indexOf(name) + 1];
  return (
    <ScrollView
      // Without a control inside, the page could not be scrolled by keyboard.
      tabIndex={0}
      style={styles.page}
      contentContainerStyle={styles.examples}
      keyboardShouldPersistTaps="handled"
    >
      {Object.entries(examples).map(([exampleName, Example]) => (
        <View key={exampleName} testID={exampleName}>
          <Text.Header6 style={styles.name}>{toWords(exampleName)}</Text.Header6>
          <View style={styles.example}>
            <Example />
          </View>
        </View>
      ))}
      {next && <Button.Tertiary title={`Next: ${toWords(next)}`} onPress={() => onOpen(next)} />}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
  examples: { gap: spacing.l, paddingVertical: spacing.m },
  name: { paddingHorizontal: spacing.m, paddingBottom: spacing.s, color: colors.colorNeutral600 },
  example: { backgroundColor: colors.colorNeutral000 },
}));
