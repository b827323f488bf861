import type { Locale } from 'date-fns';
import { enGB } from 'date-fns/locale/en-GB';
import { fr } from 'date-fns/locale/fr';
import { nlBE } from 'date-fns/locale/nl-BE';
import { LanguageType } from '@/api/schema/enums';
import { getShownLanguage } from '@/i18n/engine';
import { DEFAULT_APP_LANGUAGE, isLanguage } from './supportedLanguages';

const LOCALES: Record<LanguageType, Locale> = { nl: nlBE, fr, en: enGB };
const TAGS: Record<LanguageType, string> = { nl: 'nl-BE', fr: 'fr-BE', en: 'en' };

/** How dates are written in a language. */
export const getLocale = (code: string | undefined) =>
  LOCALES[isLanguage(code) ? code : DEFAULT_APP_LANGUAGE];

/** The form in which outside services want the language. */
export const getLanguageTag = (code: string | undefined) =>
  TAGS[isLanguage(code) ? code : DEFAULT_APP_LANGUAGE];

/** The language on screen; Dutch before there is one, on a French device too. */
export const getLanguageInfo = () => {
  const language = getShownLanguage() ?? LanguageType.Nl;
  return { language, locale: LOCALES[language] };
};
