import { useEffect } from 'react';
import { View } from 'react-native';
import { useSignOut } from '@/app/store/reset/useSignOut';
import { FeatureSplashCheck } from '@/features/privacy/splash/FeatureSplashCheck';
import { useMandatoryDataCheck } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { prefetchScreens } from '@/navigation/prefetch';
import { useNavigateToInApp } from '@/navigation/useNavigateToInApp';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { useLoadingTimeout } from '@/ui/states/useLoadingTimeout';

/** Shown between signing in and the tabs, while the customer's data arrives. */
export function BootScreen() {
  const { hasTimedOut, LoadingComponent } = useLoadingTimeout();
  const { handleResetNavigationToInApp } = useNavigateToInApp();
  useMandatoryDataCheck();
  useEffect(() => prefetchScreens(['LOGGED_IN_APP_NAVIGATOR']), []);

  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.screen, hasTimedOut && styles.failed]}>
      <LoadingComponent loadingStep="profile" />
      <FeatureSplashCheck />
      {hasTimedOut && <WaysOut onRetry={handleResetNavigationToInApp} />}
    </View>
  );
}

/** Without them the customer would be stuck here. */
function WaysOut({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { signOut, isLeaving } = useSignOut();
  return (
    <View style={styles.buttons}>
      <Button.Primary
        title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
        onPress={onRetry}
      />
      <Button.Tertiary
        title={t('Profile.MenuCardTitle.Logout')}
        loading={isLeaving}
        onPress={signOut}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  // As the screens before and after it: nothing flashes.
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  // As the error above the buttons.
  failed: { backgroundColor: colors.colorNeutral100 },
  buttons: { gap: spacing.s, padding: spacing.m },
}));
