/*
 * Lists the packages from `packages.json`, where a press on a row opens the `url` of its entry.
 */
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { ListItem } from '@/ui/lists/ListItem';
import packages from './packages.json';

/**
 * Follows the JSON itself, so a field that disappears from all entries fails the type check here.
 */
type OpenSourcePackage = (typeof packages)[number];

/** Whose work the app is built on. `npm run licenses` lists it. */
export const OpenSourceLicensesScreen = () => (
  <KeyboardAwareFlashList
    data={packages}
    renderItem={renderPackage}
    keyExtractor={({ package: name }) => name}
    testID={makeTestID('licensesScrollView')}
  />
);

/**
 * The licence is shown, and given as a hint, only for an entry with `isValid`; otherwise the name
 * stands alone.
 */
const renderPackage = ({ item }: { item: OpenSourcePackage }) => (
  <ListItem
    bottomDivider
    accessibilityRole="link"
    accessibilityLabel={item.package}
    accessibilityHint={item.isValid ? item.license : undefined}
    onPress={() => void openUrl(item.url)}
  >
    <ListItem.Content>
      <ListItem.Title>{item.package}</ListItem.Title>
      {item.isValid && <ListItem.Subtitle>{item.license}</ListItem.Subtitle>}
    </ListItem.Content>
    <ListItem.Chevron source="FunctionalExternalLink" />
  </ListItem>
);
