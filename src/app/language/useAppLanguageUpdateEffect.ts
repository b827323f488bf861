import { useCallback } from 'react';
import { getShownLanguage, showLanguage } from '@/i18n/engine';
import { B2CService } from '@/identity/provider/B2CService';
import { useInvalidateLanguageAwareQueries } from '../cache/useInvalidateLanguageAwareQueries';
import { useForegroundEffect } from '../device/useForegroundEffect';
import { useStore } from '../store/useStore';
import {
  getAppSettingsPreferredLanguage,
  platformSupportsLanguageSettings,
} from './deviceLanguage';

/** Follows the language that the user picked for this app in the settings of the device. */
export const useAppLanguageUpdateEffect = () => {
  const invalidateLanguageAwareQueries = useInvalidateLanguageAwareQueries();
  useForegroundEffect(
    useCallback(() => {
      const language = getAppSettingsPreferredLanguage();
      if (!language || !platformSupportsLanguageSettings()) return;
      if (language === getShownLanguage()) return;
      void showLanguage(language).then(() => {
        B2CService.rehydrate(useStore.getState().apiEnv, language);
        return invalidateLanguageAwareQueries();
      });
    }, [invalidateLanguageAwareQueries]),
  );
};
