/*
 * Adds the preference rows to the account menu, each behind its own feature flag. `FLAGS` names
 * those flags once more, so that the component knows beforehand whether any is on; with none it
 * draws nothing, not even the strip above the rows. Two rows are components of their own because
 * they read more state: the store row shows only for who has a preferred store, and the
 * notifications row chooses between two routes and carries a tag until it is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useStore } from '@/app/store/useStore';
import { useUiActions } from '@/app/store/useUi';
import { useDKMPreferredStore } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useSwitchedOn } from '@/navigation/useSwitchedOn';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MenuItem } from '@/ui/lists/MenuItem';

/**
 * Has to name the same flags as the `FeatureFlag` elements below. If `newsletters` were missing
 * here and were the only one switched on, the list would count as empty and its row would never
 * appear.
 */
const FLAGS = [
  { flag: 'foodPreferences' },
  { flag: 'dkm' },
  { flag: 'newsletters' },
  { flag: 'notificationSettings' },
  { flag: 'digitalReceiptsPreferences' },
] as const;

/** What the customer likes to eat, where they shop, and how they want to hear from us: apart from the account. */
export function PreferenceItems() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // `useSwitchedOn` stands in a condition, yet it runs on every render and before the early
  // return, so the order of the hooks stays the same.
  const navigation = useNavigation();
  // In France there are none yet.
  if (useSwitchedOn(FLAGS).length === 0) return null;
  return (
    <>
      <View style={styles.gap} />
      <FeatureFlag flag="foodPreferences">
        <MenuItem
          icon="FunctionalLifestylePreferences"
          title={t('Profile.ManageProfile.MenuCardTitle.FoodPreferences')}
          accessibilityHint={t('Profile.ManageProfile.MenuCardSubtitle.FoodPreferences')}
          testID="foodPreferencesListItem"
          onPress={() => navigation.navigate('PROFILE_FOODPREFERENCES')}
        />
      </FeatureFlag>
      <FeatureFlag flag="dkm">
        <PreferredStoreItem />
      </FeatureFlag>
      <FeatureFlag flag="newsletters">
        <MenuItem
          icon="FunctionalCommunications"
          title={t('Profile.ManageProfile.MenuCardTitle.Communications')}
          accessibilityHint={t('Profile.ManageProfile.MenuCardSubtitle.Communications')}
          testID="communicationsListItem"
          onPress={() => navigation.navigate('NEWSLETTER_NAVIGATOR')}
        />
      </FeatureFlag>
      <FeatureFlag flag="notificationSettings">
        <NotificationsItem />
      </FeatureFlag>
      <FeatureFlag flag="digitalReceiptsPreferences">
        <MenuItem
          icon="ToolsDigitalReceipt"
          title={t('Profile.Settings.MenuCardTitle.DigitalPreferences')}
          accessibilityHint={t(
            'accessibility:Profile.Settings.MenuCardTitle.AccessibilityHint.DigitalPreferences',
          )}
          testID="DigitalReceiptsAndWarrantiesListItem"
          onPress={() => navigation.navigate('PROFILE_DIGITAL_PREFERENCES')}
        />
      </FeatureFlag>
    </>
  );
}

function PreferredStoreItem() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Read in here and not in `PreferenceItems`, so it is asked only when the row is mounted.
  const { hasPreferredStore } = useDKMPreferredStore();
  // A false value draws nothing, so a customer without a preferred store doesn't see the row at
  // all.
  return (
    hasPreferredStore && (
      <MenuItem
        icon="FunctionalShops"
        title={t('Profile.ManageProfile.MenuCardTitle.PreferredStore')}
        accessibilityHint="Harvel"
        testID="preferredStoreListItem"
        onPress={() => navigation.navigate('PROFILE_PREFERRED_STORE')}
      />
    )
  );
}

function NotificationsItem() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Lives in the app's store and not in this component, so it outlasts the screen.
  const isNew = useStore((state) => state.showNotificationsBadge);
  const { setShowNotificationsBadge } = useUiActions();
  // A flag is read with a hook, so the route is chosen while drawing and not at the press.
  const route = useFeatureFlag('newNotificationsScreen')
    ? 'PROFILE_SETTINGS_NOTIFICATIONS'
    : 'PROFILE_SETTINGS_LEGACY_NOTIFICATIONS';
  const open = () => {
    // Cleared with the press itself, whichever of the two screens opens, so the tag is gone when
    // the customer comes back.
    setShowNotificationsBadge(false);
    navigation.navigate(route);
  };
  return (
    <MenuItem
      icon="FunctionalNotifications"
      title={t('Profile.Settings.MenuCardTitle.Notifications')}
      tag={isNew ? t('BottomNavTab.Badge.New') : undefined}
      accessibilityHint={t(
        'accessibility:Profile.Settings.MenuCardTitle.AccessibilityHint.Notifications',
      )}
      testID="notificationsListItem"
      onPress={open}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  gap: { height: spacing.s, backgroundColor: colors.colorNeutral100 },
}));
