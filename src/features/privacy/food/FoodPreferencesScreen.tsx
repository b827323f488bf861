/*
 * Shows the categories of food preferences, each with a summary of what is ticked in it, behind
 * three nested guards. The list is read once for the whole set, and a press on a category hands
 * its code and texts to the detail screen through the route. A consent code that came with this
 * screen's own parameters travels along.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { PreferenceSets } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { StepUpGuard } from '@/identity/guards/StepUpGuard';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { usePreferenceSet } from '../data/usePreferenceSet';
import { type PreferenceCategory, summarize } from './foodRules';

type CategoriesRoute = RouteProp<
  Pick<ScreenParameters, 'PROFILE_FOODPREFERENCES'>,
  'PROFILE_FOODPREFERENCES'
>;

/**
 * The guards apply from the outside in: registration, then confirmation, then step-up. The query
 * sits in the child and not here, so it doesn't start before all three guards have rendered what
 * they enclose. Closing the step-up leaves the screen, as there is nothing to show without it.
 */
export function GuardedFoodPreferencesScreen() {
  const { t } = useTranslation();
  const leave = useLeaveScreen();
  return (
    <UnauthorizedGuard
      title={t('Profile.ManageProfile.UnauthorizedState.FoodPreferences.Unregistered.HeroMessage')}
      description={t(
        'Profile.ManageProfile.UnauthorizedState.FoodPreferences.Unregistered.BodyCopy',
      )}
    >
      <UnconfirmedGuard
        title={t('Profile.ManageProfile.UnauthorizedState.FoodPreferences.Unconfirmed.HeroMessage')}
        description={t(
          'Profile.ManageProfile.UnauthorizedState.FoodPreferences.Unconfirmed.BodyCopy',
        )}
      >
        <StepUpGuard
          title={t('GlobalComponents.StepUpAuth.Modal.Title')}
          description={t('GlobalComponents.StepUpAuth.Modal.Description')}
          onClose={leave}
        >
          <FoodPreferencesScreen />
        </StepUpGuard>
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
}

/** What the customer eats and can't eat, by category. */
function FoodPreferencesScreen() {
  // Without a category code this asks for the whole set; the detail screen passes one to the same
  // hook.
  const { preferences, isFetching, refetch } = usePreferenceSet(PreferenceSets.Lifestyle);
  // Waits for `isFetching`, where the detail screen waits for `isLoading`. As these flags are
  // usually understood, a later refetch replaces the list with the indicator too, so that
  // summaries from before a change aren't shown in the meantime.
  if (isFetching) return <ActivityIndicator />;
  return (
    <Offline.State>
      {!preferences ? (
        <FailureState onRetry={refetch} />
      ) : (
        <MenuPage testID={makeTestID('foodpreferencesScrollView')}>
          {preferences.map((category) => (
            <CategoryItem key={category.categoryCode} category={category} />
          ))}
        </MenuPage>
      )}
    </Offline.State>
  );
}

/**
 * Reads the route itself, so the list needn't pass the consent code down. `params` may be missing
 * when the screen was opened without any, hence the optional access below.
 */
function CategoryItem({ category }: { category: PreferenceCategory }) {
  const { categoryCode, categoryLabel, categoryDescription } = category;
  const navigation = useNavigation();
  const { params } = useRoute<CategoriesRoute>();
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // `summarize` takes a list of categories, so the single one is wrapped. With Vegan and Milk
  // ticked and Nuts not, the result is "Vegan, Milk", which serves as subtitle and as
  // accessibility hint.
  const summary = summarize([category]);
  return (
    <ListItem
      bottomDivider
      accessibilityLabel={categoryLabel ?? ''}
      accessibilityHint={summary}
      onPress={() =>
        navigation.navigate('PROFILE_FOODPREFERENCES_DETAIL', {
          categoryCode,
          categoryLabel,
          categoryDescription,
          externalCheckedConsentCode: params?.externalCheckedConsentCode,
        })
      }
    >
      <ListItem.Content>
        <ListItem.Title>{categoryLabel}</ListItem.Title>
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
