import { View } from 'react-native';
import type { LanguageType } from '@/api/schema/enums';
import { SUPPORTED_APP_LANGUAGES } from '@/app/language/supportedLanguages';
import { updateAppLanguage } from '@/app/language/updateAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { yeltoColors } from '@/theme/palettes';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

export function OnboardingLanguageSelection() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.choices}>
      <Text.Header5 aria-level={1} style={styles.prompt}>
        {t('Onboarding.Language.BodyCopy')}
      </Text.Header5>
      {SUPPORTED_APP_LANGUAGES.map((language) => (
        <Button.Secondary
          key={language}
          title={t(`Onboarding.Language.SecondaryButton.${language}`)}
          testID={makeTestID(`select${language}Button`)}
          titleStyle={styles.title}
          buttonStyle={styles.button}
          onPress={() => void choose(language)}
        />
      ))}
    </View>
  );
}

const choose = async (language: LanguageType) => {
  await updateAppLanguage(language);
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: language selection',
    interaction_details1: language,
    interaction_details2: 'login screen',
  });
};

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  choices: { gap: spacing.sm },
  // The picture behind it is light in both schemes.
  prompt: { color: yeltoColors.colorNeutral700, marginBottom: spacing.s, textAlign: 'center' },
  title: { color: yeltoColors.colorPrimary700 },
  button: { backgroundColor: yeltoColors.white, ...Shadows.shadowButton },
}));
