import { HeaderShownContext } from '@react-navigation/elements';
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useContext } from 'react';
import { ScrollView, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { findScreen } from './registry';
import type { Route } from './route';

/** Stands in for every screen that no feature has brought yet. `npm run screens` lists them. */
export function NotBuiltScreen() {
  const { name } = useRoute();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { appLanguage } = useAppLanguage();
  const { title, body, leave } = TEXTS[appLanguage as keyof typeof TEXTS] ?? TEXTS.en;
  const navigation = useNavigation();
  // The screen to come draws its own way back; until then nothing else may lead out of a modal.
  const hasHeader = useContext(HeaderShownContext);
  const isTrap = !hasHeader && navigation.canGoBack();
  return (
    <ScrollView
      testID={makeTestID(`notBuilt-${name}`)}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <View style={styles.picture}>
        <Icon source="FunctionalSettings" size={48} color={theme.colors.colorPrimary600} />
      </View>
      <Text.Header4 aria-level={hasHeader ? undefined : 1} style={styles.centred}>
        {title}
      </Text.Header4>
      <Text.Body style={styles.centred}>{body}</Text.Body>
      <Text.Subtext style={styles.name}>{breakable(name.trim())}</Text.Subtext>
      {isTrap && <Button.Secondary title={leave} onPress={navigation.goBack} />}
      <Neighbours />
    </ScrollView>
  );
}

/** Long names go on in the next line after a "_". */
const breakable = (name: string) => name.replaceAll('_', '_\u200B');

/** Makes the whole tree walkable before its screens are there. Finished screens may need more than their name. */
function Neighbours() {
  const { name } = useRoute();
  const navigation = useNavigation();
  const neighbours = (navigation.getState()?.routeNames ?? []) as Route[];
  return neighbours
    .filter((route) => route !== name && !findScreen(route))
    .map((route) => (
      <Button.Tertiary
        key={route}
        title={route.trim().replaceAll('_', ' ').toLowerCase()}
        onPress={() => navigation.dispatch(CommonActions.navigate(route))}
      />
    ));
}

/** Not in the catalogues, because no release shows them. */
const TEXTS = {
  en: {
    title: 'This page isn’t built yet',
    body: 'We’re working on it. Everything around it works: feel free to look further.',
    leave: 'Leave this page',
  },
  fr: {
    title: 'Cette page n’existe pas encore',
    body: 'Nous y travaillons. Tout le reste fonctionne : continuez votre visite.',
    leave: 'Quitter cette page',
  },
  nl: {
    title: 'Deze pagina is nog niet klaar',
    body: 'We werken eraan. Alles eromheen werkt al: kijk gerust verder.',
    leave: 'Deze pagina verlaten',
  },
};

const themedStyles = ThemedStyleSheet.create(({ colors, spacing, borderRadius }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.xl,
  },
  picture: {
    padding: spacing.l,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPrimary100,
  },
  centred: { textAlign: 'center', maxWidth: 360 },
  name: { maxWidth: '100%', textAlign: 'center', color: colors.colorNeutral600 },
}));
