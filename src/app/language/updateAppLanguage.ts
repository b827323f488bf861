import { showLanguage } from '@/i18n/engine';
import { useStore } from '../store/useStore';
import { DEFAULT_APP_LANGUAGE, isLanguageSupported } from './supportedLanguages';

/** The user's choice of language: shown, and kept for the next start. */
export const updateAppLanguage = async (code: string) => {
  const language = isLanguageSupported(code) ? code : DEFAULT_APP_LANGUAGE;
  const { setPreferredLanguage, setUserError } = useStore.getState();
  try {
    await showLanguage(language);
  } catch (error) {
    setUserError({ error, retryAction: () => void updateAppLanguage(language) });
    return;
  }
  setPreferredLanguage(language);
};
