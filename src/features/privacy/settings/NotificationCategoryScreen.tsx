import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { FlatList } from 'react-native';
import { isYes } from '@/app/cache/answer';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { useCommunicationPreferences } from '../data/useCommunicationPreferences';
import { useUpdateCommunicationPreference } from '../data/useUpdateCommunicationPreference';
import { useRobinsonUser } from '../doNotMail/useRobinsonUser';
import { notificationSets } from './notificationSets';
import { NotificationsGuard } from './NotificationsGuard';
import { NotificationsHeader } from './NotificationsHeader';

type CategoryRoute = RouteProp<
  Pick<ScreenParameters, 'PROFILE_SETTINGS_NOTIFICATION_CATEGORY'>,
  'PROFILE_SETTINGS_NOTIFICATION_CATEGORY'
>;

/** What one sender may write about. */
export function NotificationCategoryScreen() {
  const { t } = useTranslation();
  const { category } = useRoute<CategoryRoute>().params;
  const set = notificationSets.find((each) => each.category === category);
  useNavTitle(set ? t(set.name) : '');
  useNavHeader(useMemo(() => ({ iconSource: set?.icon, navHeaderIconSize: 32 }), [set]));
  return (
    <NotificationsGuard>
      <Preferences category={category} />
    </NotificationsGuard>
  );
}

function Preferences({ category }: CategoryRoute['params']) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { preferences, isLoading, isKnown, refetch } = useCommunicationPreferences({
    preferenceCategories: [category],
  });
  const updatePreference = useUpdateCommunicationPreference();
  const robinson = useRobinsonUser();
  if (isLoading || robinson.is === 'unknown') return <ActivityIndicator />;
  if (!isKnown || robinson.is === 'failed')
    return (
      <Offline.State>
        <FailureState onRetry={refetch} />
      </Offline.State>
    );

  return (
    <FlatList
      data={preferences}
      keyExtractor={({ type }) => type}
      ListHeaderComponent={NotificationsHeader}
      renderItem={({ item: { type, label, isChecked } }) => (
        <ChoiceListItem
          bottomDivider
          title={label ?? ''}
          subtitle={t(
            `Profile.Settings.NotificationCategory.${type.toLowerCase() as Lowercase<typeof type>}`,
          )}
          isOn={isChecked ?? false}
          disabled={isYes(robinson)}
          onToggle={() => updatePreference({ type, value: !isChecked, label: label ?? '' })}
        />
      )}
      testID={makeTestID('preferences')}
      style={styles.page}
      contentContainerStyle={COLUMN}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
