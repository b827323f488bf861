import { useState } from 'react';
import { View } from 'react-native';
import type { LanguageType } from '@/api/schema/enums';
import { useInvalidateLanguageAwareQueries } from '@/app/cache/useInvalidateLanguageAwareQueries';
import { SUPPORTED_APP_LANGUAGES } from '@/app/language/supportedLanguages';
import { updateAppLanguage } from '@/app/language/updateAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { colorWithOpacity } from '@/theme/colorWithOpacity';
import { Metrics } from '@/theme/metrics';
import { yeltoColors } from '@/theme/palettes';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

export function OnboardingLanguageSelection() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { loadingLanguage, choose } = useLanguageChoice();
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
          loading={language === loadingLanguage}
          onPress={() => void choose(language)}
        />
      ))}
    </View>
  );
}

/** On a slow connection the texts take a moment. */
function useLanguageChoice() {
  const [loadingLanguage, setLoadingLanguage] = useState<LanguageType>();
  const invalidateLanguageAwareQueries = useInvalidateLanguageAwareQueries();
  const choose = async (language: LanguageType) => {
    setLoadingLanguage(language);
    // What was fetched at the start came in the default language.
    await updateAppLanguage(language, () => void invalidateLanguageAwareQueries());
    setLoadingLanguage(undefined);
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: language selection',
      interaction_details1: language,
      interaction_details2: 'login screen',
    });
  };
  return { loadingLanguage, choose };
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, spacing }) => ({
  choices: { gap: spacing.sm },
  // The picture behind it is light in both schemes.
  prompt: {
    alignSelf: 'center',
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.l,
    color: yeltoColors.colorNeutral700,
    textAlign: 'center',
    // The people in it stand there on low screens.
    ...(Metrics.isSmallScreen && { backgroundColor: colorWithOpacity(yeltoColors.white, 0.85) }),
  },
  title: { color: yeltoColors.colorPrimary700 },
  button: { backgroundColor: yeltoColors.white, ...Shadows.shadowButton },
}));
