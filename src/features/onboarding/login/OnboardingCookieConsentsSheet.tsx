/*
 * Asks about cookies in a bottom sheet, with three ways on: accept all, accept only the necessary
 * ones, or look at the settings. The first two hand the policy list to the cookie actions, the
 * third leaves the rest to the caller. No button closes the sheet by itself:
 * `useOnboardingCookieConsentsSheet` takes it back when a choice has been made or the screen has
 * lost its focus.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useCookieActions } from '@/identity/consent/useCookies';
import useCookieConsents from '@/identity/consent/useCookieConsents';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

export function OnboardingCookieConsentsSheet({
  onCheckSettings,
}: {
  /**
   * Records no choice. The customer who returns from the settings without one is asked again.
   */
  onCheckSettings: () => void;
}) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The list may come while the question is already there.
  const { policies } = useCookieConsents({ withUserFeedback: false });
  // The press handlers are made anew on each render, so a press passes on `policies` as it stands
  // then, even if the list arrived after the sheet had opened.
  const { acceptAllCookieConsents, acceptOnlyNecessaryCookieConsents } = useCookieActions();
  return (
    <View style={styles.sheet}>
      <View style={styles.texts}>
        <Text.Header4 style={styles.centred}>
          {t('Onboarding.CookieSettings.CookieConsentsModal.HeroMessage')}
        </Text.Header4>
        <Text.Body style={[styles.centred, styles.body]}>
          {t('Onboarding.CookieSettings.CookieConsentsModal.BodyCopy')}
        </Text.Body>
      </View>
      <Button.Primary
        title={t('Onboarding.CookieSettings.CookieConsentsModal.PrimaryButton')}
        testID={makeTestID('acceptAllCookieConsentsButton')}
        onPress={() => acceptAllCookieConsents(policies)}
      />
      <Button.Secondary
        title={t('Onboarding.CookieSettings.CookieConsentsModal.SecondaryButton')}
        testID={makeTestID('acceptNecessaryCookieConsentsButton')}
        onPress={() => acceptOnlyNecessaryCookieConsents(policies)}
      />
      <Button.Tertiary
        title={t('Onboarding.CookieSettings.CookieConsentsModal.TertiaryButton')}
        testID={makeTestID('onCheckSettingsButton')}
        titleStyle={styles.muted}
        onPress={onCheckSettings}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  sheet: { gap: spacing.s, padding: spacing.l, paddingBottom: spacing.m },
  texts: { gap: spacing.s, marginBottom: spacing.m },
  centred: { textAlign: 'center' },
  body: { color: colors.colorNeutral700 },
  muted: { color: colors.colorNeutral700 },
}));
