/*
 * Shows the remote configuration as a list sorted by name, with a button below it that fetches the
 * configuration anew. The values are read while the screen renders and nothing here subscribes to
 * them. A value with a URL scheme becomes a link that can be pressed.
 */
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { openUrl } from '@/app/links/openUrl';
import { URL } from '@/app/links/URL';
import { useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ToolButton } from '../parts/ToolButton';

/** Every value that holds now. New ones show when the screen is opened again. */
export function RemoteConfigScreen() {
  // Each value is read as a string, whatever it stands for, so a flag arrives as "true" or "false"
  // and can be looked up in `SIGNS`.
  const values = Object.entries(RemoteConfig.getAll())
    .map(([name, value]) => ({ name, value: value.asString() }))
    .toSorted((a, b) => a.name.localeCompare(b.name));
  return (
    <KeyboardAwareFlashList
      data={values}
      keyExtractor={({ name }) => name}
      ListHeaderComponent={<SectionHeader title="Remote config" />}
      ListFooterComponent={Refetch}
      ListFooterComponentStyle={ROOM_BELOW}
      renderItem={({ item }) => <RemoteValue {...item} />}
    />
  );
}

const ROOM_BELOW = { paddingBottom: 30 };

/**
 * The match is exact: "true" turns into a sign, while "TRUE" or "1" is shown as it is.
 */
const SIGNS: Record<string, string> = { true: '🟢', false: '🔴' };

/** A longer value stands under its name. */
const LONGEST_BESIDE = 10;

/**
 * A value of 10 characters still stands beside its name, one of 11 goes below it. The length is
 * that of the value itself, not of the sign shown for it.
 */
function RemoteValue({ name, value }: { name: string; value: string }) {
  const { colors } = useThemedStyles().theme;
  const isLink = URL.hasScheme(value);
  return (
    <ListItem
      bottomDivider
      accessibilityRole={isLink ? 'link' : 'text'}
      onPress={isLink ? () => void openUrl(value) : undefined}
    >
      <ListItem.Content direction={value.length > LONGEST_BESIDE ? 'vertical' : 'horizontal'}>
        <ListItem.Title>{name}</ListItem.Title>
        <ListItem.Subtitle style={isLink && { color: colors.colorPrimary500 }}>
          {SIGNS[value] ?? value}
        </ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
  );
}

/**
 * The promise is not awaited here, unlike in the debug menu, which tells the outcome in an alert.
 */
const Refetch = () => (
  <>
    <SectionHeader title="Firebase caches remote config for 12h by default. If you need the latest snapshot of remote config you can manually refetch below. If you refetch too often, Firebase might rate limit the whole Firebase environment!" />
    <ToolButton
      title="Force refetch"
      testID="forceFirebaseRefetchButton"
      onPress={() => void RemoteConfig.forceRefetch()}
    />
  </>
);
