import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

type Props = {
  onAcceptAllCookies: () => void;
  onAcceptNecessaryCookies: () => void;
  onCheckSettings: () => void;
};

export function OnboardingCookieConsentsSheet({
  onAcceptAllCookies,
  onAcceptNecessaryCookies,
  onCheckSettings,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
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
        onPress={onAcceptAllCookies}
      />
      <Button.Secondary
        title={t('Onboarding.CookieSettings.CookieConsentsModal.SecondaryButton')}
        testID={makeTestID('acceptNecessaryCookieConsentsButton')}
        onPress={onAcceptNecessaryCookies}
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
