import { HeaderShownContext } from '@react-navigation/elements';
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { findScreen } from './registry';
import type { Route } from './route';

/** Stands in for every screen that no feature has brought yet. `npm run screens` lists them. */
export function NotBuiltScreen() {
  const { name } = useRoute();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { title, body, leave } = useTexts();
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
      <View style={styles.notice}>
        <View style={styles.picture}>
          <Icon source="FunctionalSettings" size={48} color={theme.colors.colorPrimary600} />
        </View>
        <Text.Header4 aria-level={hasHeader ? undefined : 1} style={styles.centred}>
          {title}
        </Text.Header4>
        <Text.Body style={[styles.centred, styles.body]}>{body}</Text.Body>
        {isTrap && <Button.Secondary title={leave} onPress={navigation.goBack} />}
      </View>
      <ForDevelopers />
    </ScrollView>
  );
}

/** Whoever looks behind the scenes once goes on doing so from screen to screen. */
let wasOpened = false;

/** The screen's name, and the way to those beside it: customers have no use for either. */
function ForDevelopers() {
  const { name } = useRoute();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { developers } = useTexts();
  const [isOpen, setIsOpen] = useState(wasOpened);
  const toggle = () => {
    wasOpened = !isOpen;
    setIsOpen(wasOpened);
  };
  return (
    <View style={styles.developers}>
      <Button.Tertiary
        title={developers}
        titleStyle={styles.quiet}
        iconSource={isOpen ? 'FunctionalChevronUp' : 'FunctionalChevronDown'}
        iconRight
        iconSize={16}
        iconColor={theme.colors.colorNeutral600}
        iconStyle={styles.chevron}
        accessibilityState={{ expanded: isOpen }}
        onPress={toggle}
      />
      {isOpen && (
        <>
          <Text.Subtext medium style={styles.name}>
            {breakable(name)}
          </Text.Subtext>
          <Neighbours />
        </>
      )}
    </View>
  );
}

/** Makes the whole tree walkable before its screens are there. Finished screens may need more than their name. */
function Neighbours() {
  const { name } = useRoute();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const neighbours = (navigation.getState()?.routeNames ?? []) as Route[];
  return neighbours
    .filter((route) => route !== name && !findScreen(route))
    .map((route) => (
      <ListItem
        key={route}
        topDivider
        accessibilityRole="link"
        containerStyle={styles.neighbour}
        onPress={() => navigation.dispatch(CommonActions.navigate(route))}
      >
        <ListItem.Content>
          <Text.Subtext>{breakable(route)}</Text.Subtext>
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
    ));
}

/** Long names go on in the next line after a "_". */
const breakable = (name: string) => name.trim().replaceAll('_', '_\u200B');

function useTexts() {
  const { appLanguage } = useAppLanguage();
  return TEXTS[appLanguage as keyof typeof TEXTS] ?? TEXTS.en;
}

/** Not in the catalogues, because no release shows them. */
const TEXTS = {
  en: {
    title: 'This page isn’t built yet',
    body: 'We’re working on it. Everything around it works: feel free to look further.',
    leave: 'Leave this page',
    developers: 'For developers',
  },
  fr: {
    title: 'Cette page n’existe pas encore',
    body: 'Nous y travaillons. Tout le reste fonctionne : continuez votre visite.',
    leave: 'Quitter cette page',
    developers: 'Pour les développeurs',
  },
  nl: {
    title: 'Deze pagina is nog niet klaar',
    body: 'We werken eraan. Alles eromheen werkt al: kijk gerust verder.',
    leave: 'Deze pagina verlaten',
    developers: 'Voor ontwikkelaars',
  },
};

const themedStyles = ThemedStyleSheet.create(({ colors, spacing, borderRadius }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { flexGrow: 1 },
  notice: {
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
  body: { color: colors.colorNeutral700 },
  developers: { paddingBottom: spacing.s },
  chevron: { marginLeft: spacing.xs },
  quiet: { ...FontStyles.fontStyleSubtext, color: colors.colorNeutral600 },
  name: { padding: spacing.m, textAlign: 'center' },
  neighbour: { alignItems: 'center', paddingVertical: spacing.sm },
}));
