import { getShownLanguage, handleMissingTexts, showBrandTexts, showLanguage } from '@/i18n/engine';
import { isLoggedIn } from '@/identity/session/predicates';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { Tracing } from '@/identity/tracing/tracing';
import { env } from '../buildSettings';
import { createLogger } from '../logging/logger';
import { detectAppLanguage } from './detectAppLanguage';
import { DEFAULT_APP_LANGUAGE } from './supportedLanguages';

const logger = createLogger('🌐 i18n');

let setup: Promise<void> | undefined;

/** Shows the app's texts in the detected language; the app store must be restored. Never fails. */
export const setupI18n = () => (setup ??= showFirstLanguage());

const showFirstLanguage = async () => {
  handleMissingTexts({
    fallbackLanguage: DEFAULT_APP_LANGUAGE,
    show: (path) => (env.isDebugBuild ? `⚠️ ${path}` : path),
    report: (key) => void Tracing.traceException(new Error(`No text for ${key}`), {}, 'warning'),
  });
  const language = detectAppLanguage();
  const withBrands = isLoggedIn(useEncryptedStore.getState());
  for (const wait of RETRY_WAITS) {
    try {
      return await showLanguage(language, { withBrands });
    } catch (error) {
      logger.error('Failed to load the texts', error);
      await pause(wait);
    }
  }
  void showLateTexts();
};

/** The app starts without texts rather than not at all, and shows them once the connection is back. */
const showLateTexts = async () => {
  while (!getShownLanguage()) await showBrandTexts().catch(() => pause(LATER_WAIT));
};

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** In the browser a language comes over the network, where a dropped request is worth another try. */
const RETRY_WAITS = [500, 2000, 0];
const LATER_WAIT = 2000;
