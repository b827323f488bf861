/*
 * Stacks the warnings about whatever may keep messages from coming: `isRobinsonMail`, missing
 * targeting cookies, and a permission that is blocked or denied. The conditions are independent,
 * so none, one or all three may show, in that order. The last two messages also lead to the place
 * where the customer can change things: the consent screen, or the app settings where the platform
 * can open them.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useHasTargettingCookiesEnabled } from '@/identity/consent/useCookies';
import { canOpenAppSettings, openAppSettings } from '@/platform/appSettings';
import { Icon } from '@/theme/icons/Icon';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import { Text } from '@/ui/text/Text';
import { RobinsonBanner } from '../doNotMail/RobinsonBanner';
import { useRobinson } from '../doNotMail/useRobinson';
import { useNotificationPermissions } from '../notifications/useNotificationPermissions';

/** All that stands between the customer and the messages chosen below. */
export function NotificationsHeader() {
  const { isRobinsonMail } = useRobinson();
  const hasCookies = useHasTargettingCookiesEnabled();
  // Two flags, one message. Inside `NotificationsGuard` a denied permission brings up the modal in
  // place of its children, so there it is the blocked one that leads to this message.
  const { hasBlockedPermission, hasDeniedPermission } = useNotificationPermissions();
  return (
    <>
      {isRobinsonMail && <RobinsonBanner />}
      {!hasCookies && <BlockedCookiesMessage />}
      {(hasBlockedPermission || hasDeniedPermission) && <BlockedPermissionsMessage />}
    </>
  );
}

/**
 * The row and its button share one handler, so a tap beside the button does the same as a tap on
 * it. The rows in `NotificationsScreen` are disabled by the same cookie check, which makes this
 * the explanation for them.
 */
function BlockedCookiesMessage() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const navigation = useNavigation();
  const openCookies = () => navigation.navigate('PROFILE_PRIVACY_CONSENTS_APP_PREFERENCES');
  return (
    <MessageListItem
      iconSource="FunctionalWarningCircle"
      iconColor={colors.colorNeutral800}
      title={t('Profile.Settings.Notifications.BlockedByCookies.Title')}
      buttonTitle={t('Profile.Settings.Notifications.BlockedByCookies.Action')}
      onPressButton={openCookies}
      onPress={openCookies}
      backgroundColor={colors.colorNeutral200}
    />
  );
}

/**
 * `canOpenAppSettings` decides between a button and a plain sentence. In a browser that can't open
 * settings from here, the text has to tell the customer what to do instead.
 */
function BlockedPermissionsMessage() {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  // The background depends on `isDark`, so it is worked out while rendering and laid over
  // `styles.message`; the rest of the layout stays in the style sheet.
  const { colorPrimary100, colorPrimary500 } = theme.colors;
  return (
    <View style={[styles.message, { backgroundColor: shadeInDark(colorPrimary100, isDark) }]}>
      <Icon source="FunctionalWarningCircleFilled" color={colorPrimary500} />
      <View style={styles.texts}>
        <Text.Body medium>{t('Profile.Settings.Notifications.BlockedPermissions.Title')}</Text.Body>
        <Text.Body>{t('Profile.Settings.Notifications.BlockedPermissions.Subtitle')}</Text.Body>
        {canOpenAppSettings ? (
          <Button.Primary
            title={t('Profile.Settings.Notifications.BlockedPermissions.PrimaryButton')}
            testID="goToSettings"
            onPress={() => void openAppSettings()}
          />
        ) : (
          <Text.Body>{t('Profile.Settings.Notifications.BlockedPermissions.InBrowser')}</Text.Body>
        )}
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the icon leaves, so long translations wrap instead of
 * pushing out of the row.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  message: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1, gap: spacing.s },
}));
