/*
 * Shows the offered cookie policies as a list of toggles and writes the customer's answer to the
 * store. The policies come from the query and the stored choices from the store; useCookieChoices
 * joins both with the edits made here into the rows to draw. Until a first answer exists, a toggle
 * changes only those local edits, and the save button then hands over all categories in one call.
 * Once there is an answer the button is gone and each toggle goes straight to the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CookieConsentCategories } from '@/api/schema/enums';
import { ellipsize } from '@/app/text/ellipsize';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { CookieInformationSheet } from './CookieInformationSheet';
import { type CookieChoice, CookieListItem } from './CookieListItem';
import type { CookieMap, CookiePolicy } from './cookieMap';
import useCookieConsents from './useCookieConsents';
import { useCookieActions, useCookies, useIsCookieConsentsAccepted } from './useCookies';

/**
 * A description of exactly 240 characters is shown without the link to read more; one of 241 gets
 * it.
 */
const DESCRIPTION_LIMIT = 240;

/** The first time the choices are saved together; after that each one counts at once. */
export function CookieSettingsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { showBottomSheet } = useBottomSheetActions();
  const { description, policies, isLoading, isError, refetch } = useCookieConsents();
  const isAnswered = useIsCookieConsentsAccepted();
  const { updateCookieConsent, updateCookieConsents } = useCookieActions();
  // Stays above the early returns below, because React needs the same hooks in the same order on
  // each render.
  const { choices, setChoice } = useCookieChoices(policies);

  // This is true only while a fetch runs and no data has arrived, so a refetch over loaded
  // policies leaves the list on screen.
  if (isLoading) return <ActivityIndicator />;
  // What was loaded before is still good to choose from.
  if (isError && policies.length === 0) {
    // While there is still no data, refetch turns isLoading on again, so the spinner takes the
    // place of this state during the new try.
    return (
      <EmptyState
        title={t('errors:Onboarding.CookieSettings.ErrorState.HeroMessage')}
        body={t('errors:Onboarding.CookieSettings.ErrorState.BodyCopy')}
      >
        <Button.Tertiary
          testID="tryAgainButton"
          title={t('errors:Onboarding.CookieSettings.ErrorState.TertiaryButton')}
          onPress={() => void refetch()}
        />
      </EmptyState>
    );
  }

  // The item has to carry the wanted value already: neither branch flips accepted, they pass it on
  // as it stands.
  const toggle = (item: CookieChoice) =>
    isAnswered ? updateCookieConsent(newCookieConsent(item)) : setChoice(item);
  const showMore = (cookie: CookiePolicy) =>
    showBottomSheet({ component: <CookieInformationSheet cookie={cookie} /> });
  const save = () => {
    // Sends a value for each category, also for those without a row here; the store drops what the
    // policies don't offer.
    updateCookieConsents(policies, readChosen(choices));
    if (navigation.canGoBack()) navigation.goBack();
  };

  const content = (
    <ScrollView style={styles.page} contentContainerStyle={[COLUMN, { paddingBottom: bottom }]}>
      {description && <Description text={description} />}
      {choices.map((item) => (
        <CookieListItem
          key={item.id}
          item={item}
          onToggleItem={toggle}
          onMoreInfoPressed={showMore}
        />
      ))}
      {!isAnswered && (
        <Button.Primary
          testID="saveCookiesButton"
          title={t('Onboarding.CookieSettings.PrimaryButton')}
          onPress={save}
          containerStyle={styles.button}
        />
      )}
    </ScrollView>
  );
  // The list can be empty without an error, when the answer holds no policies. Only then does
  // Offline.State wrap the page; loaded policies are shown without it.
  return policies.length === 0 ? <Offline.State>{content}</Offline.State> : content;
}

function Description({ text }: { text: string }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { showInfoBottomSheet } = useBottomSheetActions();
  // Passes the full text, not the shortened one that stands on the screen.
  const showAll = () =>
    showInfoBottomSheet({
      title: t('Onboarding.CookieSettings.FeatureTitle'),
      description: text,
    });
  return (
    <>
      <View style={styles.description}>
        <Text.Body>{ellipsize(text, DESCRIPTION_LIMIT)}</Text.Body>
        {text.length > DESCRIPTION_LIMIT && (
          <Text.Body onPress={showAll} style={styles.link}>
            {t('Onboarding.CookieSettings.BodyCopy.ReadMore')}
          </Text.Body>
        )}
      </View>
      <Divider />
    </>
  );
}

/** What stands in the list: the stored choice, with what has been changed here and isn't saved yet. */
function useCookieChoices(policies: readonly CookiePolicy[]) {
  const cookies = useCookies();
  // Keyed by policy id rather than by category, so two rows of one category can differ until they
  // are saved.
  const [changes, setChanges] = useState<Record<string, boolean>>({});
  // A policy that isn't optional is on, whatever is stored. Otherwise an edit decides before the
  // store, even when it is false, since ?? passes over only null and undefined: with Performance
  // stored as true and changes of { p1: false }, row p1 is off. Without an edit, a policy whose
  // category is null is off.
  const isAccepted = ({ id, category, optional }: CookiePolicy) =>
    !optional || (changes[id] ?? (category !== null && cookies[category] === true));
  return {
    choices: policies.map((policy) => ({ ...policy, accepted: isAccepted(policy) })),
    setChoice: ({ id, accepted }: CookieChoice) => setChanges({ ...changes, [id]: accepted }),
  };
}

const { Necessary, Performance, Functional, Targeting, Social } = CookieConsentCategories;
/**
 * This order becomes the key order of the saved map, and so the order of the rows in the consent
 * report.
 */
const OPTIONAL = [Performance, Functional, Targeting, Social];

/**
 * A row without a category, or the necessary one, gives { Necessary: true }, so nothing can be
 * refused through it. Performance with accepted false gives { Performance: false }, which the
 * store merges into what it has.
 */
const newCookieConsent = ({ category, accepted }: CookieChoice): CookieMap =>
  category && category !== Necessary ? { [category]: accepted } : { [Necessary]: true };

/** Where two rows share a category, the first one decides. */
const readChosen = (choices: readonly CookieChoice[]): CookieMap => ({
  [Necessary]: true,
  ...Object.fromEntries(
    OPTIONAL.map((category) => [
      category,
      choices.find((choice) => choice.category === category)?.accepted ?? false,
    ]),
  ),
});

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  description: { gap: spacing.s, padding: spacing.m },
  link: { alignSelf: 'flex-start', textDecorationLine: 'underline' },
  button: { margin: spacing.m },
}));
