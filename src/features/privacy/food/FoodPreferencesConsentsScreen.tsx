/*
 * Shows the consents for using the customer's food preferences, behind two guards, and a link to
 * the preferences themselves. Switching a consent first asks the server whether any other is
 * given, because the first and the last consent are special: the first leads to choosing
 * preferences, and the last takes the preferences with it. The rest are sent as plain changes.
 * Each row's switch runs through one shared queue and gets back whether its consent was changed
 * here.
 */
import { useNavigation } from '@react-navigation/native';
import { PreferenceSets } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Divider } from '@/ui/lists/Divider';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { usePreferenceSet } from '../data/usePreferenceSet';
import { setFoodConsents } from './data/consentChanges';
import { useConsents } from './data/useConsents';
import { useResetPreferencesAndConsents } from './data/useResetPreferencesAndConsents';
import { FoodPreferencesConsentsItem } from './FoodPreferencesConsentsItem';
import { areAnyOtherConsentsChecked, type Consent, summarize } from './foodRules';
import { useFoodPreferenceConsentSheets } from './sheets/useFoodPreferenceConsentSheets';
import { useInTurn } from './useInTurn';

/**
 * The guard for registration is the outer one, so its texts come before those about confirmation.
 * The hooks of the screen run only once both guards render their children.
 */
export function GuardedFoodPreferencesConsentsScreen() {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t(
        'Profile.Privacy.Consents.UnauthorizedState.ConsentsFoodPreferences.Unregistered.HeroMessage',
      )}
      description={t(
        'Profile.Privacy.Consents.UnauthorizedState.ConsentsFoodPreferences.Unregistered.BodyCopy',
      )}
    >
      <UnconfirmedGuard
        title={t(
          'Profile.Privacy.Consents.UnauthorizedState.ConsentsFoodPreferences.Unconfirmed.HeroMessage',
        )}
        description={t(
          'Profile.Privacy.Consents.UnauthorizedState.ConsentsFoodPreferences.Unconfirmed.BodyCopy',
        )}
      >
        <FoodPreferencesConsentsScreen />
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
}

/** What the customer's diet may be used for. */
function FoodPreferencesConsentsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { consents, isKnown, isLoading, refetch, askServer } = useConsents();
  const { askQuestion } = useFoodPreferenceConsentSheets();
  const { resetAllConsents, isResetting } = useResetPreferencesAndConsents();

  // One instance serves all rows, as the decision in one toggle depends on the state of the other
  // consents.
  const inTurn = useInTurn();
  // acceptStatus is the state before the switch, so a false or missing one means that the customer
  // wants to give the consent.
  async function toggle({ consentCode, acceptStatus }: Consent) {
    // A function and not a value, because it is called twice and must ask anew each time. With A
    // given and B not, it is true for A and false for B, whose other consent A is given.
    const isOnlyOne = async () => !areAnyOtherConsentsChecked(await askServer(), consentCode);
    if (await isOnlyOne()) {
      // No consent is given so far, so this would be the first. It isn't sent from here, whether
      // or not the customer goes on to choose.
      if (!acceptStatus) {
        // The consent is given there, together with the first preference.
        if (await askQuestion('choosePreferences'))
          navigation.navigate('PROFILE_FOODPREFERENCES', {
            externalCheckedConsentCode: consentCode,
          });
        // False tells the row that its consent hasn't changed, also when the customer has just
        // left for the preferences.
        return false;
      }
      // This would withdraw the last consent. Declining leaves everything as it is.
      if (!(await askQuestion('deletePreferences'))) return false;
      // The question may have stood for long.
      if (await isOnlyOne()) {
        // Still the last one, so everything is reset instead of sending a single change. It isn't
        // awaited, and while it runs isResetting puts an indicator in place of the list.
        void resetAllConsents();
        return false;
      }
    }
    // Reached when another consent is given, either from the start or since the question was
    // asked. In the second case only this consent is withdrawn and the preferences stay. The
    // answer to the change isn't awaited, so true means that it was handed over, not that the
    // server has agreed.
    setFoodConsents({ choices: [{ consentCode, acceptStatus: !acceptStatus }] });
    return true;
  }

  // A reset replaces the whole page. Otherwise loading shows an indicator above the rows, and a
  // failure with a retry shows only if nothing is known and nothing is loading. The link to the
  // preferences stays in each of these cases.
  return (
    <Offline.State>
      {isResetting ? (
        <ActivityIndicator />
      ) : (
        <MenuPage testID={makeTestID('foodPreferencesConsentsScrollView')}>
          <Text.Body style={styles.introduction}>
            {t('Profile.Privacy.Consents.FoodPreferences.BodyCopy')}
          </Text.Body>
          <Divider />
          {isLoading && <ActivityIndicator style={styles.introduction} />}
          {!isKnown && !isLoading && <FailureState isPage={false} onRetry={refetch} />}
          {consents.map((consent) => (
            <FoodPreferencesConsentsItem
              key={consent.consentCode}
              item={consent}
              onItemUpdated={(item) => inTurn(() => toggle(item))}
            />
          ))}
          <SectionHeader title={t('Profile.Privacy.Consents.FoodPreferences.SectionBreak')} />
          <PreferencesItem />
        </MenuPage>
      )}
    </Offline.State>
  );
}

/**
 * Opens the food preferences without a consent to give, unlike the navigation from a first
 * consent, and shows a summary of what is chosen.
 */
function PreferencesItem() {
  const { t } = useTranslation();
  const { theme } = useThemedStyles();
  const navigation = useNavigation();
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // No category is named, as the summary covers the whole set. A failed or empty load is reported
  // to the customer from here.
  const { preferences } = usePreferenceSet(PreferenceSets.Lifestyle);
  // An empty summary leaves out the subtitle, so that no blank line stands under the title.
  const summary = summarize(preferences);
  const title = t('Profile.Privacy.Consents.FoodPreferences.MenuCardTitle.FoodPreferences');
  return (
    <ListItem
      accessibilityLabel={title}
      accessibilityHint={t(
        'accessibility:Profile.Privacy.Consents.FoodPreferences.AccessibilityHint',
      )}
      onPress={() => navigation.navigate('PROFILE_FOODPREFERENCES')}
    >
      <ListItem.Icon source="FunctionalLifestylePreferences" color={theme.colors.colorPrimary500} />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        {summary !== '' && (
          <ListItem.Subtitle numberOfLines={accessibleNumberOfLines(2)}>
            {summary}
          </ListItem.Subtitle>
        )}
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  introduction: { padding: spacing.m },
}));
