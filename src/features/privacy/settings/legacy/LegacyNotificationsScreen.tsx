/*
 * Lists those notification categories from the server that the app has a screen for. The outer
 * component sets the subtitle of the header and puts the e-mail guard and the offline state around
 * the list; `Categories` loads the preference set and draws the rows in the order it arrives. A
 * tap passes the code and label on as route parameters, and `NotificationsFlatList` later reads
 * the code from there to load its choices.
 */
import { useNavigation } from '@react-navigation/native';
import { PreferenceSets } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { useMemo } from 'react';
import { usePreferenceSet } from '../../data/usePreferenceSet';
import { legacyNotificationSets } from '../notificationSets';
import { ConfirmedEmailGuard } from '../NotificationsGuard';

/** The older settings: messages by the way they come. */
export function LegacyNotificationsScreen() {
  const { t } = useTranslation();
  const subtitle = t('Profile.Settings.Notifications.FeatureSubtitle');
  // The memo keeps the options the same object until the subtitle changes, for instance with the
  // language. A new object at each render could make the header update again and again.
  useNavHeader(useMemo(() => ({ subtitle }), [subtitle]));
  return (
    <ConfirmedEmailGuard>
      <Offline.State>
        <Categories />
      </Offline.State>
    </ConfirmedEmailGuard>
  );
}

/**
 * Looks at own keys only, so a code such as "toString" isn't found by way of the prototype. The
 * type predicate is what allows the typed lookup further down.
 */
const hasScreen = (code: string): code is keyof typeof legacyNotificationSets =>
  Object.hasOwn(legacyNotificationSets, code);

/**
 * Loading belongs to this inner component, so it starts when the list is mounted and not already
 * with the screen.
 */
function Categories() {
  const { theme } = useThemedStyles();
  const navigation = useNavigation();
  const { preferences, isFetching, refetch } = usePreferenceSet(PreferenceSets.Notifications);
  // Checked before the data, so the spinner replaces even preferences that are already there.
  // `NotificationsFlatList` goes by `isLoading` instead.
  if (isFetching) return <ActivityIndicator />;
  // Only missing preferences count as a failure. An empty array is truthy and gives an empty page
  // without a retry.
  if (!preferences) return <FailureState onRetry={refetch} />;
  return (
    <MenuPage testID={makeTestID('notificationsScrollView')}>
      {preferences.map(({ categoryCode, categoryLabel, categoryDescription }) => {
        // Skips entries without a code or without a screen: of CAT_PUSH_NOTIFICATION and a code
        // that `legacyNotificationSets` doesn't list, only the first becomes a row. The check must
        // come before the lookup, which would otherwise give undefined and throw when taken apart.
        if (!categoryCode || !hasScreen(categoryCode)) return null;
        const { icon, screen } = legacyNotificationSets[categoryCode];
        return (
          <ListItem
            key={categoryCode}
            bottomDivider
            accessibilityLabel={categoryLabel ?? ''}
            accessibilityHint={categoryDescription ?? ''}
            onPress={() => navigation.navigate(screen, { categoryCode, categoryLabel })}
          >
            <ListItem.Icon source={icon} color={theme.colors.colorPrimary500} />
            <ListItem.Content>
              <ListItem.Title>{categoryLabel}</ListItem.Title>
              {categoryDescription && <ListItem.Subtitle>{categoryDescription}</ListItem.Subtitle>}
            </ListItem.Content>
            <ListItem.Chevron />
          </ListItem>
        );
      })}
    </MenuPage>
  );
}
