import { onlineManager } from '@tanstack/react-query';
import { getShownLanguage, showLanguage, translate } from '@/i18n/engine';
import { B2CService } from '@/identity/provider/B2CService';
import { takeNewRelease } from '@/platform/reloadApp';
import { noop } from '../helpers/functions';
import { useStore } from '../store/useStore';
import { DEFAULT_APP_LANGUAGE, isLanguageSupported } from './supportedLanguages';

/**
 * The user's choice of language: shown, kept, and used on the sign-in pages from now on. `onShown` comes after that,
 * also where it takes another try.
 */
export const updateAppLanguage = async (code: string, onShown: () => void = noop) => {
  const language = isLanguageSupported(code) ? code : DEFAULT_APP_LANGUAGE;
  const { apiEnv, setPreferredLanguage, setUserError } = useStore.getState();
  try {
    await showLanguage(language);
  } catch (error) {
    // A release may have replaced the texts since the page was opened.
    await takeNewRelease();
    setUserError({
      error,
      message: onlineManager.isOnline()
        ? undefined
        : translate('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'),
      retryAction: () => void updateAppLanguage(language, onShown),
    });
    return;
  }
  // On a slow connection the customer may have chosen another one in the meantime.
  if (getShownLanguage() !== language) return;
  setPreferredLanguage(language);
  B2CService.rehydrate(apiEnv, language);
  onShown();
};
