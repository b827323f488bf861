/*
 * Shows the switches of one category and saves each change at once. The category comes from the
 * route, not from a prop, so this only works on a screen that was opened with a `categoryCode`;
 * `PushNotificationsScreen` renders it on its own route too. It keeps no state: a switch shows
 * what `usePreferenceSet` delivers, and a toggle only sends the opposite value.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList } from 'react-native';
import { PreferenceSets } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { usePreferenceSet } from '../../data/usePreferenceSet';
import { useUpdatePreference } from '../../data/useUpdatePreference';

/**
 * `LegacyNotificationsScreen` opens both legacy routes with the same parameters, so the type of
 * the in-app one serves here for both.
 */
type LegacyCategoryRoute = RouteProp<
  Pick<ScreenParameters, 'PROFILE_SETTINGS_LEGACY_NOTIFICATIONS_INAPP'>
>;

/** What messages of the category that was chosen may be about. */
export function NotificationsFlatList() {
  const { styles } = useThemedStyles(themedStyles);
  const { categoryCode } = useRoute<LegacyCategoryRoute>().params;
  // `preferences` decides between the list and the failure state, while `preferenceSetCategory`
  // fills the rows. If only the latter is missing, the list is empty and no retry is offered.
  const { preferences, preferenceSetCategory, isLoading, refetch } = usePreferenceSet(
    PreferenceSets.Notifications,
    categoryCode,
  );
  // A `checked` that is null or undefined is drawn as off, and its negation sends true, so the
  // first toggle switches it on.
  const updatePreference = useUpdatePreference(PreferenceSets.Notifications);
  return (
    <Offline.State>
      {isLoading ? (
        <ActivityIndicator />
      ) : preferences ? (
        <FlatList
          data={preferenceSetCategory ?? undefined}
          keyExtractor={({ id }) => id}
          renderItem={({ item: { id, title, description, checked } }) => (
            <ChoiceListItem
              bottomDivider
              title={title ?? ''}
              subtitle={description ?? undefined}
              isOn={checked ?? false}
              onToggle={() => updatePreference({ id, value: !checked, title: title ?? '' })}
            />
          )}
          testID={makeTestID('notificationsList')}
          style={styles.page}
          contentContainerStyle={COLUMN}
        />
      ) : (
        <FailureState onRetry={refetch} />
      )}
    </Offline.State>
  );
}

/**
 * The background belongs to the list itself and `COLUMN` to its content, so the colour fills the
 * page around the column.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
