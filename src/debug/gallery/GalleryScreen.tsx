/*
 * Draws one screen that shows either the list of families or the page of a single one, and lets
 * `address` decide which. `open` and the switchboard both write through `changeAddress`, and the
 * new address then comes back down as props, so the screen holds no second copy of the chosen
 * family or theme. In the app, the back button is taken over while a family is open and leads to
 * the same `open` call as the button in the header.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useBackButton } from '@/ui/useBackButton';
import { FamilyList } from './FamilyList';
import { FamilyPage } from './FamilyPage';
import { FAMILY_NAMES } from './families';
import { GallerySwitches } from './GallerySwitches';
import { toWords } from './toWords';
import { useGalleryAddress } from './useGalleryAddress';

/**
 * Every component in all its states. It needs the app's providers around it, but no navigator; where it stands in one,
 * `isInApp` leaves header and address to it.
 */
export function GalleryScreen({ isInApp = false }: { isInApp?: boolean }) {
  const { address, changeAddress } = useGalleryAddress(isInApp);
  // Kept here and not in `FamilyList`, which is unmounted while a family is open; otherwise the
  // search would be gone on the way back.
  const [query, setQuery] = useState('');
  const [isSwitchboardOpen, setIsSwitchboardOpen] = useState(false);
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  // A name that isn't in `FAMILY_NAMES` gives `undefined`, so a mistyped address ends at the list
  // instead of at a page that can't be drawn.
  const family = FAMILY_NAMES.find((name) => name === address.gallery);
  const open = (name: string) => changeAddress({ gallery: name });
  // Where it has an address, each family is a step of the browser's history.
  useBackButton(isInApp && family !== undefined, () => {
    open('');
    return true;
  });

  // The chosen theme goes around the content alone: header and switches stay in the surrounding
  // theme. The `key` on `FamilyPage` makes a fresh page when one family opens another, so no state
  // of the first is carried over.
  return (
    <View style={[styles.screen, { paddingTop: isInApp ? 0 : top }]}>
      <View {...accessibilityProps({ role: 'banner' })} style={styles.header}>
        {family && (
          <Button.Tertiary
            accessibilityLabel="All families"
            iconSource="FunctionalBack"
            buttonStyle={styles.headerButton}
            onPress={() => open('')}
          />
        )}
        <Text.Header4 aria-level={1} numberOfLines={1} style={styles.title}>
          {family ? toWords(family) : 'Gallery'}
        </Text.Header4>
        <Button.Tertiary
          title="Settings"
          accessibilityState={{ expanded: isSwitchboardOpen }}
          buttonStyle={styles.headerButton}
          onPress={() => setIsSwitchboardOpen(!isSwitchboardOpen)}
        />
      </View>
      {isSwitchboardOpen && <GallerySwitches address={address} onChange={changeAddress} />}
      <ThemeProvider theme={address.theme}>
        <View {...accessibilityProps({ role: 'main' })} style={styles.content}>
          {family ? (
            <FamilyPage key={family} name={family} onOpen={open} />
          ) : (
            <FamilyList query={query} onQueryChange={setQuery} onOpen={open} />
          )}
        </View>
      </ThemeProvider>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  content: { flex: 1 },
  headerButton: { paddingHorizontal: spacing.m },
  title: { flex: 1, marginLeft: spacing.m },
}));
