/*
 * Offers the supported app languages as a radio list and applies a pressed one without a separate
 * save step. The screen draws from useLanguageChoice, which puts a just-pressed language ahead of
 * the one the app reports, so the mark moves before the texts have changed. A press marks the
 * language, waits for the update, drops the mark and then reports the change.
 */
import { useState } from 'react';
import type { LanguageType } from '@/api/schema/enums';
import { useInvalidateLanguageAwareQueries } from '@/app/cache/useInvalidateLanguageAwareQueries';
import { SUPPORTED_APP_LANGUAGES } from '@/app/language/supportedLanguages';
import { updateAppLanguage } from '@/app/language/updateAppLanguage';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ChoiceItem } from './ChoiceItem';
import { trackChangeLanguageEvent } from './settingsEvents';

/** The language of the app. It changes at once, under the customer's eyes. */
export function LanguageScreen() {
  const { t } = useTranslation();
  const { shownLanguage, choose } = useLanguageChoice();
  return (
    <MenuPage>
      <RadioGroup
        actsAtOnce
        label={t('Profile.Settings.Language.FeatureTitle')}
        testID={makeTestID('languageView')}
      >
        {SUPPORTED_APP_LANGUAGES.map((language) => {
          // The translated title also ends the row's testID, so these IDs change with the language
          // on screen.
          const title = t(`Profile.Settings.Language.LabelCheckbox.${language}`);
          return (
            <ChoiceItem
              key={language}
              title={title}
              isSelected={language === shownLanguage}
              testID={`languageChoiceListItem_${title}`}
              buttonTestID="languageListItemSelected"
              onSelect={() => void choose(language)}
            />
          );
        })}
      </RadioGroup>
    </MenuPage>
  );
}

function useLanguageChoice() {
  const { appLanguage } = useAppLanguage();
  // On a slow connection the texts take a moment.
  const [pending, setPending] = useState<LanguageType>();
  const invalidateLanguageAwareQueries = useInvalidateLanguageAwareQueries();
  const choose = async (language: LanguageType) => {
    setPending(language);
    await updateAppLanguage(language, () => void invalidateLanguageAwareQueries());
    // Another press may have come while this one waited. Press one language and then a second:
    // when the first update ends, latest is the second and stays; when the second ends, it becomes
    // undefined and appLanguage shows again.
    setPending((latest) => (latest === language ? undefined : latest));
    trackChangeLanguageEvent({ language });
  };
  return { shownLanguage: pending ?? appLanguage, choose };
}
