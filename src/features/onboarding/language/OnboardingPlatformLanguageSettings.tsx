import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { openAppSettings } from '@/platform/appSettings';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

/** Where the system keeps a language for each app, the choice is made there. */
export function OnboardingPlatformLanguageSettings() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.card}>
      <Text.Body style={styles.text}>{t('Onboarding.Language.PlatformSettings.Body')}</Text.Body>
      <Button.Secondary
        title={t('Onboarding.Language.PlatformSettings.Button')}
        testID={makeTestID('appSettings')}
        onPress={() => void openAppSettings()}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  card: {
    gap: spacing.m,
    padding: spacing.l,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowCard,
  },
  text: { color: colors.colorNeutral700, textAlign: 'center' },
}));
