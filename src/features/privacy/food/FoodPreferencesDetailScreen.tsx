/*
 * Lists the preferences of one category and lets the customer tick them. The route brings the
 * category's code and texts, `usePreferenceSet` and `useConsents` bring the data, and
 * `useFoodPreferenceToggle` receives both, along with the sheets and the reset, and hands back the
 * `toggle` that the rows call. While at least one consent is on, a banner above the rows leads to
 * the screen where consents are managed.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { PreferenceSets } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Divider } from '@/ui/lists/Divider';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { usePreferenceSet } from '../data/usePreferenceSet';
import { useConsents } from './data/useConsents';
import { useResetPreferencesAndConsents } from './data/useResetPreferencesAndConsents';
import { FoodPreferencesListItem } from './FoodPreferencesListItem';
import { useFoodPreferenceConsentSheets } from './sheets/useFoodPreferenceConsentSheets';
import { useFoodPreferenceToggle } from './useFoodPreferenceToggle';

/**
 * Picking the one route out of `ScreenParameters` gives `params` exactly that route's type.
 */
type CategoryRoute = RouteProp<
  Pick<ScreenParameters, 'PROFILE_FOODPREFERENCES_DETAIL'>,
  'PROFILE_FOODPREFERENCES_DETAIL'
>;

/** The preferences of one category. */
export function FoodPreferencesDetailScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<CategoryRoute>();
  // `useForgetConsent` sets `externalCheckedConsentCode` to undefined in the route's parameters as
  // soon as a reset starts. It has to be read from there on each render: a copy in state would
  // hold on to the consent that is being taken back.
  const { categoryCode, categoryLabel, categoryDescription, externalCheckedConsentCode } = params;
  useNavTitle(categoryLabel ?? '');
  // The memo keeps the same object until the description changes, so a render alone doesn't hand
  // the header new options.
  useNavHeader(useMemo(() => ({ subtitle: categoryDescription ?? '' }), [categoryDescription]));

  const set = usePreferenceSet(PreferenceSets.Lifestyle, categoryCode);
  // `preferences` decides between failure and list, while the rows come from
  // `preferenceSetCategory`. When that one is missing, the page stands without rows.
  const { preferences, preferenceSetCategory, isLoading, refetch } = set;
  const consents = useConsents();
  // The category code ends up in the analytics events that are sent when a description sheet opens
  // and closes.
  const sheets = useFoodPreferenceConsentSheets(categoryCode);
  const { resetAllConsents, isResetting } = useResetPreferencesAndConsents();
  const { toggle, askAgain } = useFoodPreferenceToggle({
    set,
    consents,
    sheets,
    externalCheckedConsentCode,
    // The promise can be dropped because `resetAllConsents` catches a refusal itself and reports
    // progress through `isResetting`.
    reset: () => void resetAllConsents(),
  });
  const openConsents = () => {
    askAgain();
    navigation.navigate('PROFILE_PRIVACY_CONSENTS_FOOD_PREFERENCES');
  };
  // This has to come before the check for missing preferences, or a first load would show as a
  // failure. During a reset it also takes the rows away, so that nothing can be ticked while
  // everything is being wiped. Consents that couldn't be loaded don't block the page: the list is
  // then empty and the banner stays away.
  if (isResetting || isLoading || consents.isLoading) return <ActivityIndicator />;
  return (
    <Offline.State>
      {!preferences ? (
        <FailureState onRetry={refetch} />
      ) : (
        <MenuPage testID={makeTestID('PreferenceList')}>
          {consents.consents.some(({ acceptStatus }) => acceptStatus) && (
            <ConsentBanner onPress={openConsents} />
          )}
          {preferenceSetCategory?.map((preference) => (
            <FoodPreferencesListItem
              key={preference.id}
              item={preference}
              onMoreInfoPressed={() => sheets.showDescriptionSheet(preference)}
              onSelectItem={toggle}
            />
          ))}
        </MenuPage>
      )}
    </Offline.State>
  );
}

function ConsentBanner({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.banner}>
        <Text.Body>
          {t('Profile.ManageProfile.Preferences.FoodPreferencesDetail.BannerBodyCopy')}
        </Text.Body>
        <Text.Body medium style={styles.link}>
          {t('Profile.ManageProfile.Preferences.FoodPreferencesDetail.BannerTextLink')}
        </Text.Body>
      </Pressable>
      <Divider />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: { gap: spacing.xs, padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  link: { textDecorationLine: 'underline' },
}));
