/*
 * Lists the debug flags by name, each with a switch, under a header that turns the whole set on or
 * off. Turning it on stores a copy of the flags from `useCurrentFirebaseFlags`; turning it off
 * stores null, which empties the list and brings up the explanation. Header and rows write through
 * the same `setDebugFeatureFlags`, which takes a whole set, so a row passes all the other flags
 * along with its own.
 */
import { CountryCode } from '@/api/schema/enums';
import { useDebugActions, useDebugFlags } from '@/app/configuration/useDebug';
import { useAppCountry } from '@/app/country/appCountry';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';
import { useCurrentFirebaseFlags } from './useCurrentFirebaseFlags';

/** Flags set by hand take the place of all others on this device, until they are switched off again. */
export function FeatureFlags() {
  const debugFlags = useDebugFlags();
  const { setDebugFeatureFlags } = useDebugActions();
  // Null becomes an empty list here. Sorting by name keeps a row in its place when its switch
  // changes, whatever order the keys of the stored object have.
  const flags = Object.entries(debugFlags ?? {}).toSorted(([a], [b]) => a.localeCompare(b));
  return (
    <KeyboardAwareFlashList
      data={flags}
      keyExtractor={([name]) => name}
      ListHeaderComponent={<FlagsHeader />}
      ListEmptyComponent={Explanation}
      renderItem={({ item: [name, isOn] }) => (
        <ChoiceListItem
          bottomDivider
          title={name}
          isOn={isOn}
          onToggle={() => setDebugFeatureFlags({ ...debugFlags, [name]: !isOn })}
        />
      )}
    />
  );
}

function FlagsHeader() {
  // Only the switch at the top uses these, at the moment it goes on. From then on the rows work on
  // the stored copy.
  const currentFlags = useCurrentFirebaseFlags();
  // Null alone means off: an empty set of flags would still count as on.
  const hasDebugFlags = useDebugFlags() !== null;
  const { setDebugFeatureFlags } = useDebugActions();
  const isInBelgium = useAppCountry() === CountryCode.Be;
  return (
    <>
      <ChoiceListItem
        bottomDivider
        title="Debug flags"
        subtitle={`${hasDebugFlags ? 'Disable' : 'Enable'} debug feature flags`}
        isOn={hasDebugFlags}
        onToggle={() => setDebugFeatureFlags(hasDebugFlags ? null : currentFlags)}
      />
      {hasDebugFlags && (
        <>
          <ListItem>
            <ListItem.Content>
              <ListItem.Title>Showing flags for</ListItem.Title>
              <ListItem.Subtitle>{isInBelgium ? '🇧🇪 Belgium' : '🇫🇷 France'}</ListItem.Subtitle>
            </ListItem.Content>
          </ListItem>
          <SectionHeader title="Flags" />
        </>
      )}
    </>
  );
}

/**
 * Each text is a paragraph of its own and also its React key, so no two may be the same.
 */
const EXPLANATION = [
  'Currently the combination of default feature flags and firebase console flags are being used.',
  'To locally override some flags, enable the debug flags above.',
  'This will create a duplicate of the current flag setup in RemoteConfig for you to adapt.',
  'To go back to the original setup, disable the debug flag at the top.',
];

function Explanation() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.explanation}>
      {EXPLANATION.map((text) => (
        <Text.Body key={text} style={styles.text}>
          {text}
        </Text.Body>
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  explanation: { gap: spacing.m, padding: spacing.l },
  text: { textAlign: 'center' },
}));
