/*
 * Composes the profile tab as one scrolling page, from the header down to the version.
 * Registration decides whether the featured rows and the logout row are there, and an unconfirmed
 * email address adds a banner under the header. Beside the layout, the screen sets up its
 * navigation buttons and an offline toast through hooks.
 */
import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { isYes } from '@/app/cache/answer';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import { useProfileNavigationButtons } from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useToast } from '@/ui/toasts/useToast';
import { ConfirmEmailBanner } from '../components/ConfirmEmailBanner';
import { useIsEmailConfirmed } from '../data/useIsEmailConfirmed';
import { useIsUserProfileComplete } from '../data/useIsUserProfileComplete';
import { FeaturedItems } from './FeaturedItems';
import { LogoutItem } from './LogoutItem';
import { ProfileHeader } from './ProfileHeader';
import { ProfileTools } from './ProfileTools';
import { VersionInfo } from './VersionInfo';
import { YeltoItems } from './YeltoItems';

/** Everything about the customer that isn't shopping. */
export function ProfileScreen() {
  const { styles } = useThemedStyles(themedStyles);
  // Held by both the ScrollView and useScrollToTop: without it, a press on the tab that is already
  // active couldn't bring the page back to its top.
  const page = useRef<ScrollViewInstance>(null);
  const isRegistered = useIsUserRegistered();
  const isEmailConfirmed = useIsEmailConfirmed();
  useScrollToTop(page);
  // Only a yes counts here, while ProfileHeader changes its look only on a no. An answer that is
  // neither gives false to the buttons and still shows the user's header.
  useProfileNavigationButtons(isYes(useIsUserProfileComplete()));
  useOfflineNotice();
  return (
    <ScrollView
      ref={page}
      testID={makeTestID('profileScrollView')}
      style={styles.page}
      contentContainerStyle={COLUMN}
    >
      <ProfileHeader />
      {!isEmailConfirmed && (
        <View style={styles.banner}>
          <ConfirmEmailBanner />
        </View>
      )}
      {isRegistered && <FeaturedItems />}
      <ProfileTools />
      <YeltoItems />
      {isRegistered && <LogoutItem />}
      <VersionInfo />
    </ScrollView>
  );
}

/** Much of what is behind the rows needs the internet. */
function useOfflineNotice() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showToast } = useToast();
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  useEffect(() => {
    // Focus is read when the effect runs, not followed. The effect runs on mount and when a
    // dependency changes, so losing the connection while another screen has the focus shows no
    // toast from here. Coming back online runs it too, and it ends at this line.
    if (!isOffline || !navigation.isFocused()) return;
    showToast({
      text: t('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'),
      tracking: { topic: "you're disconnected from the internet" },
    });
  }, [isOffline, navigation, showToast, t]);
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  banner: { padding: spacing.m, backgroundColor: colors.colorNeutral100 },
}));
