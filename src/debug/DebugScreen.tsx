/*
 * Shows a menu with an entry for the screens of the debug navigator and opens a screen when its
 * entry is pressed. The entries are derived from the navigator on each render, so a screen added
 * there turns up here by itself. Routes named in UNLISTED are left out.
 */
import { useNavigation } from '@react-navigation/native';
import { env } from '@/app/buildSettings';
import { DebugNavigator } from '@/navigation/manifest/debugStacks';
import type { Route } from '@/navigation/route';
import { MenuItem } from '@/ui/lists/MenuItem';
import { MenuPage } from '@/ui/lists/MenuPage';

/** These are opened from another section. */
const UNLISTED: readonly Route[] = [
  'DEBUG_OVERVIEW',
  'DEBUG_B2C_CONFIG',
  'DEBUG_TOKEN_PAYLOAD',
  'DEBUG_USABILLA',
  'DEBUG_WEB_BRIDGE_EVENTS',
];

/** All tools, in the order of their stack. */
export function DebugScreen() {
  const navigation = useNavigation();
  // The storybook is offered in debug builds alone; the other listed routes do not depend on the
  // build.
  const sections = DebugNavigator.screens.filter(
    ({ route }) => !UNLISTED.includes(route) && (route !== 'STORYBOOK' || env.isDebugBuild),
  );
  return (
    <MenuPage>
      {sections.map(({ route, fixedTitle }) => (
        <MenuItem key={route} title={fixedTitle} onPress={() => navigation.navigate(route)} />
      ))}
    </MenuPage>
  );
}
