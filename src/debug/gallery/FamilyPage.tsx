import { use } from 'react';
import { Suspense } from 'react';
import { ScrollView, View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { loadFamily, type Examples } from './families';
import { toWords } from './toWords';

const families = new Map<string, Promise<Examples>>();

/** A promise that is waited for while drawing has to be the same at each drawing. */
function getFamily(name: string) {
  const family = families.get(name) ?? loadFamily(name);
  families.set(name, family);
  return family;
}

export function FamilyPage({ name }: { name: string }) {
  return (
    <Suspense>
      <ExampleList name={name} />
    </Suspense>
  );
}

function ExampleList({ name }: { name: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ScrollView
      // Without a control inside, the page could not be scrolled by keyboard.
      tabIndex={0}
      style={styles.page}
      contentContainerStyle={styles.examples}
      keyboardShouldPersistTaps="handled"
    >
      {Object.entries(use(getFamily(name))).map(([exampleName, Example]) => (
        <View key={exampleName} testID={exampleName}>
          <Text.Header6 style={styles.name}>{toWords(exampleName)}</Text.Header6>
          <View style={styles.example}>
            <Example />
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
  examples: { gap: spacing.l, paddingVertical: spacing.m },
  name: { paddingHorizontal: spacing.m, paddingBottom: spacing.s, color: colors.colorNeutral600 },
  example: { backgroundColor: colors.colorNeutral000 },
}));
