/*
 * Lets the customer pick a sender and go on to its messages, or switch everything at once. The
 * guard stands around it all, so neither the rows nor the switch show while the permission is
 * loading or denied. The rows come from `notificationSets` and lead to one shared route, told
 * apart by its parameters. The switch is a sibling of the `MenuPage`, not a child, so it keeps its
 * place below the rows.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useHasTargettingCookiesEnabled } from '@/identity/consent/useCookies';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { Text } from '@/ui/text/Text';
import { AllNotificationsSwitch } from './AllNotificationsSwitch';
import { notificationSets } from './notificationSets';
import { NotificationsGuard } from './NotificationsGuard';
import { NotificationsHeader } from './NotificationsHeader';

/** Whose messages the customer wants to get. */
export function NotificationsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <NotificationsGuard>
      <MenuPage testID={makeTestID('notificationsScrollView')}>
        <NotificationsHeader />
        <Text.Body style={styles.question}>
          {t('Profile.Settings.Notifications.Subtitle')}
        </Text.Body>
        <NotificationSets />
      </MenuPage>
      <View style={styles.foot}>
        <View style={COLUMN}>
          <AllNotificationsSwitch />
        </View>
      </View>
    </NotificationsGuard>
  );
}

/**
 * Returns a bare array, so each row needs a key, and a category may stand in `notificationSets`
 * only once.
 */
function NotificationSets() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const navigation = useNavigation();
  // Without targeting cookies the rows stay visible but are disabled and lose their chevron.
  // `NotificationsHeader` reads the same hook and says why, so the two have to change together.
  const hasCookies = useHasTargettingCookiesEnabled();
  return notificationSets.map(({ category, icon, name }) => (
    <ListItem
      key={category}
      bottomDivider
      disabled={!hasCookies}
      accessibilityLabel={t(name)}
      onPress={() =>
        navigation.navigate('PROFILE_SETTINGS_NOTIFICATION_CATEGORY', {
          category,
          envBrand: category,
        })
      }
    >
      <ListItem.Icon source={icon} color={colors.colorPrimary500} />
      <ListItem.Content>
        <ListItem.Title>{t(name)}</ListItem.Title>
      </ListItem.Content>
      {hasCookies && <ListItem.Chevron />}
    </ListItem>
  ));
}

/**
 * The foot carries the background on its outer view, so the colour isn't limited to the column
 * that holds the switch.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  question: { padding: spacing.m },
  foot: { backgroundColor: colors.colorNeutral000 },
}));
